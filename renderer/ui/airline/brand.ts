import type { CSSProperties } from 'react';

export const DEFAULT_BRAND_COLOR = '#7dd3fc';

const DARK_INK = '#0a1424';
const LIGHT_INK = '#ffffff';

/** Relative luminance, as WCAG defines it. NaN for anything but a six-digit colour. */
function luminance(hex: string): number {
  const digits = /^#?([0-9a-f]{6})$/i.exec(hex)?.[1] ?? '';
  const channel = (at: number) => {
    const value = Number.parseInt(digits.slice(at, at + 2), 16) / 255;
    return value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4;
  };
  return 0.2126 * channel(0) + 0.7152 * channel(2) + 0.0722 * channel(4);
}

const contrast = (lighter: string, darker: string) => (luminance(lighter) + 0.05) / (luminance(darker) + 0.05);

/** Whether dark ink stands out on it more than white does. */
export function isLightColor(hex: string): boolean {
  return contrast(hex, DARK_INK) > contrast(LIGHT_INK, hex);
}

export function textColorOn(hex: string): string {
  return isLightColor(hex) ? DARK_INK : LIGHT_INK;
}

/** Sets the variables that `record/brand.css` reads, on an element of the class `branded`. */
export function brandVariables(brandColor: string): CSSProperties & Record<`--${string}`, string> {
  const under = isLightColor(brandColor) ? LIGHT_INK : DARK_INK;
  return { '--brand': brandColor, '--on-brand': textColorOn(brandColor), '--under-brand': under };
}
