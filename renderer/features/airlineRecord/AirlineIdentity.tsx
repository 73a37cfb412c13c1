/*
 * Heads the airline's record with its mark, name, codes and callsign; the IATA code and the
 * callsign are left out when empty. A pilot turns it into an employer's header, with the name as a
 * top-level heading and a chip for the pilot's standing.
 */
import { AirlineMark } from '#renderer/ui/airline/AirlineMark.tsx';
import { Chip } from '#renderer/ui/Chip.tsx';
import type { Airline } from '#shared/airlines/airline.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';

interface AirlineIdentityProps {
  airline: Airline;
  brandColor: string;
  /** Given when the airline is looked at as an employer. */
  pilot?: Pilot;
}

export function AirlineIdentity({ airline, brandColor, pilot }: AirlineIdentityProps) {
  const { icao, iata, name, callsign } = airline;
  // Looked at as an employer, the record is the whole page.
  const Title = pilot ? 'h1' : 'h2';
  return (
    <div className="flex items-center gap-5 px-6 py-5">
      <AirlineMark icao={icao} letters={icao.slice(0, 2)} color={brandColor} className="size-18 text-2xl" />
      <div className="min-w-0 flex-1">
        <Title className="text-2xl font-bold tracking-tight @2xl:text-3xl">{name}</Title>
        <div className="mt-1.5 flex flex-wrap items-center gap-2">
          <Chip tone="accent">{icao}</Chip>
          {iata && <Chip>{iata}</Chip>}
          {callsign && <span className="text-note text-subtle">Callsign “{callsign}”</span>}
        </div>
      </div>
      {pilot && <StandingChip airline={airline} pilot={pilot} />}
    </div>
  );
}

/**
 * Employment is tested before level, so a pilot in service keeps that chip even below the minimum
 * level. Reaching the minimum is enough: where level 10 is required, a pilot at 10 is eligible and
 * one at 9 sees "Lvl 10 req".
 */
function StandingChip({ airline, pilot }: { airline: Airline; pilot: Pilot }) {
  if (pilot.currentAirlineId === airline.id) return <Chip tone="accent">● In service</Chip>;
  if (pilot.level >= airline.minPilotLevel) return <Chip tone="success">Eligible</Chip>;
  return <Chip>Lvl {airline.minPilotLevel} req</Chip>;
}
