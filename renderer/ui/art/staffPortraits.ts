/*
 * Finds a staff member's portrait from a `region/role` key, drawing it on first use. Role and
 * region are checked against the known lists, and a miss in either gives null.
 */
import { STAFF_ROLES } from '#shared/inbox/staffRoles.ts';
import { STAFF_REGIONS } from '#shared/people/staffRegion.ts';
import { drawPortrait } from './people/drawPortrait.ts';
import { inventTraits } from './people/inventTraits.ts';
import { STAFF_SITTERS } from './people/staffSitters.ts';
import { svgPictures } from './svgPictures.ts';

/**
 * Years either way: a listed age of 40 becomes a range of 35 to 45.
 */
const AGE_SPREAD = 5;

const byKey = svgPictures((key) => {
  const [regionName, roleName] = key.split('/');
  const role = STAFF_ROLES.find((candidate) => candidate === roleName);
  const row = role && STAFF_SITTERS[role];
  if (!row) return null;
  const [gender, outfit, age, looks] = row;
  // Looks are matched by position, so their order must follow `STAFF_REGIONS`.
  const look = looks.find((_, index) => STAFF_REGIONS[index] === regionName);
  if (!look) return null;
  return drawPortrait(inventTraits(key, { gender, look, outfit, ages: [age - AGE_SPREAD, age + AGE_SPREAD] }));
});

/** The face of a mail's `senderRegion` and `senderPerson`. The unknown sender has none. */
export function staffPortrait(region: string | null | undefined, role: string | null | undefined): string | null {
  return region && role ? byKey(`${region}/${role}`) : null;
}
