/*
 * Shows a flight category as a coloured chip, or, where there is none, a faint cloud or nothing.
 */
import { Cloud } from 'lucide-react';
import { Chip } from '#renderer/ui/Chip.tsx';
import { cx } from '#renderer/ui/cx.ts';
import type { Tone } from '#renderer/ui/tone.ts';
import type { FlightCategory } from '#shared/weather/weatherSnapshot.ts';

/**
 * The record type demands a tone for each category, so adding a category without one fails to
 * compile.
 */
const TONES: Record<FlightCategory, Tone> = { VFR: 'success', MVFR: 'accent', IFR: 'warning', LIFR: 'danger' };

interface FltCatBadgeProps {
  cat: FlightCategory | null | undefined;
  size?: 'sm' | 'md';
  /** Draws a cloud where there is no category. */
  showFallback?: boolean;
  className?: string;
}

export function FltCatBadge({ cat, size = 'md', showFallback = false, className }: FltCatBadgeProps) {
  // Without the fallback this yields `false`, which React renders as nothing.
  if (!cat) return showFallback && <Cloud size={size === 'sm' ? 16 : 20} className={cx('text-faint', className)} />;
  return (
    <Chip
      tone={TONES[cat]}
      title="NOAA flight category"
      className={cx(size === 'md' && 'h-6 px-2.5 text-xs', className)}
    >
      {cat}
    </Chip>
  );
}
