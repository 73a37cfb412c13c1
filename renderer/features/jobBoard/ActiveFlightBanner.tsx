/*
 * Shows a strip announcing the flight in progress, with its callsign, route and aircraft, and a
 * button that leads to it. It holds no state and fetches nothing: the texts are printed as given,
 * and opening the flight is left to the caller. In the `short` variant the spacing shrinks, the
 * small live heading is hidden and the title shares a line with the flight details, which are cut
 * off when they do not fit.
 */
import { ArrowRight, Radio } from 'lucide-react';
import { Button } from '#renderer/ui/Button.tsx';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { StatusDot } from '#renderer/ui/status/StatusDot.tsx';
import { type NotchColor, Perforation } from '#renderer/ui/ticket/Perforation.tsx';

interface ActiveFlightBannerProps {
  callsign: string;
  departureIcao: string;
  arrivalIcao: string;
  aircraftCode: string;
  onOpen: () => void;
  /**
   * Passed on to the perforation untouched, which applies its own handling when this is left out.
   */
  notchColor?: NotchColor;
}

export function ActiveFlightBanner({
  callsign,
  departureIcao,
  arrivalIcao,
  aircraftCode,
  onOpen,
  notchColor,
}: ActiveFlightBannerProps) {
  return (
    <div className="flex shrink-0 items-center gap-5 overflow-hidden rounded-2xl bg-surface pr-5 shadow-paper inset-ring inset-ring-success/45 short:gap-3 short:rounded-xl short:pr-2">
      <span aria-hidden className="w-1 shrink-0 self-stretch bg-success" />
      <StatusDot tone="success" pulse />
      <div className="min-w-0 flex-1 py-3 short:flex short:items-baseline short:gap-3 short:py-2.5">
        <Eyebrow tone="success" icon={<Radio />} className="short:hidden">
          Live · In progress
        </Eyebrow>
        <div className="mt-0.5 shrink-0 font-semibold text-strong short:mt-0">Active flight in progress</div>
        <div className="figure truncate text-xs text-subtle">
          {callsign} · {departureIcao} → {arrivalIcao} · {aircraftCode}
        </div>
      </div>
      <Perforation notchColor={notchColor} />
      <Button variant="primary" iconAfter={<ArrowRight />} onClick={onOpen} className="short:h-7.5 short:px-3">
        Open live flight
      </Button>
    </div>
  );
}
