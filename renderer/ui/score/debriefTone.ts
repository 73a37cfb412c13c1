/** Class names for a figure, a small dot, a bordered pill and the fill of a bar. */
export interface DebriefTone {
  text: string;
  dot: string;
  chip: string;
  bar: string;
}

const GOOD = {
  text: 'text-success',
  dot: 'bg-success',
  chip: 'border-success/35 bg-success/10 text-success',
  bar: 'bg-success',
};
const FAIR = {
  text: 'text-accent-bright',
  dot: 'bg-accent',
  chip: 'border-accent/30 bg-accent/10 text-accent-bright',
  bar: 'bg-accent',
};
const POOR = {
  text: 'text-warning-bright',
  dot: 'bg-warning',
  chip: 'border-warning/40 bg-warning/12 text-warning-bright',
  bar: 'bg-warning',
};
const BAD = {
  text: 'text-danger',
  dot: 'bg-danger',
  chip: 'border-danger/35 bg-danger/10 text-danger',
  bar: 'bg-danger',
};

/** Its bands are its own: they do not follow the letter grades. */
export function debriefTone(score: number): DebriefTone {
  if (score >= 90) return GOOD;
  if (score >= 70) return FAIR;
  if (score >= 45) return POOR;
  return BAD;
}
