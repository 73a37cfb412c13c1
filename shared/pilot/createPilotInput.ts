import type { CareerPath } from './pilot.ts';

/** The shortest name, once trimmed, that the wizard and the career library accept. */
export const MIN_PILOT_NAME_LENGTH = 2;

/** What the setup wizard hands over. */
export interface CreatePilotInput {
  name: string;
  avatarId: string | null;
  callsign: string | null;
  nationality: string | null;
  homeBaseIcao: string;
  careerPath: CareerPath;
  /** The starting type rating: required on the airline path, ignored from zero. */
  airlineLicense: string | null;
  /** The types installed in the player's simulator. */
  hangarCodes: string[];
  /** The player's choice of one type for each tier below the starting one; may be partial. */
  ladderLicenses: string[];
}
