import type { TemplateContext } from '../templates/templateContext.ts';

/** An employed pilot based at Amsterdam. */
export const SAMPLE_CONTEXT: TemplateContext = {
  pilotId: 1,
  pilotName: 'Alex Marsh',
  level: 10,
  reputation: 60,
  money: 40_000,
  currentAirlineId: 7,
  currentAirlineName: 'Northway',
  currentAirlineIcao: 'NWY',
  region: 'europe',
  homeBaseIcao: 'EHAM',
  homeBaseCity: 'Amsterdam',
  homeBaseName: 'Schiphol',
  currentLocationIcao: 'EHAM',
  fleetAircraftCode: 'B738',
  airlineRatingChoices: [],
  now: Date.UTC(2026, 2, 7, 12),
  recruitingAirline: null,
  employerInTrouble: null,
  newsCarriers: [],
  newsHubs: [],
  recentAirports: [],
  flightCount: 30,
  weightUnit: 'kg',
  followUpMeta: {},
};
