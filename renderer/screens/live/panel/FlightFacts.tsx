/*
 * Lays out the scrolling column beside the map: a banner, the route, the figures, the filed route
 * text and the weather, from one leg and its actions. The leg's status decides which banner is
 * mounted, and each banner reads the sim state for itself. Weather is fetched here and handed
 * down.
 */
import type { LiveLeg } from '#renderer/data/world/useLiveLeg.ts';
import { hasOfp } from '#renderer/features/briefing/active/briefedFlight.ts';
import { useWeather } from '#renderer/features/weather/useWeather.ts';
import { PinnedFoot } from '#renderer/ui/PinnedFoot.tsx';
import { CardHeader } from '#renderer/ui/page/CardHeader.tsx';
import { MINUTE_MS } from '#shared/math/durations.ts';
import type { FlightActions } from '../actions/useFlightActions.ts';
import { LegFigures } from './LegFigures.tsx';
import { LegRoute } from './LegRoute.tsx';
import { LiveWeather } from './LiveWeather.tsx';
import { MoveWithoutStartBanner } from './MoveWithoutStartBanner.tsx';
import { SimLinkLostBanner } from './SimLinkLostBanner.tsx';

const WEATHER_REFRESH_MS = 15 * MINUTE_MS;

/** The scrolling part of the side panel. It starts afresh, at the top, when the leg's status changes. */
export function FlightFacts({ leg, actions }: { leg: LiveLeg; actions: FlightActions }) {
  // The status is also the key of the outer element, so a change of status remounts the subtree
  // and drops state held in it, such as a tripped movement warning or an open airport sheet.
  const { active, departure, arrival } = leg;
  // Called outside the keyed element, so the weather already loaded is still at hand when a change
  // of status remounts what is below.
  const weather = useWeather([departure.icao, arrival.icao], { refreshIntervalMs: WEATHER_REFRESH_MS });
  // Every status but in_flight gets the movement banner. The filed route needs both a plan and a
  // route text, since a leg may lack either.
  return (
    <div key={active.status} className="min-h-0 flex-1 overflow-y-auto">
      <div className="flex flex-col gap-5 p-5 short:gap-4 short:p-4">
        {active.status === 'in_flight' ? (
          <SimLinkLostBanner />
        ) : (
          <MoveWithoutStartBanner departure={departure} starting={actions.busy} onStart={actions.start} />
        )}
        <LegRoute leg={leg} />
        <LegFigures active={active} />
        {hasOfp(active) && active.routeText && (
          <section>
            <CardHeader title="Filed route" className="mb-2.5" />
            <p className="figure rounded-xl bg-raised px-3.5 py-3 text-xs leading-relaxed wrap-break-word">
              <b className="text-strong">{departure.icao}</b> {active.routeText}{' '}
              <b className="text-strong">{arrival.icao}</b>
            </p>
          </section>
        )}
        <LiveWeather active={active} weather={weather} />
      </div>
      <PinnedFoot />
    </div>
  );
}
