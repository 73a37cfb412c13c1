/*
 * Tables of skin colours and aircraft type codes to cast a scene from. The lists are never empty,
 * but a lookup may find none: regions such as K have no entry, so callers need a fallback.
 */
import type { SpecialRoute } from '#shared/flights/specials/specialRoute.ts';
import type { NonEmpty } from '#shared/random/Rng.ts';

const [FAIR, LIGHT, OLIVE, TAN, BROWN, DEEP] = ['#f3cbb0', '#ebbc98', '#dba679', '#c48a5c', '#9c6541', '#7a4c31'];

/**
 * Leaves out `DEEP`, which only some of the regional lists use.
 */
export const MIXED_SKINS: NonEmpty<string> = [FAIR, LIGHT, OLIVE, TAN, BROWN];

/** By the region letter of the airport that a party sets out from. */
export const SKINS_BY_REGION: Readonly<Record<string, NonEmpty<string>>> = {
  B: [FAIR, LIGHT],
  E: [FAIR, FAIR, LIGHT, LIGHT, TAN],
  F: [BROWN, DEEP, LIGHT],
  H: [BROWN, DEEP],
  L: [LIGHT, OLIVE],
  N: [OLIVE, TAN, BROWN],
  O: [OLIVE, TAN],
  P: [OLIVE, TAN],
  R: [LIGHT, OLIVE],
  S: [OLIVE, TAN, BROWN],
  T: [TAN, BROWN, DEEP],
  V: [OLIVE, TAN],
  W: [OLIVE, TAN],
};

/**
 * `Partial` makes callers handle a category without a list.
 */
export const AIRCRAFT_BY_CATEGORY: Readonly<Partial<Record<SpecialRoute['category'], NonEmpty<string>>>> = {
  ga_piston: ['BN2', 'C182', 'BE58'],
  turboprop: ['DHC6', 'C208', 'BE20', 'PC12'],
  business_jet: ['C700', 'F2TH', 'E55P'],
  regional_jet: ['E170', 'RJ85', 'CRJ9'],
  narrow: ['A320', 'B738', 'A223'],
  wide: ['B744', 'A359', 'B789', 'MD11'],
};
