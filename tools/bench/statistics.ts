/**
 * Reduces samples to one figure. `percentile` takes the nearest rank, so the median of four is the
 * second smallest; it throws when there are none.
 */
export function percentile(samples: readonly number[], percent: number): number {
  const sample = samples.toSorted((a, b) => a - b)[Math.ceil((samples.length * percent) / 100) - 1];
  if (sample === undefined) throw new Error('Nothing was measured.');
  return sample;
}

export function median(samples: readonly number[]): number {
  return percentile(samples, 50);
}

export function mean(samples: readonly number[]): number {
  return samples.reduce((sum, sample) => sum + sample, 0) / samples.length;
}
