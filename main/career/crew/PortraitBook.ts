import { rollSeatGender } from '#shared/people/crew/crewTraits.ts';
import type { Gender } from '#shared/people/names.ts';
import { CREW_PORTRAIT_COUNTS, type CrewSeat, crewPortraitStem } from '#shared/people/portraits.ts';
import type { StaffRegion } from '#shared/people/staffRegion.ts';
import type { Rng } from '#shared/random/Rng.ts';

/** Gives the people of one pool build different faces, and if possible faces never seen at their base. */
export class PortraitBook {
  readonly #taken = new Set<string>();
  /** What counts as a free face, strictest first. */
  readonly #passes: ((stem: string) => boolean)[];

  constructor(wornAtBase: ReadonlySet<string>) {
    this.#passes = [(stem) => !this.#taken.has(stem) && !wornAtBase.has(stem), (stem) => !this.#taken.has(stem)];
  }

  /** Left to chance only while both genders have a free face. */
  rollGender(rng: Rng, region: StaffRegion, seat: CrewSeat): Gender {
    for (const isFree of this.#passes) {
      const men = faces(region, seat, 'm').some(isFree);
      const women = faces(region, seat, 'f').some(isFree);
      if (men && women) break;
      if (men || women) return men ? 'm' : 'f';
    }
    return rollSeatGender(rng, seat);
  }

  takePortrait(rng: Rng, region: StaffRegion, seat: CrewSeat, gender: Gender): string {
    const all = faces(region, seat, gender);
    const offset = rng.int(0, all.length - 1);
    const scan = [...all.slice(offset), ...all.slice(0, offset)];
    const [free] = this.#passes.flatMap((isFree) => scan.filter(isFree));
    const stem = free ?? crewPortraitStem(region, seat, gender, offset + 1);
    this.#taken.add(stem);
    return stem;
  }
}

function faces(region: StaffRegion, seat: CrewSeat, gender: Gender): string[] {
  return Array.from({ length: CREW_PORTRAIT_COUNTS[seat][gender] }, (_, i) =>
    crewPortraitStem(region, seat, gender, i + 1),
  );
}
