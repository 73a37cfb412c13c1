/*
 * Compares two readings of the saved careers and names what the step between them lost, doubled or
 * left inconsistent. `findLosses` looks at the set of careers and at the total of logged flights,
 * and `lossesOfCareer` at one career that exists in both readings. The channel of the step decides
 * which disappearances are excused.
 */
import type { RequestChannel } from '#api/table.ts';
import type { SavedCareer, SavedCareers } from './careersOnDisk.ts';

export interface Step {
  channel: RequestChannel;
  /** A request that was cut short may have taken effect or not, but never in part. */
  outcome: 'answered' | 'refused' | 'cut short';
}

const EDITS_LOGBOOK: readonly RequestChannel[] = ['logbook:delete', 'logbook:clear', 'logbook:insert-sample'];
const GIVES_UP_FLIGHT: readonly RequestChannel[] = [
  'active-flight:cancel',
  'active-flight:release',
  'licenses:accept-checkride',
  'pilot:resign',
  // Signing elsewhere cancels a leg held for the old airline.
  'pilot:apply-airline',
  'inbox:act',
];

/** What one step lost or doubled, beyond what the player asked it to remove. */
export function findLosses(before: SavedCareers, after: SavedCareers, step: Step): string[] {
  // A refused request excuses nothing, as it should have changed nothing. One that was cut short
  // keeps its excuse, since it may have been carried out.
  const asked = step.outcome === 'refused' ? null : step.channel;
  const losses = [...after.values()].flatMap(({ broken }) => broken);
  let logged = 0;
  for (const [id, was] of before) {
    const is = after.get(id);
    if (!is && asked !== 'careers:delete') losses.push('a career is gone');
    if (!is || asked === 'pilot:reset') continue;
    losses.push(...lossesOfCareer(was, is, asked));
    logged += is.flights.size - was.flights.size;
  }
  // This tests `step.channel`, because `asked` is null after a refusal. A completion that was cut
  // short may have logged 1 flight or 0, so neither count is held against it.
  if (step.channel === 'active-flight:complete') {
    if (step.outcome === 'answered' && logged !== 1) losses.push('a flight was reported complete and is not logged');
    if (step.outcome === 'refused' && logged !== 0) losses.push('a flight was logged and reported as a failure');
  }
  return losses;
}

function lossesOfCareer(was: SavedCareer, is: SavedCareer, asked: RequestChannel | null): string[] {
  if (asked && EDITS_LOGBOOK.includes(asked)) return [];
  const added = [...is.flights].filter(([id]) => !was.flights.has(id)).map(([, contract]) => contract);
  // If contract A was held and is no longer, either a new logbook row carries A, which is a
  // completed flight, or the request must be one that gives flights up. Going from A to B with
  // neither is a loss.
  const heldHasLeft = was.heldContract !== null && is.heldContract !== was.heldContract;
  const breaches = {
    'ledger rows are gone': is.ledgerRows < was.ledgerRows,
    'a logged flight is gone': [...was.flights.keys()].some((id) => !is.flights.has(id)),
    'flights logged and flights paid differ': added.length !== is.payouts - was.payouts,
    'a contract was paid twice': added.some((contract) => [...was.flights.values()].includes(contract)),
    'a paid flight is still held': added.includes(is.heldContract),
    'the held flight is gone':
      heldHasLeft && !added.includes(was.heldContract) && !(asked && GIVES_UP_FLIGHT.includes(asked)),
  };
  return Object.entries(breaches).flatMap(([loss, happened]) => (happened ? loss : []));
}
