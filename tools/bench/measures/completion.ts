/*
 * Compares what finishing a flight costs with a short and with a long logbook. Two programs stay
 * open, one on each career, and work through the pending legs of their rosters: accept a leg, fly
 * it, keep the cost of its last frame. The ratio of the two medians is the result.
 */
import { scheduleContractId } from '#shared/flights/rotation.ts';
import type { Careers } from '../careers/prepareCareers.ts';
import { ClockedProgram } from '../rig/ClockedProgram.ts';
import { median } from '../statistics.ts';

const LEGS = 10;
const SPEED = 30;

/** Times the frame that completes a leg: its scoring, pay, logbook entry and mail. The careers take turns. */
export async function measureCompletion({ young, long, haulStartsAt }: Careers): Promise<{ completeGrowth: number }> {
  await using few = await ClockedProgram.start(young, haulStartsAt);
  await using many = await ClockedProgram.start(long, haulStartsAt);
  const [fewMs, manyMs]: [number[], number[]] = [[], []];
  for (let leg = 0; leg < LEGS; leg++) {
    // Spread because a leg may give no cost at all, so the two lists can end up with different
    // lengths.
    fewMs.push(...(await completeNextLeg(few)));
    manyMs.push(...(await completeNextLeg(many)));
  }
  const listed = (costsMs: number[]) => costsMs.map((ms) => ms.toFixed(1)).join(', ');
  console.log(`Completion: ${listed(fewMs)} ms with 10 flights; ${listed(manyMs)} ms with 5,000`);
  return { completeGrowth: median(manyMs) / median(fewMs) };
}

/** Flies the roster's next leg and gives what completing it cost, or nothing when that included a backup. */
async function completeNextLeg(program: ClockedProgram): Promise<number[]> {
  const roster = await program.request('schedule:get');
  if (!roster) throw new Error('The pilot has no roster.');
  // The position in the whole roster is needed, not among the pending legs, because the contract
  // id is built from it.
  const leg = roster.legs.findIndex(({ status }) => status === 'pending');
  const contractId = scheduleContractId(roster.airlineId, roster.generatedAt, leg);
  const flight = await program.request('active-flight:accept', { contractId, travelConsent: true });
  const airports = await program.request('airports:list');
  const [from, to] = [flight.departureIcao, flight.arrivalIcao].map((code) =>
    airports.find(({ icao }) => icao === code),
  );
  if (!from || !to) throw new Error('The world data lacks an airport of the roster.');

  const printedBefore = program.output.length;
  const { costsMs } = await program.fly(
    { from, to, aircraftIcao: flight.aircraftCode, aircraftTitle: flight.aircraftCode },
    SPEED,
  );
  // The search starts where the output stood before this flight, so a backup made during an
  // earlier leg does not discard this one.
  return program.output.includes('auto-backed up', printedBefore) ? [] : costsMs.slice(-1);
}
