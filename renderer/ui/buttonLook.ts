/**
 * Holds the class names of buttons: a base shared by all variants, and one set of colours for
 * each. The `Record` type makes the compiler ask for an entry when a variant is added.
 */
export type ButtonVariant =
  'primary' | 'secondary' | 'soft' | 'ghost' | 'success' | 'warning' | 'danger' | 'danger-soft';

/**
 * The transparent border takes up space in all variants, so those that colour it are no larger
 * than the rest.
 */
export const BUTTON_BASE =
  'inline-flex shrink-0 items-center justify-center rounded-control border border-transparent font-semibold whitespace-nowrap transition-colors select-none disabled:cursor-not-allowed disabled:opacity-50';

/**
 * Hover styles are tied to `enabled:`, so a disabled button does not react to the pointer.
 */
export const BUTTON_VARIANTS: Record<ButtonVariant, string> = {
  primary: 'bg-accent text-on-accent enabled:hover:bg-[color-mix(in_srgb,var(--accent)_84%,var(--text-strong))]',
  secondary: 'border-border-strong bg-surface text-body enabled:hover:bg-raised enabled:hover:text-strong',
  soft: 'border-accent/30 bg-accent/10 text-accent enabled:hover:border-accent dark:text-accent-bright',
  ghost: 'text-muted enabled:hover:bg-faint/12 enabled:hover:text-strong',
  success: 'bg-success text-on-accent enabled:hover:bg-[color-mix(in_srgb,var(--success)_84%,var(--text-strong))]',
  warning: 'bg-warning text-on-accent enabled:hover:bg-[color-mix(in_srgb,var(--warning)_84%,var(--text-strong))]',
  danger: 'bg-danger text-on-accent enabled:hover:bg-[color-mix(in_srgb,var(--danger)_84%,var(--text-strong))]',
  'danger-soft': 'border-danger/35 text-danger enabled:hover:border-danger enabled:hover:bg-danger/10',
};
