/*
 * Writes a pilot's milestones to the career timeline: levels, reputation grades and flight hours.
 * The recorders compare a value before and after a change, so a caller must note the old value
 * before applying it. Only the grade recorder looks at earlier entries; the level recorder would
 * write again if the same range were passed twice.
 */
import type { Repositories } from '#main/store/repositories.ts';
import type { CareerEventInput } from '#shared/pilot/careerEvent.ts';
import { crossedFlightHourMilestones } from '#shared/pilot/flightHourMilestones.ts';
import { reputationBandRank, reputationGrade } from '#shared/pilot/reputationGrade.ts';
import { trackAnalytics } from '../analyticsSink.ts';

/** Adds an entry to the career timeline; does nothing without a pilot. */
export function recordCareerEvent(repos: Repositories, event: CareerEventInput): void {
  const pilot = repos.pilot.get();
  if (pilot) repos.careerEvent.insert(pilot.id, event);
}

export function recordLevelUps(repos: Repositories, fromLevel: number, toLevel: number): void {
  const pilot = repos.pilot.get();
  if (!pilot) return;
  // Going from 1 to 3 records levels 2 and 3; an equal or lower target records nothing.
  for (let level = fromLevel + 1; level <= toLevel; level++) {
    repos.careerEvent.insert(pilot.id, {
      type: 'level_up',
      title: `Reached Level ${level}`,
      detail: 'Career progression milestone',
      meta: { level },
    });
    trackAnalytics({ type: 'Career.levelUp', dimensions: { level } });
  }
}

/** Each grade is celebrated once in a career: falling back and climbing again records nothing. */
export function recordReputationGradeUp(repos: Repositories, fromReputation: number, toReputation: number): void {
  const pilot = repos.pilot.get();
  const rank = reputationBandRank(toReputation);
  // Movement within one grade stops here, as does any fall.
  if (!pilot || rank <= reputationBandRank(fromReputation)) return;
  // Compares with the highest grade ever recorded. A climb over several grades records only the
  // one reached, and those skipped stay unrecorded later too.
  if (rank <= repos.careerEvent.maxReputationBandRank(pilot.id)) return;
  const grade = reputationGrade(toReputation).label;
  repos.careerEvent.insert(pilot.id, {
    type: 'reputation_grade_up',
    title: `Reputation reached grade ${grade}`,
    detail: 'Standing with airlines improved',
    meta: { rank, grade },
  });
}

export function recordFlightHourMilestones(repos: Repositories, beforeHours: number, afterHours: number): void {
  // The titles use a fixed locale, so 1000 reads "1,000" whatever the system's language.
  for (const hours of crossedFlightHourMilestones(beforeHours, afterHours)) {
    recordCareerEvent(repos, {
      type: 'flight_hours_milestone',
      title: `${hours.toLocaleString('en-US')} flight hours`,
      detail: 'Logbook milestone',
      meta: { hours },
    });
  }
}
