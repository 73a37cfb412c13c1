export type AircraftCategory =
  | 'ga_piston'
  | 'turboprop_single'
  | 'turboprop'
  | 'very_light_jet'
  | 'business_jet'
  | 'regional_jet'
  | 'narrow'
  | 'wide'
  | 'supersonic';

/** A rung of the career ladder. Never stored: `tierForAircraft` derives it from the type. */
export type AircraftTier =
  | 'single_piston'
  | 'twin_piston'
  | 'turboprop'
  | 'business_jet'
  | 'regional_jet'
  | 'narrow_body'
  | 'wide_body'
  | 'heavy'
  | 'supersonic';

export type EngineType = 'piston' | 'turboprop' | 'turbofan' | 'turbojet';

export type WakeCategory = 'L' | 'M' | 'H' | 'J';

export interface AircraftType {
  id: number;
  /** The key by which ratings, fleets, boards and the logbook refer to the type. */
  code: string;
  name: string;
  manufacturer: string;
  category: AircraftCategory;
  paxTypical: number;
  paxMax: number;
  rangeNm: number;
  cruiseSpeedKts: number;
  cruiseAltitudeFt: number;
  engineType: EngineType;
  engineCount: number;
  /** Empty when SimBrief has nothing close enough. */
  simbriefType: string;
  minPilotLevel: number;
  typeRatingCost: number;
  purchasePrice: number;
  mtowKg: number;
  icaoWake: WakeCategory;
  minRunwayM: number;
}

/** A type as shipped, before a career database has given it a row id. */
export type AircraftSeed = Omit<AircraftType, 'id'>;

export type AircraftByCode = ReadonlyMap<string, AircraftType>;

export function indexByCode<Type extends AircraftSeed>(types: readonly Type[]): Map<string, Type> {
  return new Map(types.map((type) => [type.code, type]));
}
