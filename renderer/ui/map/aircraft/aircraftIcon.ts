/*
 * Chooses the silhouette for an aircraft category and works out the shadow for an altitude.
 */
import type { AircraftCategory } from '#shared/aircraft/aircraftType.ts';
import { clamp } from '#shared/math/rounding.ts';
import { AIRPLANE, NARROWBODY, type Silhouette, SMALL_PROP, SUPERSONIC, WIDEBODY } from './silhouettes.ts';

/**
 * The copies share their shapes and differ in size. They are made once, here, because `Glyph`
 * skips a render by comparing the object itself.
 */
const CATEGORY_TO_VARIANT: Record<AircraftCategory, Silhouette> = {
  ga_piston: SMALL_PROP,
  turboprop_single: { ...SMALL_PROP, size: 30 },
  very_light_jet: { ...AIRPLANE, size: 28 },
  business_jet: AIRPLANE,
  turboprop: { ...AIRPLANE, size: 32 },
  regional_jet: { ...AIRPLANE, size: 34 },
  narrow: NARROWBODY,
  wide: WIDEBODY,
  supersonic: SUPERSONIC,
};

const LONGEST_SHADOW_FT = 40_000;

export function aircraftIconVariant(category: AircraftCategory | null): Silhouette {
  // Both null and a category without an entry end up as the narrowbody.
  return (category && CATEGORY_TO_VARIANT[category]) ?? NARROWBODY;
}

/** A black drop shadow, in pixels, that grows with altitude so that a climbing aircraft seems to leave the map. */
export function altitudeShadow(altitudeFt: number) {
  // 20,000 ft gives 0.5, and so an offset of 4, a blur of 4.5 and an opacity of 0.525.
  const height = clamp(altitudeFt / LONGEST_SHADOW_FT, 0, 1);
  return { offsetX: 0, offsetY: 1 + 6 * height, blur: 2 + 5 * height, opacity: 0.4 + 0.25 * height };
}
