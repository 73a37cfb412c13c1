/*
 * Buys an aircraft for the pilot, either new at the type's own price or used from a market
 * listing. Both entry points load the pilot and the type, refuse a purchase the pilot is not rated
 * for or cannot pay, and describe the airframe, differing mainly in where its values come from.
 * One shared step then takes the money, removes the listing and stores the aircraft in a single
 * commit scope. Analytics hears of the purchase only after that scope has returned.
 */
import { commitScope } from '#main/store/commitScope.ts';
import { recordMoneyChange } from '#main/store/ledger.ts';
import type { Repositories } from '#main/store/repositories.ts';
import type { AircraftCategory, AircraftType } from '#shared/aircraft/aircraftType.ts';
import { isAircraftRated } from '#shared/aircraft/ratingGroups.ts';
import { flightCountBucket } from '#shared/analytics/bands.ts';
import { normaliseName } from '#shared/market/aircraftNaming.ts';
import type { AircraftPurchaseResult, BuyNewAircraftInput, BuyUsedAircraftInput } from '#shared/market/aircraftShop.ts';
import { deliveryAirport } from '#shared/market/deliveryAirport.ts';
import { canAfford } from '#shared/pilot/funds.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { trackAnalytics } from '../analyticsSink.ts';
import { indexAircraft } from '../indexAircraft.ts';
import { NO_PILOT_YET, requirePilot } from '../pilot/currentPilot.ts';
import { requireAircraftType } from './fleetLookups.ts';
import { resolveRegistrationOrUnique } from './registrations.ts';

export function buyNewAircraft(repos: Repositories, input: BuyNewAircraftInput): AircraftPurchaseResult {
  const pilot = requirePilot(repos, NO_PILOT_YET);
  const type = requireAircraftType(repos, input.aircraftCode);
  // Runs before the registration is resolved, so a pilot without the rating or the money hears of
  // that first and not of a bad registration.
  assertMayBuy(repos, pilot, type, type.purchasePrice);
  return purchase(repos, type, null, {
    pilotId: pilot.id,
    registration: resolveRegistrationOrUnique(repos, input.registration, null),
    name: normaliseName(input.name),
    condition: 'new',
    purchasePrice: type.purchasePrice,
    ageYearsAtPurchase: 0,
    totalHours: 0,
    locationIcao: resolveDeliveryAirport(repos, type.manufacturer, pilot.homeBaseIcao),
  });
}

export function buyUsedAircraft(repos: Repositories, input: BuyUsedAircraftInput): AircraftPurchaseResult {
  const pilot = requirePilot(repos, NO_PILOT_YET);
  const listing = repos.usedListings.findById(input.listingId);
  // The listing may have gone since the player saw it, for instance because it was bought or the
  // career was reset.
  if (!listing) throw new Error('This listing is no longer available.');
  const type = requireAircraftType(repos, listing.aircraftCode);
  // The price tested here and charged below is the stored listing's, not the type's price when
  // new.
  assertMayBuy(repos, pilot, type, listing.listPrice);
  return purchase(repos, type, listing.id, {
    pilotId: pilot.id,
    registration: resolveRegistrationOrUnique(repos, input.registration, listing.registration),
    name: normaliseName(input.name),
    condition: 'used',
    purchasePrice: listing.listPrice,
    ageYearsAtPurchase: listing.ageYears,
    totalHours: listing.totalHours,
    locationIcao: listing.locationIcao,
  });
}

/**
 * Throws at the first test that fails. The rating comes before the funds, so a pilot who lacks
 * both is told about the rating.
 */
function assertMayBuy(repos: Repositories, pilot: Pilot, type: AircraftType, price: number): void {
  if (!isAircraftRated(type, pilot.licenses, indexAircraft(repos))) {
    throw new Error('You need the type rating for this aircraft before you can buy one.');
  }
  if (!canAfford(pilot, price)) throw new Error('Insufficient funds for this aircraft.');
}

/**
 * Derived from the insert, so a new required field there becomes a type error in both callers. The
 * two omitted fields are filled in by `purchase`.
 */
type Airframe = Omit<Parameters<Repositories['pilotAircraft']['insert']>[0], 'aircraftCode' | 'purchasedAt'>;

function purchase(
  repos: Repositories,
  type: AircraftType,
  listingId: string | null,
  airframe: Airframe,
): AircraftPurchaseResult {
  const { pilotId, condition, registration, purchasePrice } = airframe;
  // Read once, so that the ledger row and the aircraft carry the same time.
  const purchasedAt = Date.now();
  const owned = commitScope(() => {
    recordMoneyChange(repos, {
      amount: -purchasePrice,
      category: 'aircraft_buy',
      description: `Bought ${condition} ${type.name} (${registration})`,
      occurredAt: purchasedAt,
    });
    // Null for a new aircraft. Deleting in the same scope as the payment keeps a listing from
    // being sold twice.
    if (listingId) repos.usedListings.deleteById(listingId);
    return repos.pilotAircraft.insert({ ...airframe, aircraftCode: type.code, purchasedAt });
  });
  trackPurchase(repos, type.category, condition, pilotId);
  // The pilot loaded by the caller predates the payment, so the row is read again for the new
  // balance.
  return { pilot: requirePilot(repos), owned };
}

function trackPurchase(
  repos: Repositories,
  category: AircraftCategory,
  condition: Airframe['condition'],
  pilotId: number,
): void {
  const careerFlights = flightCountBucket(repos.flightLog.countForPilot(pilotId));
  trackAnalytics({ type: 'Aircraft.purchased', dimensions: { category, condition, careerFlights } });
}

/**
 * The shared rule picks the airport and can test candidates through `exists`. If it finds none,
 * the first airport in the list is used, and only an empty list is an error.
 */
function resolveDeliveryAirport(repos: Repositories, manufacturerName: string, pilotHomeIcao: string | null): string {
  const exists = (icao: string) => repos.airports.findByIcao(icao) !== null;
  const icao = deliveryAirport(manufacturerName, pilotHomeIcao, exists) ?? repos.airports.listAll()[0]?.icao;
  if (!icao) throw new Error('No airports seeded, cannot place new aircraft.');
  return icao;
}
