/*
 * Shows two airport codes with an arrow between them and, where known, their cities beneath.
 */
import { cx } from '../cx.ts';

export interface PassEndpoint {
  icao: string;
  /**
   * The city line is left out only when both ends lack a city.
   */
  city?: string | null;
}

/**
 * Only xl shrinks in a cramped panel. The arrow is sized apart from these, in the markup below.
 */
const SIZES = { xl: 'text-5xl leading-[0.9] cramped:text-3xl', lg: 'text-3xl', md: 'text-2xl' };

interface RoutingBandProps {
  origin: PassEndpoint;
  destination: PassEndpoint;
  size?: keyof typeof SIZES;
  className?: string;
}

export function RoutingBand({ origin, destination, size = 'lg', className }: RoutingBandProps) {
  return (
    <div className={className}>
      <div className={cx('figure flex items-baseline gap-3.5 font-bold tracking-tight text-strong', SIZES[size])}>
        <span>{origin.icao}</span>
        <span className={cx('font-normal text-faint/70', size === 'xl' ? 'text-2xl' : 'text-base')}>→</span>
        <span>{destination.icao}</span>
      </div>
      {(origin.city || destination.city) && (
        <div className="mt-1.5 text-note text-subtle cramped:mt-0.5">
          {origin.city} · {destination.city}
        </div>
      )}
    </div>
  );
}
