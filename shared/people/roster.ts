/** One crew member on one flight. */
export interface RosterCrewMember {
  /** The standing pool member, or null for someone generated for this flight only. */
  id: number | null;
  name: string;
  /** The role flown, which may differ from a pool member's rank. */
  role: string;
  age: number;
  yearsOfService: number;
  nationality: string;
  baseIcao: string;
  /** The native language comes first. */
  languages: string[];
  totalHoursH: number | null;
  /** Null for cabin crew. */
  hoursOnTypeH: number | null;
  certifications: string[];
  /** 0 to 9999; picks a portrait or an initials colour. */
  avatarSeed: number;
  /** A standing colleague's own portrait stem. */
  portrait?: string;
}

export interface RosterCrew {
  /** Never contains the player. */
  flightCrew: RosterCrewMember[];
  cabinCrew: RosterCrewMember[];
}

export type Cabin = 'business' | 'economy';
export type FfStatus = 'silver' | 'gold' | 'platinum' | 'diamond';

export interface PaxMember {
  name: string;
  cabin: Cabin;
  nationality: string;
  /** Null for a lone traveller. */
  groupId: number | null;
  ffStatus: FfStatus | null;
  meal: string | null;
}

export interface PaxFlags {
  vips: number;
  unaccompaniedMinors: number;
  wheelchairs: number;
  infants: number;
}

export interface PassengerLoad {
  total: number;
  capacity: number;
  loadFactor: number;
  flags: PaxFlags;
  /** Over the whole load, not only the manifest; "blue" counts those without a tier. */
  ffStatusBreakdown: Record<FfStatus | 'blue', number>;
  cabins: Record<Cabin, { seats: number; sold: number }>;
  /** The first fifty passengers, business first. */
  manifest: PaxMember[];
  /** Who flies, on a special job. */
  party: string | null;
}

/** The crew and passengers of a flight. */
export interface Roster {
  crew: RosterCrew;
  pax: PassengerLoad;
}
