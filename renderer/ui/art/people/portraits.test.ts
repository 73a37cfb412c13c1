/*
 * Checks the picture functions together over crew, staff, avatars and the guide. Valid keys must
 * give distinct, well-formed pictures, and the listed bad ones must give null.
 */
import { expect, test } from 'vitest';
import { STAFF_ROLES } from '#shared/inbox/staffRoles.ts';
import { CREW_PORTRAIT_COUNTS, crewPortraitStem } from '#shared/people/portraits.ts';
import { STAFF_REGIONS } from '#shared/people/staffRegion.ts';
import { crewPortraitByStem } from '../crewPortraits.ts';
import { portraitFor } from '../guidePortrait.ts';
import { isWellFormed } from '../isWellFormed.ts';
import { avatars, findAvatarSrc } from '../pilotAvatars.ts';
import { staffPortrait } from '../staffPortraits.ts';

/**
 * Portrait numbers start at 1, hence `index + 1`; number 000 is among the refused keys below.
 */
const stems = STAFF_REGIONS.flatMap((region) =>
  (['pilot', 'cabin'] as const).flatMap((seat) =>
    (['m', 'f'] as const).flatMap((gender) =>
      Array.from({ length: CREW_PORTRAIT_COUNTS[seat][gender] }, (_, index) =>
        crewPortraitStem(region, seat, gender, index + 1),
      ),
    ),
  ),
);

test('every valid key gives a well-formed picture of its own, and no other key gives one', () => {
  const roles = STAFF_ROLES.filter((role) => role !== 'unknown-sender');
  const pictures = [
    ...stems.map(crewPortraitByStem),
    ...STAFF_REGIONS.flatMap((region) => roles.map((role) => staffPortrait(region, role))),
    ...avatars.map((avatar) => avatar.src),
    portraitFor('Kestrel'),
  ];
  // A set drops repeats and folds nulls into one, so a duplicate or a second missing picture
  // lowers the size. The 150 are 25 roles in six regions.
  expect(new Set(pictures).size).toBe(768 + 150 + 43 + 1);
  expect(pictures.findIndex((picture) => !isWellFormed(picture))).toBe(-1);

  // `constructor` is a name that plain objects inherit, so a bare property lookup would find
  // something for it.
  const refused = [
    ...['eu-cabin-m-013', 'eu-pilot-f-000', 'xx-pilot-m-001', 'eu-pilot-m-1', '', null].map(crewPortraitByStem),
    ...['23', '7', '45', '', undefined].map(findAvatarSrc),
    staffPortrait('europe', 'unknown-sender'),
    staffPortrait('atlantis', 'regulator'),
    staffPortrait('asia', 'constructor'),
    staffPortrait(null, 'regulator'),
    portraitFor('falcon'),
  ];
  expect(refused).toEqual(refused.map(() => null));
});
