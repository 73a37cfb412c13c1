/*
 * Chooses the name, face, region and desk shown for a message's sender. Without a department there
 * is only a name. Otherwise the person is the one the message states, the holder of a roster seat,
 * or a draw from the outside pools, as the department's scope decides, and person and region
 * together give the name. Seats and regions are hashed, so equal input gives an equal cast, except
 * for a `perMail` message without a seed, which is rolled at random.
 */
import type { StaffRole } from '#shared/inbox/staffRoles.ts';
import { STAFF_REGIONS, type StaffRegion } from '#shared/people/staffRegion.ts';
import { mix32 } from '#shared/random/hash.ts';
import { randomBetween } from '#shared/random/Rng.ts';
import type { Sender } from '../templates/template.ts';
import type { TemplateContext } from '../templates/templateContext.ts';
import { DEPARTMENTS, type Department } from './departments.ts';
import { PEOPLE } from './people.ts';
import { outsidePools, rosterFor } from './staffRoster.ts';
import { elementAt, variantFor } from './variantFor.ts';

/** How often a seat is held by somebody from another part of the world. */
const OFF_REGION_PERCENT = 18;
const MAX_UNSEEDED_ROLL = 99_999;

interface SenderCast {
  name: string;
  person: StaffRole | null;
  region: StaffRegion | null;
  desk: string | null;
}

type Face = { person: StaffRole; region: StaffRegion };
type Setting = Pick<TemplateContext, 'region' | 'currentAirlineId'>;

/** Puts a person behind the desk that a message comes from. */
export function castSender(built: Sender, ctx: Setting, templateId: string): SenderCast {
  const dept = built.senderDept;
  if (!dept) return { name: built.sender ?? '', person: null, region: null, desk: null };
  const face = faceFor(dept, built, ctx, templateId);
  return { ...face, name: built.sender ?? castName(face), desk: DEPARTMENTS[dept].desk };
}

function faceFor(dept: Department, built: Sender, ctx: Setting, templateId: string): Face {
  const region = built.senderRegion ?? ctx.region;
  if (built.senderPerson) return { person: built.senderPerson, region };
  const { scope } = DEPARTMENTS[dept];
  const employer = ctx.currentAirlineId ?? 0;
  if (scope === 'perMail')
    return anyCastFor(dept, built.senderSeed ?? randomBetween(0, MAX_UNSEEDED_ROLL), region, employer);
  // World desks use seed 0, so employer and `senderAirlineId` do not affect them. The template id
  // picks the seat, which keeps a template with the same person at one airline.
  return castFor(dept, scope === 'airline' ? (built.senderAirlineId ?? employer) : 0, variantFor(templateId), region);
}

function castFor(dept: Department, seed: number, variant: number, baseRegion: StaffRegion): Face {
  // The roster staffs six departments. One outside it, such as `unknown`, falls back to its first
  // candidate.
  const seats = rosterFor(seed).get(dept) ?? DEPARTMENTS[dept].candidates.slice(0, 1);
  const seat = variant % seats.length;
  return { person: elementAt(seats, seat), region: regionOfSeat(seed, dept, seat, baseRegion) };
}

function regionOfSeat(seed: number, dept: Department, seat: number, baseRegion: StaffRegion): StaffRegion {
  const key = mix32(seed * 7919 + variantFor(dept) * 131 + seat);
  // A remainder of 17 moves the seat's holder abroad, while 18 keeps the base region.
  if (key % 100 >= OFF_REGION_PERCENT) return baseRegion;
  const elsewhere = STAFF_REGIONS.filter((region) => region !== baseRegion);
  // Hashed once more, because the test above has already narrowed what `key` can be.
  return elementAt(elsewhere, mix32(key));
}

function anyCastFor(dept: Department, roll: number, baseRegion: StaffRegion, airlineSeed: number): Face {
  const { commercial, passenger } = outsidePools(airlineSeed);
  const key = mix32(Math.abs(roll));
  // An even key keeps the base region. An odd one draws from the whole list, which can still hit
  // the base, and the shift drops the low bit that is already known to be 1.
  return {
    person: elementAt(dept === 'passenger' ? passenger : commercial, key),
    region: key % 2 === 0 ? baseRegion : elementAt(STAFF_REGIONS, key >>> 3),
  };
}

function castName({ person, region }: Face): string {
  const names = PEOPLE[person];
  // A region without a name of its own falls back to the person's first name in the list.
  return names[STAFF_REGIONS.indexOf(region)] ?? names[0];
}
