/*
 * Pads a career with copies. Flights already flown are the models for new logbook entries, and
 * letters already in the inbox are the models for new mail. The new flights are laid out backwards
 * in time from the first flown one, each with its payout in the ledger, and all of them are
 * written in one commit scope. The career must therefore hold flown legs and letters of each kind
 * beforehand.
 */
import { requirePilot } from '#main/career/pilot/currentPilot.ts';
import { commitScope } from '#main/store/commitScope.ts';
import { recordMoneyChange } from '#main/store/ledger.ts';
import { HOUR_MS, MINUTE_MS } from '#shared/math/durations.ts';
import type { Stage } from '#tools/library/play/stage.ts';

const BASE_COUNT = 8;
const DESTINATION_COUNT = 150;
const FLIGHT_SPACING_MS = 9 * HOUR_MS;
/** Each flight also brings one of another kind. */
const LETTERS_OF_A_FLIGHT = ['mail-flight-briefing', 'mail-simbrief-briefing', 'mail-flight-debrief'];

/**
 * Fills the years before the flown legs with paid flights on about a thousand routes. Each carries the track, roster,
 * plan and marks of a flown one, and leaves its letters in the archive, so that the career file is as heavy as a real
 * one.
 */
export function lengthenCareer({ repos, luck }: Stage, total: number): void {
  const pilotId = requirePilot(repos).id;
  // An entry that is not found by its id is dropped, since flatMap flattens the empty array away.
  const flown = repos.flightLog.listForPilot(pilotId).flatMap(({ id }) => repos.flightLog.getById(id) ?? []);
  const firstFlownAt = Math.min(...flown.map(({ actualDepartureAt }) => actualDepartureAt));
  const letters = repos.inbox.list('mail');
  const others = letters.filter(({ templateId }) => !LETTERS_OF_A_FLIGHT.includes(templateId));
  const large = repos.airports.listAll().filter(({ type }) => type === 'large');
  const drawAirports = (length: number) => Array.from({ length }, () => luck.pick(large)?.icao);
  const [bases, destinations] = [drawAirports(BASE_COUNT), drawAirports(DESTINATION_COUNT)];

  commitScope(() => {
    // The total includes the flown flights: with 10 flown and 10 asked for, nothing is added.
    // Counting down inserts the oldest flight first.
    for (let left = total - flown.length; left > 0; left--) {
      const [model, departureIcao, arrivalIcao] = [luck.pick(flown), luck.pick(bases), luck.pick(destinations)];
      if (!model || !departureIcao || !arrivalIcao) throw new Error('There is no flight or airport to draw on.');
      // With 5,000 asked for and 10 flown, the first copy departs 4,990 × 9 hours, a little over
      // five years, before the first flown leg, and the last one 9 hours before it.
      const departedAt = firstFlownAt - left * FLIGHT_SPACING_MS;
      const arrivedAt = departedAt + model.blockMinutes * MINUTE_MS;
      // The countdown in the contract id tells copies of the same model apart.
      repos.flightLog.insert({
        ...model,
        pilotId,
        contractId: `${model.contractId}-${left}`,
        departureIcao,
        arrivalIcao,
        scheduledDepartureAt: departedAt,
        scheduledArrivalAt: arrivedAt + luck.int(-20, 20) * MINUTE_MS,
        actualDepartureAt: departedAt,
        actualArrivalAt: arrivedAt,
      });
      recordMoneyChange(repos, {
        amount: model.payout,
        category: 'flight_payout',
        description: `Completed ${departureIcao} → ${arrivalIcao} (airline)`,
        occurredAt: arrivedAt,
      });
      const kinds = LETTERS_OF_A_FLIGHT.map((id) => letters.filter(({ templateId }) => templateId === id));
      // Three groups of flight letters and one of the rest, so the place runs from 0 to 3 and
      // keeps the four ids of a flight distinct, as in past-1-3.
      for (const [place, kind] of [...kinds, others].entries()) {
        const letter = luck.pick(kind);
        if (!letter) throw new Error('There is no letter to copy.');
        const id = `past-${left}-${place}`;
        repos.inbox.insert({ ...letter, id, createdAt: arrivedAt, status: 'read', readAt: arrivedAt });
        repos.inbox.archive(id, arrivedAt);
      }
    }
  });
}
