/*
 * Turns a check ride plan into short texts: the warning about a job in the way, the level asked
 * for and the number of the attempt. The functions keep no state and work from their argument
 * alone.
 */
import { CHECKRIDE_ATTEMPTS_PER_ENROLMENT } from '#shared/balancing/ratings.ts';
import type { CheckrideConflict, CheckridePlan } from '#shared/ratings/checkridePlan.ts';

const JOB_IS_LOST = 'The job is cancelled and it does not come back. Fly it first if you want it.';

const CONSEQUENCES: Record<CheckrideConflict['kind'], string> = {
  'airline-in-flight': 'The leg is written off as skipped and the roster moves on.',
  'airline-briefing': 'The leg goes back into the pool, so you can pick it up afterwards.',
  'charter-in-flight': JOB_IS_LOST,
  'charter-briefing': JOB_IS_LOST,
};

export function conflictSentence({
  kind,
  operatorName,
  callsign,
  departureIcao,
  arrivalIcao,
}: CheckrideConflict): string {
  // The kind has two halves: 'airline-briefing' starts with 'airline', so the operator is named,
  // and it lacks the 'in-flight' ending, so it reads 'still in briefing'.
  const operator = kind.startsWith('airline') ? operatorName : 'Charter';
  const state = kind.endsWith('in-flight') ? 'already under way' : 'still in briefing';
  return `${operator} ${callsign}, ${departureIcao} to ${arrivalIcao}, ${state}. ${CONSEQUENCES[kind]}`;
}

/** The level that the rating asks for: its requirement reads "L8 / L12", the pilot's level first. */
export function levelOf({ requirements }: CheckridePlan): string {
  // 'L8 / L12' splits at the slash and the second half is trimmed to 'L12'. Without a level
  // requirement, or without a slash in it, the result is '-'.
  return (
    requirements
      .find(({ key }) => key === 'level')
      ?.value.split('/')[1]
      ?.trim() ?? '-'
  );
}

/**
 * Counts the ride being planned: 1 used of 3 gives '2 of 3', and a new enrolment starts at 1.
 */
export function attemptFigure({ isEnrolment, enrolment }: CheckridePlan): string {
  return isEnrolment
    ? `1 of ${CHECKRIDE_ATTEMPTS_PER_ENROLMENT}`
    : `${enrolment.attemptsUsed + 1} of ${enrolment.attemptsTotal}`;
}
