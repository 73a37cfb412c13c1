/*
 * Draws the wide button that applies to an airline, with the airline's name, its hourly rate and,
 * for a pilot who already flies elsewhere, the severance that a switch costs. Nothing is signed or
 * charged here: the click goes to the host through the callback, and the host reports its progress
 * back through the busy flag.
 */
import { FilePen, Sparkles } from 'lucide-react';
import { useFormat } from '#renderer/format/useFormat.ts';
import { isLightColor } from '#renderer/ui/airline/brand.ts';
import { cx } from '#renderer/ui/cx.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import type { Compensation } from '#shared/airlines/compensation.ts';
import { RESIGN_PENALTY } from '#shared/balancing/penalties.ts';

interface SignButtonProps {
  airline: Airline;
  compensation: Compensation;
  /**
   * Read here only to choose the backing of the pen icon: 12% black on a light brand colour, 25%
   * on the others.
   */
  brandColor: string;
  /** The pilot flies for another airline. */
  isSwitch: boolean;
  /**
   * While true the button is disabled, so no second click reaches the callback, and the hover and
   * press scaling, bound to the enabled state, stays off.
   */
  busy: boolean;
  onClick: () => void;
}

export function SignButton({ airline, compensation, brandColor, isSwitch, busy, onClick }: SignButtonProps) {
  const { currency } = useFormat();
  return (
    <button
      type="button"
      disabled={busy}
      onClick={onClick}
      className="sign-button relative flex w-full items-center gap-4 overflow-hidden rounded-xl px-4 py-2.5 text-left inset-ring inset-ring-white/20 transition-transform enabled:hover:scale-101 enabled:active:scale-99 disabled:cursor-not-allowed disabled:opacity-50"
    >
      <span
        className={cx(
          'grid size-10 shrink-0 place-items-center rounded-control',
          isLightColor(brandColor) ? 'bg-black/12' : 'bg-black/25',
        )}
      >
        <FilePen size={20} />
      </span>
      <span className="min-w-0 flex-1">
        <span className="eyebrow block">
          {isSwitch ? `Apply · switch, ${currency(RESIGN_PENALTY)} severance` : 'Apply'}
        </span>
        <span className="block truncate text-base font-bold">{airline.name}</span>
      </span>
      <span className="text-right max-sm:hidden">
        <span className="eyebrow block">From</span>
        <span className="figure block text-base font-bold">{currency(compensation.hourlyRate)}/hr</span>
      </span>
      <Sparkles size={20} />
    </button>
  );
}
