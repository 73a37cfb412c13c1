/*
 * Staffs a flight in two passes. The first walks the deck roles and then the cabin roles, taking
 * standing colleagues from the pool; the second builds a one-off person for each role left empty.
 * Both passes share one generator, so swapping them or the two seats would change who turns up for
 * a given seed. A checkride skips all this and carries an examiner alone.
 */
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import type { Airport } from '#shared/geo/airport.ts';
import type { Rng } from '#shared/random/Rng.ts';
import type { CrewMember } from '../crewMember.ts';
import type { CrewSeat } from '../portraits.ts';
import type { FlightOperation } from '../roster/flightOperation.ts';
import type { RosterCrew } from '../roster.ts';
import { type CabinRole, cabinSizing, deckBeside, type PilotRole } from './crewSizing.ts';
import { PoolPicker } from './PoolPicker.ts';
import { buildCabin, buildPilot, fromPool } from './rosterCrewMember.ts';

interface CrewFlight {
  aircraft: AircraftType;
  airline: Airline | null;
  departure: Airport;
  operation: FlightOperation | null;
  crewPool: readonly CrewMember[];
}

/** Everybody working the flight beside the player: from the operator's standing pool, and made up where it runs out. */
export function generateCrew(rng: Rng, flight: CrewFlight): RosterCrew {
  const { aircraft, airline, departure, operation, crewPool } = flight;
  if (operation === 'checkride') {
    // The examiner belongs to the departure airport, whatever airline is set.
    const school = { baseIcao: departure.icao, homeCountry: departure.country };
    return { flightCrew: [buildPilot(rng, 'Examiner', aircraft, school)], cabinCrew: [] };
  }

  const picker = new PoolPicker(
    rng,
    crewPool.filter((member) => member.airlineId === (airline?.id ?? null)),
  );
  // Roles are filled in order and may take a colleague of another rank. With two cabin colleagues
  // left for a purser and three cabin crew, one of them flies as purser, the other takes the next
  // role, and the last two roles stay null.
  const staff = <Role extends PilotRole | CabinRole>(seat: CrewSeat, roles: readonly Role[]) =>
    roles.map((role) => {
      const member = picker.take(seat, role);
      return { role, colleague: member && fromPool(rng, member, role, aircraft) };
    });
  const deck = staff('pilot', deckBeside(aircraft));
  const cabin = staff('cabin', operation === 'ferry' ? [] : cabinSizing(aircraft.category));

  // Without an airline the home country is null, so the people made up here come from the wildcard
  // countries.
  const origin = { baseIcao: airline?.hubIcaos[0] ?? departure.icao, homeCountry: airline?.country ?? null };
  return {
    flightCrew: deck.map(({ role, colleague }) => colleague ?? buildPilot(rng, role, aircraft, origin)),
    cabinCrew: cabin.map(({ role, colleague }) => colleague ?? buildCabin(rng, role, origin)),
  };
}
