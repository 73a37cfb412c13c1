import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import type { FlightLogSummary } from '#shared/flights/flightLog.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import type { Mailroom } from '../delivery/Mailroom.ts';

/** Decides whether something is to be sent, and sends it. It may be run any number of times for the same cause. */
export type Rule = (mailroom: Mailroom, pilot: Pilot) => void;

export interface Logbook {
  /** The flight just completed. */
  latest: FlightLogSummary;
  pilotId: number;
}

/** Reads the pilot afresh, since the rule before may have moved money or reputation. */
export function applyRule(mailroom: Mailroom, rule: Rule): void {
  const pilot = mailroom.repos.pilot.get();
  if (pilot) rule(mailroom, pilot);
}

export function onLatestFlight(rule: (mailroom: Mailroom, logbook: Logbook, pilot: Pilot) => void): Rule {
  return (mailroom, pilot) => {
    const [latest] = mailroom.repos.flightLog.latestForPilot(pilot.id, 1);
    if (latest) rule(mailroom, { latest, pilotId: pilot.id }, pilot);
  };
}

export function onActiveFlight(rule: (mailroom: Mailroom, flight: ActiveFlight) => void): Rule {
  return (mailroom) => {
    const flight = mailroom.repos.activeFlight.get();
    if (flight) rule(mailroom, flight);
  };
}
