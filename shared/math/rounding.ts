/** Rounds halves upward (2.5 gives 3, −2.5 gives −2) and never yields −0, which would print as "-0". */
export function round(value: number): number {
  return Math.round(value) + 0;
}

/** Rounds to the nearest multiple of `step`, halves upward. */
export function roundToStep(value: number, step: number): number {
  return round(value / step) * step;
}

/** A value that is not a number gives `min`. */
export function clamp(value: number, min: number, max: number): number {
  return Number.isNaN(value) ? min : Math.min(max, Math.max(min, value));
}

export function roundToDecimals(value: number, decimals: number): number {
  const scale = 10 ** decimals;
  return round(value * scale) / scale;
}
