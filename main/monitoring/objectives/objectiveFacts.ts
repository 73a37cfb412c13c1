/*
 * Gathers what the objectives need to know about a career into one plain object.
 * `readObjectiveFacts` combines the pilot, the logbook tally, the held flight and the ledger
 * totals, and `tiersOf` turns licences into aircraft tiers. It only reads, so the tasks and goals
 * of one pass all judge the same state.
 */
import { indexAircraft } from '#main/career/indexAircraft.ts';
import type { Repositories } from '#main/store/repositories.ts';
import type { AircraftTier } from '#shared/aircraft/aircraftType.ts';
import { tierForAircraft } from '#shared/aircraft/tiers.ts';
import { SMOOTH_LANDING_FPM } from '#shared/flights/scoring/landing.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';

/** The career as the checklist and the goals see it. Experience from before the logbook does not count. */
export interface ObjectiveFacts extends Pick<Pilot, 'careerPath' | 'money' | 'level' | 'reputation'> {
  flightsFlown: number;
  airlineFlightsFlown: number;
  hasContract: boolean;
  /**
   * Held now or logged earlier, so it stays true once a flight is in the logbook.
   */
  hasAcceptedFlight: boolean;
  hasFlownAFlight: boolean;
  hasSimBriefPlan: boolean;
  /**
   * Income of the `flight_payout` category alone, or 0 when the ledger has no such entry.
   */
  flightIncome: number;
  /** Every course fee and re-sit. */
  licencesBought: number;
  /**
   * Whole hours, rounded down after adding up all minutes: 119 minutes count as 1.
   */
  hoursFlown: number;
  aircraftOwned: number;
  airportsVisited: number;
  smoothLandings: number;
  tiersHeld: ReadonlySet<AircraftTier>;
}

/**
 * Null means there is no pilot yet, and the service then returns null without writing anything.
 */
export function readObjectiveFacts(repos: Repositories): ObjectiveFacts | null {
  const pilot = repos.pilot.get();
  if (!pilot) return null;
  const logbook = repos.flightLog.tallyForPilot(pilot.id, SMOOTH_LANDING_FPM);
  const held = repos.activeFlight.get();
  const ledger = repos.transactions.aggregateForPilot(pilot.id).byCategory;
  // Either a route or a briefing PDF on the held flight is taken as proof of an imported plan.
  const heldHasPlan = held !== null && (held.routeWaypoints.length > 0 || Boolean(held.pdfUrl));
  return {
    careerPath: pilot.careerPath,
    money: pilot.money,
    level: pilot.level,
    reputation: pilot.reputation,
    flightsFlown: logbook.flights,
    airlineFlightsFlown: logbook.airlineFlights,
    hasContract: pilot.currentAirlineId !== null,
    hasAcceptedFlight: held !== null || logbook.flights > 0,
    hasFlownAFlight: held?.status === 'in_flight' || logbook.flights > 0,
    hasSimBriefPlan: heldHasPlan || logbook.plannedFlights > 0,
    flightIncome: ledger.find(({ category }) => category === 'flight_payout')?.income ?? 0,
    licencesBought: ledger.find(({ category }) => category === 'license_buy')?.count ?? 0,
    hoursFlown: Math.floor(repos.flightLog.totalBlockMinutesForPilot(pilot.id) / 60),
    aircraftOwned: repos.pilotAircraft.listForPilot(pilot.id).length,
    airportsVisited: logbook.airports,
    smoothLandings: logbook.smoothLandings,
    tiersHeld: tiersOf(repos, pilot),
  };
}

function tiersOf(repos: Repositories, { licenses }: Pilot): Set<AircraftTier> {
  const types = indexAircraft(repos);
  // A code missing from the index is dropped, and several licences in one tier leave a single
  // entry.
  return new Set(licenses.flatMap((code) => types.get(code) ?? []).map(tierForAircraft));
}
