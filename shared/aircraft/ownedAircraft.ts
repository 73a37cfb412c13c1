import type { ConditionGrade } from '#shared/balancing/market.ts';

/** An airframe the pilot owns in the career. */
export interface OwnedAircraft {
  id: number;
  aircraftCode: string;
  registration: string;
  name: string | null;
  /** How it was bought. */
  condition: 'new' | 'used';
  purchasedAt: number;
  purchasePrice: number;
  ageYearsAtPurchase: number;
  totalHours: number;
  /** Resale counts the wear of the hours flown since. */
  hoursAtPurchase: number;
  locationIcao: string;
}

export type OwnedAircraftInsert = Omit<OwnedAircraft, 'id' | 'hoursAtPurchase'> & { pilotId: number };

export interface UsedAircraftListing {
  id: string;
  aircraftCode: string;
  registration: string;
  ageYears: number;
  totalHours: number;
  conditionGrade: ConditionGrade;
  listPrice: number;
  locationIcao: string;
  generatedAt: number;
}
