import type { AircraftByCode, AircraftType } from '#shared/aircraft/aircraftType.ts';
import type { OwnedAircraft } from '#shared/aircraft/ownedAircraft.ts';
import { isAircraftRated } from '#shared/aircraft/ratingGroups.ts';
import type { ByoCharterContract } from '#shared/flights/flightContract.ts';

type Load = Pick<ByoCharterContract, 'pax' | 'distanceNm'>;

export interface FleetAircraft {
  owned: OwnedAircraft;
  type: AircraftType;
}

/** The owned aircraft that the pilot may fly, in the fleet's order. */
export function ratedFleet(
  fleet: readonly OwnedAircraft[],
  licenses: readonly string[],
  aircraftByCode: AircraftByCode,
): FleetAircraft[] {
  return fleet.flatMap((owned) => {
    const type = aircraftByCode.get(owned.aircraftCode);
    return type && isAircraftRated(type, licenses, aircraftByCode) ? [{ owned, type }] : [];
  });
}

function fits(type: AircraftType, job: Load): boolean {
  return type.paxMax >= job.pax && type.rangeNm >= job.distanceNm;
}

export function compatibleAircraft(rated: readonly FleetAircraft[], job: Load): FleetAircraft[] {
  return rated.filter(({ type }) => fits(type, job));
}

/** `owned` is missing where no aircraft of the fleet can fly the job. */
type BriefedAircraft = Pick<FleetAircraft, 'type'> & Partial<FleetAircraft>;

/** A spare seat weighs as much as this many spare miles of range. */
const NM_PER_SPARE_SEAT = 100;

/** The chosen aircraft, else the first of the fleet that can fly the job, else the closest fit that is built. */
export function pickAircraftForBriefing(
  job: Load,
  rated: readonly FleetAircraft[],
  catalogue: readonly AircraftType[],
  preferredOwnedId: number | null,
): BriefedAircraft | null {
  const compatible = compatibleAircraft(rated, job);
  const own = compatible.find(({ owned }) => owned.id === preferredOwnedId) ?? compatible[0];
  if (own) return own;
  const surplus = (type: AircraftType) => (type.paxMax - job.pax) * NM_PER_SPARE_SEAT + type.rangeNm - job.distanceNm;
  const [type] = catalogue.filter((each) => fits(each, job)).sort((a, b) => surplus(a) - surplus(b));
  return type ? { type } : null;
}
