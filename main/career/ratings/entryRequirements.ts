/*
 * Builds the rows a pilot sees before a check ride: level, prerequisite class, funds and installed
 * aircraft, in that order. Each row carries a display value and a met flag. Nothing is refused
 * here; acceptCheckride makes its own checks when the ride is filed.
 */
import { isTierUnlocked } from '#shared/aircraft/ratingGroups.ts';
import { TIERS } from '#shared/aircraft/tiers.ts';
import { canAfford, dollars } from '#shared/pilot/funds.ts';
import type { CheckrideAircraftOption, EntryRequirement } from '#shared/ratings/checkridePlan.ts';
import type { CheckrideContext } from './checkrideContext.ts';

/** The checklist at the head of a check-ride briefing. */
export function entryRequirements(
  context: CheckrideContext,
  options: readonly CheckrideAircraftOption[],
  simulator: string,
): EntryRequirement[] {
  return [levelRow(context), ...prereqRows(context), fundsRow(context), aircraftRow(options, simulator)];
}

// The briefing screen reads the minimum level back out of this value.
function levelRow({ pilot, evaluation: { minLevel } }: CheckrideContext): EntryRequirement {
  // The level needed stands after the slash, as in L12 / L10, so a change of format also affects
  // the screen that parses it.
  return { key: 'level', label: 'Career level', value: `L${pilot.level} / L${minLevel}`, met: pilot.level >= minLevel };
}

function prereqRows({ pilot, group, aircraftByCode }: CheckrideContext): EntryRequirement[] {
  const { prereq } = TIERS[group.tier];
  // A tier with no prerequisite gets no row, rather than one marked as met.
  if (!prereq) return [];
  const met = isTierUnlocked(prereq, pilot.licenses, aircraftByCode);
  return [{ key: 'prereq', label: `${TIERS[prereq].label} class`, value: met ? 'Held' : 'Not held', met }];
}

function fundsRow({ pilot, fee }: CheckrideContext): EntryRequirement {
  // On a paid course with attempts left the row is met whatever the pilot's balance.
  if (!fee.isEnrolment) return { key: 'funds', label: 'Course fee', value: 'Already paid', met: true };
  return {
    key: 'funds',
    label: 'Balance',
    value: `${dollars(pilot.money)} / ${dollars(fee.amount)}`,
    met: canAfford(pilot, fee.amount),
  };
}

function aircraftRow(options: readonly CheckrideAircraftOption[], simulator: string): EntryRequirement {
  // One installed aircraft is enough to meet the row; with 2 of the 5 options in the hangar the
  // value reads 2 of 5.
  const installed = options.filter((option) => option.inHangar).length;
  return {
    key: 'aircraft',
    label: `Aircraft in ${simulator}`,
    value: installed > 0 ? `${installed} of ${options.length}` : 'None installed',
    met: installed > 0,
  };
}
