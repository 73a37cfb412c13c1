import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import type { OwnedAircraft, UsedAircraftListing } from '#shared/aircraft/ownedAircraft.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';

export interface BuyNewAircraftInput {
  aircraftCode: string;
  name?: string | null;
  registration?: string | null;
}

export interface BuyUsedAircraftInput {
  listingId: string;
  name?: string | null;
  registration?: string | null;
}

/** An absent field is left alone; a blank name clears the nickname. */
export interface RenameAircraftInput {
  registration?: string;
  name?: string | null;
}

export interface FerryAircraftInput {
  ownedId: number;
  destinationIcao: string;
}

export interface AircraftShop {
  pilot: Pilot;
  allAircraft: AircraftType[];
  /** Newest purchase first. */
  owned: OwnedAircraft[];
  /** Cheapest first. */
  used: UsedAircraftListing[];
  /** When the used market turns stale; null while it is empty. */
  nextRefreshAt: number | null;
}

export interface AircraftPurchaseResult {
  pilot: Pilot;
  owned: OwnedAircraft;
}

export interface AircraftSale {
  pilot: Pilot;
  salePrice: number;
  aircraftCode: string;
  registration: string;
}

export interface AircraftFerryResult {
  pilot: Pilot;
  owned: OwnedAircraft;
  cost: number;
  distanceNm: number;
}

export interface AircraftRenameResult {
  owned: OwnedAircraft;
}
