export function fill(path: string, colour: string, opacity = 1): string {
  return `<path d="${path}" fill="${colour}"${fading(opacity)}/>`;
}

export function line(path: string, colour: string, width: number, opacity = 1): string {
  return `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}"${fading(opacity)}/>`;
}

export function dot(x: number, y: number, radius: number, colour: string, opacity = 1): string {
  return `<circle cx="${x}" cy="${y}" r="${radius}" fill="${colour}"${fading(opacity)}/>`;
}

export function moved(transform: string, ...parts: string[]): string {
  return `<g transform="${transform}">${parts.join('')}</g>`;
}

/** The parts, and their mirror image about x = 0. */
export function paired(...parts: string[]): string {
  return parts.join('') + moved('scale(-1 1)', ...parts);
}

/** The parts, showing only inside the path. `id` must be unique in the picture. */
export function within(id: string, path: string, ...parts: string[]): string {
  return `<clipPath id="${id}"><path d="${path}"/></clipPath><g clip-path="url(#${id})">${parts.join('')}</g>`;
}

/** A closed outline from its right half, which is given as absolute cubic curves from the centre line back to it. */
export function symmetric(half: string): string {
  const points = [...half.matchAll(/(-?[\d.]+) (-?[\d.]+)/g)].map(([, x, y]) => `${-Number(x)} ${y}`);
  return `${half}C${points.reverse().slice(1).join(' ')}Z`;
}

/** An ellipse with a scalloped edge, for curls. */
export function cloud(x: number, y: number, radiusX: number, radiusY: number, curls: number): string {
  const curlRadius = (((radiusX + radiusY) * 2) / curls).toFixed(1);
  const points = Array.from({ length: curls + 1 }, (_, index) => {
    const angle = ((index + 0.18 * Math.sin((index % curls) * 2.4)) / curls) * 2 * Math.PI;
    return `${(x + radiusX * Math.cos(angle)).toFixed(1)} ${(y + radiusY * Math.sin(angle)).toFixed(1)}`;
  });
  return `M${points.join(`A${curlRadius} ${curlRadius} 0 0 1 `)}Z`;
}

function fading(opacity: number): string {
  return opacity < 1 ? ` opacity="${opacity}"` : '';
}
