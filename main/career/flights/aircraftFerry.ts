import { recordMoneyChange } from '#main/store/ledger.ts';
import type { Repositories } from '#main/store/repositories.ts';
import type { FerryQuote } from '#shared/flights/ferry.ts';

export interface AircraftFerry extends FerryQuote {
  ownedId: number;
  registration: string;
  fromIcao: string;
  toIcao: string;
  reason?: string;
}

/** Charges the ferry and moves the aircraft, inside the caller's transaction. */
export function recordAircraftFerry(repos: Repositories, ferry: AircraftFerry): void {
  if (ferry.cost > 0) {
    const distance = `${ferry.distanceNm.toLocaleString('en-US')} NM`;
    const details = ferry.reason ? `${distance}, ${ferry.reason}` : distance;
    recordMoneyChange(repos, {
      amount: -ferry.cost,
      category: 'ferry',
      description: `Ferry ${ferry.registration}: ${ferry.fromIcao} → ${ferry.toIcao} (${details})`,
    });
  }
  repos.pilotAircraft.updateLocation(ferry.ownedId, ferry.toIcao);
}
