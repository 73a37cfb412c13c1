import type { CreatePilotInput } from '#shared/pilot/createPilotInput.ts';
import type { PilotIdentity } from '#shared/pilot/pilot.ts';
import type { SimulatorId } from '#shared/sim/simulator.ts';

export const CAREER_SLOTS = [1, 2, 3] as const;
export const MAX_CAREERS = CAREER_SLOTS.length;

export type CareerSlot = (typeof CAREER_SLOTS)[number];

export function isCareerSlot(value: unknown): value is CareerSlot {
  return CAREER_SLOTS.some((slot) => slot === value);
}

/** Why another career cannot be opened during a leg. The careers screen knows the refusal by this text. */
export const IN_AIR_REFUSAL = 'You are in the air. Finish or cancel the flight before changing career.';

/** A career's pilot at a glance; flights and minutes include experience from before the logbook. */
export interface PilotSummary {
  portrait: string | null;
  name: string;
  callsign: string | null;
  avatarId: string | null;
  nationality: string | null;
  level: number;
  money: number;
  reputation: number;
  homeBaseIcao: string | null;
  locationIcao: string | null;
  airlineName: string | null;
  airlineIcao: string | null;
  flights: number;
  blockMinutes: number;
  lastFlownAt: number | null;
}

/** One slot as the careers screen shows it. */
export interface CareerSummary {
  id: string;
  slot: CareerSlot;
  active: boolean;
  /** The simulator the career was last flown on. */
  simulator: SimulatorId;
  createdAt: number;
  lastOpenedAt: number;
  /** Null when the career has no pilot yet, or cannot be read. */
  pilot: PilotSummary | null;
  /** Why the career file could not be read. */
  unreadable: string | null;
}

export interface CareersOverview {
  careers: CareerSummary[];
  freeSlots: CareerSlot[];
  /** Some career of this installation has had a pilot. */
  installationSetUp: boolean;
  /** Damage has been seen in the open career, so that not even a leg in the air keeps the player in it. */
  openIsDamaged: boolean;
}

export interface CareerCreateRequest {
  slot: CareerSlot;
  pilot: CreatePilotInput;
  /** Guided-tour steps to record as seen. */
  tutorialSeen: string[];
}

export interface LibraryStartRequest {
  careerId: string;
  /** "open" starts into the open career, which must have no pilot. */
  slot: CareerSlot | 'open';
  tutorialSeen: string[];
  identity?: PilotIdentity;
}

export interface CareerOpenResult {
  /** The time of the backup the career had to be restored from. */
  restoredFromBackupAt: number | null;
}
