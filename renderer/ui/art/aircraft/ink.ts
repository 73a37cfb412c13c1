export const PAINT = {
  white: '#fbfcfe',
  gold: '#e6b955',
  sky: '#6db3ee',
  wing: '#aebccd',
  metal: '#dde4ec',
  steel: '#7f8ea1',
  dark: '#39475a',
  glass: '#16283f',
  tyre: '#1a222e',
  shadow: '#17345c',
};

/** A path from a template, with its numbers rounded to the millimetre. */
export function path(text: TemplateStringsArray, ...values: number[]): string {
  return String.raw(text, ...values.map(rounded));
}

/** The path with each of its points moved. */
export function mapped(outline: string, move: (x: number, y: number) => readonly [number, number]): string {
  return outline.replace(/(-?[\d.]+) (-?[\d.]+)/g, (_, x, y) => move(Number(x), Number(y)).map(rounded).join(' '));
}

/** A path drawn in a unit square, put at x, y and scaled. */
export function placed(outline: string, x: number, y: number, width: number, height: number): string {
  return mapped(outline, (u, v) => [x + u * width, y + v * height]);
}

export function roundedBox(x: number, y: number, width: number, height: number, radius: number): string {
  const [left, right, low, high] = [x - width / 2, x + width / 2, y - height / 2, y + height / 2];
  return (
    path`M${left} ${low + radius}V${high - radius}Q${left} ${high} ${left + radius} ${high}H${right - radius}` +
    path`Q${right} ${high} ${right} ${high - radius}V${low + radius}Q${right} ${low} ${right - radius} ${low}` +
    path`H${left + radius}Q${left} ${low} ${left} ${low + radius}Z`
  );
}

export function oval(x: number, y: number, radiusX: number, radiusY: number): string {
  const half = path`A${radiusX} ${radiusY} 0 0 0 `;
  return path`M${x - radiusX} ${y}` + half + path`${x + radiusX} ${y}` + half + path`${x - radiusX} ${y}Z`;
}

export function rounded(value: number): number {
  return Math.round(value * 1000) / 1000;
}
