export type CrewLeftReason = 'upgrade' | 'transfer' | 'retired';

/** One person of a standing crew pool. Leavers are kept, since logbook entries still name them. */
export interface CrewMember {
  id: number;
  /** Null for the charter pool of the base. */
  airlineId: number | null;
  baseIcao: string;
  seat: 'pilot' | 'cabin';
  rank: string;
  name: string;
  gender: 'm' | 'f';
  nationality: string | null;
  /** Portrait file stem, stored so that a face never changes once the player has met it. */
  portrait: string;
  age: number;
  yearsOfService: number;
  totalHoursH: number | null;
  languages: string[];
  certifications: string[];
  avatarSeed: number;
  legsWithPlayer: number;
  lastFlownAt: number | null;
  leftAt: number | null;
  leftReason: CrewLeftReason | null;
}

export type CrewMemberInsert = Omit<CrewMember, 'id' | 'legsWithPlayer' | 'lastFlownAt' | 'leftAt' | 'leftReason'>;
