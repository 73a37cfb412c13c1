/** What a colour means. Widgets take a tone; screens look its classes up here instead of spelling them out. */
export type Tone = 'neutral' | 'accent' | 'success' | 'warning' | 'danger' | 'shortfall' | 'cash' | 'braid';

export const TONE_TEXT: Record<Tone, string> = {
  neutral: 'text-muted',
  accent: 'text-accent-bright',
  success: 'text-success',
  warning: 'text-warning',
  danger: 'text-danger',
  shortfall: 'text-shortfall',
  cash: 'text-cash',
  braid: 'text-braid',
};

/** A solid fill, for dots and bars. */
export const TONE_FILL: Record<Tone, string> = {
  neutral: 'bg-faint',
  accent: 'bg-accent',
  success: 'bg-success',
  warning: 'bg-warning',
  danger: 'bg-danger',
  shortfall: 'bg-shortfall',
  cash: 'bg-cash',
  braid: 'bg-braid',
};

/** A tinted ground with its text colour, and a border colour for whoever adds `border`. */
export const TONE_TINT: Record<Tone, string> = {
  neutral: 'border-border bg-faint/10 text-muted',
  accent: 'border-accent/30 bg-accent/10 text-accent dark:text-accent-bright',
  success: 'border-success/30 bg-success/10 text-success',
  warning: 'border-warning/35 bg-warning/10 text-warning',
  danger: 'border-danger/30 bg-danger/10 text-danger',
  shortfall: 'border-shortfall/30 bg-shortfall/10 text-shortfall',
  cash: 'border-cash/30 bg-cash/10 text-cash',
  braid: 'border-braid/35 bg-braid/10 text-braid',
};
