import type { StaffRole } from '#shared/inbox/staffRoles.ts';
import { mix32 } from '#shared/random/hash.ts';
import { DEPARTMENTS, type Department, OUTSIDE_FACES } from './departments.ts';
import { elementAt, variantFor } from './variantFor.ts';

const SEATS_PER_DEPARTMENT = 2;

// Who is staffed first decides who is still free. The world desks come first, so they are the same at every airline.
const WORLD_ORDER: readonly Department[] = ['ground', 'finance'];
const AIRLINE_ORDER: readonly Department[] = ['flight-ops', 'safety', 'dispatch', 'crew'];

type StaffRoster = ReadonlyMap<Department, readonly StaffRole[]>;

const rosterCache = new Map<number, StaffRoster>();

/** The people seated in each department of one airline. */
export function rosterFor(airlineSeed: number): StaffRoster {
  const roster = rosterCache.get(airlineSeed) ?? buildRoster(airlineSeed);
  rosterCache.set(airlineSeed, roster);
  return roster;
}

function buildRoster(airlineSeed: number): StaffRoster {
  const roster = new Map<Department, StaffRole[]>();
  for (const dept of WORLD_ORDER) roster.set(dept, staff(dept, 0, payrollOf(roster)));
  for (const dept of AIRLINE_ORDER) roster.set(dept, staff(dept, airlineSeed, payrollOf(roster)));
  return roster;
}

function payrollOf(roster: StaffRoster): StaffRole[] {
  return [...roster.values()].flat();
}

function staff(dept: Department, seed: number, taken: readonly StaffRole[]): StaffRole[] {
  const seats: StaffRole[] = [];
  for (let seat = 0; seat < SEATS_PER_DEPARTMENT; seat++) {
    const unseated = DEPARTMENTS[dept].candidates.filter((role) => !seats.includes(role));
    const free = unseated.filter((role) => !taken.includes(role));
    seats.push(elementAt(free.length > 0 ? free : unseated, mix32(seed * 31 + variantFor(dept) + seat * 7919)));
  }
  return seats;
}

/** The faces that are not on an airline's payroll, shared out between its clients and its passengers. */
export function outsidePools(airlineSeed: number): Record<'commercial' | 'passenger', readonly StaffRole[]> {
  const payroll = payrollOf(rosterFor(airlineSeed));
  const free = OUTSIDE_FACES.filter((role) => !payroll.includes(role));
  if (free.length < 2) return { commercial: OUTSIDE_FACES, passenger: OUTSIDE_FACES };
  return {
    commercial: free.filter((_, position) => position % 2 === 0),
    passenger: free.filter((_, position) => position % 2 === 1),
  };
}
