export type CareerPath = 'zero' | 'airline';

/** The single pilot of a career. */
export interface Pilot {
  id: number;
  name: string;
  level: number;
  xp: number;
  /** The level the airline contract pays at; it moves only on signing and on an accepted renegotiation. */
  payLevel: number;
  /** May be negative. */
  money: number;
  /** 0 to 100. */
  reputation: number;
  avatarId: string | null;
  /** The pilot's own photograph as an image source, shown instead of the avatar. */
  portrait: string | null;
  callsign: string | null;
  careerPath: CareerPath;
  nationality: string | null;
  homeBaseIcao: string | null;
  currentLocationIcao: string | null;
  currentAirlineId: number | null;
  airlineJoinedAt: number | null;
  airlineFlightHours: number;
  /** The current employer has paid for the initial type rating. */
  airlineTrainingGranted: boolean;
  airlineBaseIcao: string | null;
  totalPaxCarried: number;
  /** Experience from before the logbook; career totals add it to the logbook's sums. */
  priorBlockMinutes: number;
  priorFlights: number;
  /** Aircraft type codes, in the order they were earned. */
  licenses: string[];
  createdAt: number;
}

export interface ProfileUpdate {
  name: string;
  avatarId: string | null;
  nationality: string | null;
  homeBaseIcao: string;
  /** Drop the pilot's own photograph so that the avatar shows. */
  clearPortrait?: boolean;
}

/** Who the player said they are in the setup wizard, handed on to a library career. */
export interface PilotIdentity {
  name: string;
  avatarId: string | null;
  callsign: string | null;
  nationality: string | null;
}

export interface ReputationChangedEvent {
  /** The change left after clamping to 0..100. */
  delta: number;
  reputationAfter: number;
}
