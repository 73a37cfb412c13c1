const EXAMPLE_LENGTH = 700;

/** What was done and what went wrong. Of faults that read alike, the first is kept as the example. */
export class Findings {
  readonly counts: Record<string, number> = {};
  readonly faults: Record<string, { times: number; example: string }> = {};

  get faultCount(): number {
    return Object.values(this.faults).reduce((sum, { times }) => sum + times, 0);
  }

  count(what: string, times = 1): void {
    this.counts[what] = (this.counts[what] ?? 0) + times;
  }

  fault(what: string, example: string, times = 1): void {
    const known = this.faults[what] ?? { times: 0, example: example.slice(0, EXAMPLE_LENGTH) };
    this.faults[what] = { ...known, times: known.times + times };
  }

  add({ counts, faults }: Pick<Findings, 'counts' | 'faults'>): void {
    for (const [what, times] of Object.entries(counts)) this.count(what, times);
    for (const [what, { example, times }] of Object.entries(faults)) this.fault(what, example, times);
  }
}
