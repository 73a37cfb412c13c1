/**
 * Holds the limit and the meaning of each figure and prints measured values against them. The type
 * of the figures is derived from the keys of this table, so a key added here must also be supplied
 * where the figures are gathered. A missed limit shows in the table and has no other effect.
 */
const FIGURES = {
  startRatio: { limit: 2, meaning: 'launch to a drawn dashboard ÷ launch of an empty page' },
  startGrowth: { limit: 1.2, meaning: 'launch to a drawn dashboard with 5,000 flights ÷ with 10' },
  frameP99Ms: { limit: 1, meaning: 'one frame through every listener, 99th percentile' },
  frameGrowth: { limit: 1.5, meaning: 'mean frame cost in hour 14 ÷ in the first 10 minutes' },
  completeGrowth: { limit: 2, meaning: 'completing a flight with 5,000 in the logbook ÷ with 10' },
  slowestViewMs: { limit: 200, meaning: 'click to drawn, slowest view, career of 5,000 flights' },
  viewGrowth: { limit: 1.3, meaning: 'slowest view with 5,000 flights ÷ slowest with 10' },
  livePageCpuPercent: { limit: 5, meaning: 'script and layout of the live page in cruise, of one core' },
  mainRssMb: { limit: 200, meaning: 'main process after a 14-hour flight' },
};

export type Figures = Record<keyof typeof FIGURES, number>;

export function printTable(figures: Figures): void {
  console.log();
  for (const [key, { limit, meaning }] of Object.entries(FIGURES)) {
    const value = figures[key as keyof Figures];
    // The limit itself still passes. The unrounded value is compared, so 2.004 against 2 prints as
    // 2.00 and MISSED.
    const verdict = value <= limit ? 'met' : 'MISSED';
    console.log(
      `${key.padEnd(20)}${value.toFixed(2).padStart(8)}  ≤ ${String(limit).padEnd(5)}${verdict.padEnd(8)}${meaning}`,
    );
  }
}
