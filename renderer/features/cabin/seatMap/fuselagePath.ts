import type { Hull } from './geometry.ts';

interface FuselageFrame extends Hull {
  top: number;
  cabinTop: number;
  cabinBottom: number;
  bottom: number;
}

/** The outline, clockwise from the tip of the nose: a rounded nose, straight sides, a tail that tapers to a flat end. */
export function fuselagePath({ x: left, width, top, cabinTop, cabinBottom, bottom }: FuselageFrame): string {
  const right = left + width;
  const centre = left + width / 2;
  const shoulder = 0.19 * width;
  const tip = 0.14 * width;
  const noseBend = (top + cabinTop) / 2;
  const tailBend = cabinBottom + 0.62 * (bottom - cabinBottom);
  return [
    `M${centre} ${top}`,
    `C${centre + shoulder} ${top} ${right} ${noseBend} ${right} ${cabinTop}`,
    `V${cabinBottom}`,
    `C${right} ${tailBend} ${centre + shoulder} ${bottom} ${centre + tip} ${bottom}`,
    `H${centre - tip}`,
    `C${centre - shoulder} ${bottom} ${left} ${tailBend} ${left} ${cabinBottom}`,
    `V${cabinTop}`,
    `C${left} ${noseBend} ${centre - shoulder} ${top} ${centre} ${top}`,
    'Z',
  ].join('');
}
