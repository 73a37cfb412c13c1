import { round } from '#shared/math/rounding.ts';
import type { AircraftCategory, AircraftType, EngineType } from './aircraftType.ts';
import { type Provenance, provenanceOf } from './tables/provenance.ts';
import { REFERENCE_FIGURES, type ReferenceFigures } from './tables/referenceFigures.ts';

/** The engineering figures of a type that the type table does not carry. */
export interface AircraftReference extends Provenance {
  /** The production family, which is not always the type-rating family. */
  familyKey: string;
  wingAreaM2: number;
  cabinWidthM: number;
  fuselageWidthM: number;
  /** Null where the speed limit is published only as an airspeed. */
  mmo: number | null;
  perEngineRating: number;
  ratingUnit: 'kN' | 'kW';
  fuelCapacityL: number;
  cruiseBurnKgH: number;
  cargoKg: number;
  flightCrew: number;
  /** 0 for a type without a galley. */
  waterL: number;
  businessSeats: number;
  economySeats: number;
}

/** m/s². */
const GRAVITY = 9.80665;

const FUEL_DENSITY_KG_PER_L: Readonly<Record<EngineType, number>> = {
  piston: 0.72,
  turboprop: 0.8,
  turbofan: 0.8,
  turbojet: 0.8,
};

const SINGLE_PILOT_CATEGORIES: readonly AircraftCategory[] = ['ga_piston', 'turboprop_single', 'very_light_jet'];

function toEntry(familyKey: string, figures: ReferenceFigures): [string, AircraftReference] {
  const [code, wingAreaM2, cabinWidthM, fuselageWidthM, mmo, perEngineRating, ratingUnit, ...rest] = figures;
  const [fuelCapacityL, cruiseBurnKgH, cargoKg, flightCrew, waterL, businessSeats, economySeats] = rest;
  const airframe = { wingAreaM2, cabinWidthM, fuselageWidthM, mmo };
  const powerplant = { perEngineRating, ratingUnit, fuelCapacityL, cruiseBurnKgH };
  const load = { cargoKg, flightCrew, waterL, businessSeats, economySeats };
  return [code, { familyKey, ...airframe, ...powerplant, ...load, ...provenanceOf(code, mmo !== null) }];
}

const REFERENCE_ROWS: ReadonlyMap<string, Readonly<AircraftReference>> = new Map(
  Object.entries(REFERENCE_FIGURES).flatMap(([familyKey, rows]) => rows.map((figures) => toEntry(familyKey, figures))),
);

/** By exact code: a near relative's figures would pass for the type's own. */
export function findAircraftReference(code: string): Readonly<AircraftReference> | null {
  return REFERENCE_ROWS.get(code) ?? null;
}

export function flightCrewSize(aircraft: Pick<AircraftType, 'code' | 'category'>): number {
  return (
    findAircraftReference(aircraft.code)?.flightCrew ?? (SINGLE_PILOT_CATEGORIES.includes(aircraft.category) ? 1 : 2)
  );
}

/** The two cabins of the typical layout. All economy when the reference does not add up to the type's seats. */
export function cabinSplit(aircraft: Pick<AircraftType, 'code' | 'paxTypical'>): {
  businessSeats: number;
  economySeats: number;
} {
  const row = findAircraftReference(aircraft.code);
  const businessSeats = row && row.businessSeats + row.economySeats === aircraft.paxTypical ? row.businessSeats : 0;
  return { businessSeats, economySeats: aircraft.paxTypical - businessSeats };
}

/** The type with seats for that many, up to its limit: beyond its typical layout it flies with one dense cabin. */
export function seatedFor<Type extends Pick<AircraftType, 'paxTypical' | 'paxMax'>>(aircraft: Type, pax: number): Type {
  return pax <= aircraft.paxTypical ? aircraft : { ...aircraft, paxTypical: Math.min(pax, aircraft.paxMax) };
}

/** In the row's `ratingUnit`. */
export function totalEngineRating(row: AircraftReference, engineCount: number): number {
  return row.perEngineRating * engineCount;
}

/** Thrust to weight for a jet, power to mass for a propeller aircraft. */
export function ratingToWeight(
  row: AircraftReference,
  engineCount: number,
  mtowKg: number,
): { value: number; unit: 'ratio' | 'kW/kg' } {
  const total = totalEngineRating(row, engineCount);
  if (row.ratingUnit === 'kN') return { value: (total * 1000) / (mtowKg * GRAVITY), unit: 'ratio' };
  return { value: total / mtowKg, unit: 'kW/kg' };
}

export function fuelCapacityKg(row: AircraftReference, engineType: EngineType): number {
  return round(row.fuelCapacityL * FUEL_DENSITY_KG_PER_L[engineType]);
}
