import type { OwnedAircraft } from '#shared/aircraft/ownedAircraft.ts';
import type { FoqaTotals, WarningTotals } from '#shared/flights/activeFlight.ts';
import type { GameEvent } from '#shared/inbox/gameEvent.ts';
import type { AircraftSale } from '#shared/market/aircraftShop.ts';
import type { CrewLeftReason, CrewMember } from '#shared/people/crewMember.ts';
import type { CheckrideBriefingMeta } from '#shared/ratings/checkridePlan.ts';
import type { SimState } from '#shared/sim/simState.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';

// What the career engine needs of the services around it. The host hands in the real ones.

type Colleague = { crewName: string; crewRole: string; portrait: string };

/** What colleagues write to the player, and what each letter is told. */
export interface CrewLetters {
  'mail-crew-departure': Colleague & { legs: number; reason: CrewLeftReason };
  'mail-crew-milestone': Colleague & { legs: number };
  'mail-crew-flight-reaction': Colleague & {
    seat: CrewMember['seat'];
    band: 'smooth' | 'rough';
    flightLogId: number;
    dep: string;
    arr: string;
  };
}

export interface CareerInbox {
  onGameEvent(event: GameEvent): void;
  onFlightAccepted(): void;
  onSimBriefFiled(): void;
  /** Answers the id of the airline's reply, or null when none was delivered. */
  onAirlineApplication(airlineId: number, outcome: 'offer' | 'rejected'): string | null;
  onCheckrideAccepted(meta: CheckrideBriefingMeta): void;
  onAircraftBought(owned: OwnedAircraft): void;
  onAircraftSold(sale: AircraftSale): void;
  deliverCrewMail<Id extends keyof CrewLetters>(templateId: Id, meta: CrewLetters[Id]): void;
  withinCrewMailCooldown(templateId: keyof CrewLetters, cooldownMs: number): boolean;
}

export interface SimLink {
  getState(): SimState;
  getLatestSnapshot(): SimSnapshot | null;
}

export interface LegBuffer {
  /** Writes what was measured but is not yet stored onto the active flight. */
  flush(): void;
}

export interface FuelReadings {
  getLatestFuelKg(): number | null;
}

export interface WarningReadings {
  getTotals(): WarningTotals;
}

export interface FoqaReadings {
  getTotals(): FoqaTotals;
}

/** A service that holds state for the leg being flown. */
export interface RestartableLegState {
  resetForRestart(): void;
}
