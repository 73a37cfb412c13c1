export const CAREER_DOSSIER_TEMPLATE_ID = 'mail-career-dossier';

/** The facts of the first letter in a career from the library. Places read "Amsterdam (EHAM)". */
export interface CareerDossier {
  bio: string;
  rank: string;
  level: number;
  employer: { name: string; base: string } | null;
  hours: number;
  flights: number;
  ratings: string[];
  /** One line for each owned aircraft. */
  fleet: string[];
  money: number;
  next: { flightNumber: string; from: string; to: string; aircraft: string; offBlocksAt: number };
}
