import type { CSSProperties } from 'react';

export const DEFAULT_BRAND_COLOR = '#7dd3fc';

const LIGHT_LUMA = 0.62;

export function isLightColor(hex: string): boolean {
  const digits = /^#?([0-9a-f]{6})$/i.exec(hex)?.[1];
  if (!digits) return false;
  const channel = (at: number) => Number.parseInt(digits.slice(at, at + 2), 16);
  // The weights of ITU-R BT.601.
  return (0.299 * channel(0) + 0.587 * channel(2) + 0.114 * channel(4)) / 255 > LIGHT_LUMA;
}

export function textColorOn(hex: string): string {
  return isLightColor(hex) ? '#0a1424' : '#ffffff';
}

/** Sets the variables that `record/brand.css` reads, on an element of the class `branded`. */
export function brandVariables(brandColor: string): CSSProperties & Record<`--${string}`, string> {
  return { '--brand': brandColor, '--on-brand': textColorOn(brandColor) };
}
