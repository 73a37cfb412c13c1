/*
 * Declares the requests and pushes about the pilot: the profile and employment, the licences with
 * their check rides, and the objectives. Changes to the pilot mostly answer with the new Pilot, so
 * the page can replace its copy without asking again. Two pushes cover reputation and position,
 * which can change without a request from the page.
 */
import { devRequest, push, request } from '#api/declare.ts';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import type { PilotPositionedEvent } from '#shared/flights/travel.ts';
import type { ObjectivesSnapshot } from '#shared/objectives/objectivesSnapshot.ts';
import type { CareerEvent } from '#shared/pilot/careerEvent.ts';
import type { CreatePilotInput } from '#shared/pilot/createPilotInput.ts';
import type { Pilot, ProfileUpdate, ReputationChangedEvent } from '#shared/pilot/pilot.ts';
import type { Stint } from '#shared/pilot/stint.ts';
import type { CheckrideAcceptInput, CheckridePlan, CheckridePlanArgs } from '#shared/ratings/checkridePlan.ts';
import type { LicenseStore } from '#shared/ratings/licenseStore.ts';

/**
 * Two members are easily confused. applyToAirline sends pilot:apply-airline with a base and
 * answers with the Pilot: it is the request behind signing a contract. applyForAirline sends
 * pilot:apply-for-airline with the airline alone and answers with a string or null. The three
 * adjust requests are marked developmentOnly, and may answer null.
 */
export const pilot = {
  get: request('pilot:get').as<() => Pilot | null>(),
  flightMinutes: request('pilot:flight-minutes').as<() => number>(),
  create: request('pilot:create').as<(input: CreatePilotInput) => Pilot>(),
  reset: request('pilot:reset').as<() => string | null>(),
  applyToAirline: request('pilot:apply-airline').as<(airlineId: number, baseIcao: string | null) => Pilot>(),
  applyForAirline: request('pilot:apply-for-airline').as<(airlineId: number) => string | null>(),
  resign: request('pilot:resign').as<() => Pilot>(),
  adjustMoney: devRequest('pilot:adjust-money').as<(amount: number) => Pilot | null>(),
  adjustXp: devRequest('pilot:adjust-xp').as<(amount: number) => Pilot | null>(),
  adjustReputation: devRequest('pilot:adjust-reputation').as<(amount: number) => Pilot | null>(),
  setCurrentLocation: request('pilot:set-current-location').as<(icao: string | null) => Pilot | null>(),
  setAirlineBase: request('pilot:set-airline-base').as<(icao: string) => Pilot | null>(),
  updateProfile: request('pilot:update-profile').as<(update: ProfileUpdate) => Pilot | null>(),
  airlineHistory: request('pilot:airline-history').as<() => Stint[]>(),
  careerEvents: request('pilot:career-events').as<() => CareerEvent[]>(),
  onReputationChanged: push('pilot:reputation').of<[change: ReputationChangedEvent]>(),
  onPositioned: push('pilot:positioned').of<[trip: PilotPositionedEvent]>(),
};

/**
 * planCheckride answers with a plan, while acceptCheckride answers with an ActiveFlight: an
 * accepted check ride is held like any other flight and shows up under activeFlight.
 */
export const licenses = {
  listStore: request('licenses:list-store').as<() => LicenseStore>(),
  planCheckride: request('licenses:plan-checkride').as<(args: CheckridePlanArgs) => CheckridePlan>(),
  acceptCheckride: request('licenses:accept-checkride').as<(input: CheckrideAcceptInput) => ActiveFlight>(),
};

/**
 * onChanged only signals; the snapshot has to be fetched with get, which can answer null.
 */
export const objectives = {
  get: request('objectives:get').as<() => ObjectivesSnapshot | null>(),
  onChanged: push('objectives:changed').of(),
};
