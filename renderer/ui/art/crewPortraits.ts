/*
 * Turns a crew member into a picture by way of a stem, which crewPortraitId supplies and
 * drawCrewMember takes apart again. Region, seat, gender and number are read from the stem alone,
 * and the stem is also what inventTraits is given. The two adjustments after that, captain's
 * stripes and headscarf, must come before drawPortrait reads the traits.
 */
import type { Gender } from '#shared/people/names.ts';
import { CREW_PORTRAIT_COUNTS, type CrewSeat, crewPortraitId, REGION_PREFIX } from '#shared/people/portraits.ts';
import type { RosterCrewMember } from '#shared/people/roster.ts';
import { STAFF_REGIONS } from '#shared/people/staffRegion.ts';
import { drawPortrait } from './people/drawPortrait.ts';
import { inventTraits } from './people/inventTraits.ts';
import { REGION_LOOKS } from './people/looks.ts';
import { svgPictures } from './svgPictures.ts';

/** What a crew member's picture is chosen by. */
export type CrewFace = Pick<RosterCrewMember, 'name' | 'role' | 'nationality' | 'avatarSeed' | 'portrait'>;

const STEM = /^([a-z]{2})-(pilot|cabin)-([mf])-(\d{3})$/;
const AGES = { pilot: [27, 58], cabin: [23, 48] } as const;
/** A stem tells neither rank nor age, so the older faces get the fourth stripe. */
const CAPTAIN_FROM_AGE = 42;
const HEADSCARF_EVERY = 9;

/** The picture of a stem such as "af-cabin-f-001". */
export const crewPortraitByStem = svgPictures(drawCrewMember);

export function crewPortrait(member: CrewFace): string | null {
  return crewPortraitByStem(crewPortraitId(member));
}

function drawCrewMember(stem: string): string | null {
  const [, prefix, seatName, genderName, digits] = STEM.exec(stem) ?? [];
  const region = STAFF_REGIONS.find((candidate) => REGION_PREFIX[candidate] === prefix);
  const seat: CrewSeat = seatName === 'pilot' ? 'pilot' : 'cabin';
  const gender: Gender = genderName === 'f' ? 'f' : 'm';
  const number = Number(digits);
  // A stem that does not match leaves the region undefined and the number NaN. NaN passes both
  // comparisons, so the region test is what turns such a stem away.
  if (!region || number < 1 || number > CREW_PORTRAIT_COUNTS[seat][gender]) return null;

  const looks = REGION_LOOKS[region];
  const look = looks[number % looks.length] ?? looks[0];
  const traits = inventTraits(stem, {
    gender,
    look,
    outfit: seat === 'pilot' ? 'firstOfficer' : 'cabin',
    ages: AGES[seat],
  });
  // The age is known only once the traits are invented, so the rank is corrected afterwards.
  if (seat === 'pilot' && traits.age >= CAPTAIN_FROM_AGE) traits.outfit = 'captain';
  const mayWearHeadscarf =
    gender === 'f' && (region === 'asia' || region === 'africa') && look !== 'fair' && look !== 'golden';
  // Number 9, 18 or 27 gets the scarf, in place of the invented hair.
  if (mayWearHeadscarf && number % HEADSCARF_EVERY === 0) traits.hair = 'headscarf';
  return drawPortrait(traits);
}
