import type { ActiveFlight } from '#shared/flights/activeFlight.ts';

/** The sentence that warns of the held leg which leaving the airline cancels. */
export function CancelledLeg({ flight, act }: { flight: ActiveFlight; act: 'Resigning' | 'Signing' }) {
  return (
    <>
      You're {flight.status === 'in_flight' ? 'mid-flight' : 'briefing'} on <b className="figure">{flight.callsign}</b>{' '}
      ({flight.departureIcao} → {flight.arrivalIcao}). {act} now cancels that leg and applies the standard cancel
      penalty on top of severance + bond.
    </>
  );
}
