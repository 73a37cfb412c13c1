import type { AircraftByCode, AircraftTier } from '#shared/aircraft/aircraftType.ts';
import { BOND_AMORTIZATION_HOURS, TRAINING_BOND_RATIO } from '#shared/balancing/employment.ts';
import { RESIGN_PENALTY } from '#shared/balancing/penalties.ts';
import { TIER_UNLOCK_COST } from '#shared/balancing/ratings.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import type { Airline } from './airline.ts';
import { lowestFleetTier } from './eligibility.ts';

export interface ResignCost {
  severance: number;
  /** The part of the training bond that flying has not yet written off. */
  bond: number;
  total: number;
  /** The tier whose unlock cost sets the bond. */
  starterTier: AircraftTier | null;
  hoursFlown: number;
  hoursToClear: number;
}

function remainingBond(starterTier: AircraftTier | null, hoursFlown: number): number {
  if (!starterTier) return 0;
  const fullBond = Math.round(TIER_UNLOCK_COST[starterTier] * TRAINING_BOND_RATIO);
  return Math.round(fullBond * Math.max(0, 1 - hoursFlown / BOND_AMORTIZATION_HOURS));
}

/** Leaving is free only for a recruit whom the airline has neither trained nor flown. */
export function computeResignCost(
  pilot: Pick<Pilot, 'currentAirlineId' | 'airlineFlightHours' | 'airlineTrainingGranted'>,
  airline: Pick<Airline, 'id' | 'fleet'> | null,
  aircraftByCode: AircraftByCode,
): ResignCost {
  const employer = airline?.id === pilot.currentAirlineId ? airline : null;
  const hoursFlown = Math.max(0, pilot.airlineFlightHours);
  const starterTier = employer && lowestFleetTier(employer, aircraftByCode);
  const waived = employer !== null && !pilot.airlineTrainingGranted && hoursFlown === 0;
  const severance = waived ? 0 : RESIGN_PENALTY;
  const bond = pilot.airlineTrainingGranted ? remainingBond(starterTier, hoursFlown) : 0;
  return { severance, bond, total: severance + bond, starterTier, hoursFlown, hoursToClear: BOND_AMORTIZATION_HOURS };
}
