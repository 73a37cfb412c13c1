/** In the order in which the library offers them as filters. */
export const LIBRARY_CATEGORY_LABELS = {
  famous: 'Famous faces',
  airline: 'Airline',
  business: 'Business jet',
  bush: 'Bush & island',
} as const;

export type LibraryCategory = keyof typeof LIBRARY_CATEGORY_LABELS;

/** A ready-made career as a catalogue lists it. */
export interface CatalogEntry {
  id: string;
  file: string;
  /** Needed for a download. */
  sha256?: string;
  schemaVersion: number;
  /** The moment that the archive's dates are relative to. */
  generatedAt: number;
  title: string;
  tagline: string;
  story: string;
  /** A `LibraryCategory`, or one that a newer server knows and this version does not. */
  category: string;
  portrait?: string;
  /** The opening paragraph of the dossier. */
  bio: string;
  homeBaseIcao: string;
  pilot: { name: string; avatarId: string | null };
  rank: string;
  level: number;
  money: number;
  flights: number;
  hours: number;
  /** None for a freelance career. */
  employer: { name: string; icao: string } | null;
  aircraft: string[];
  next: { flightNumber: string; from: string; to: string; aircraft: string };
}

export interface CareerLibraryEntry extends CatalogEntry {
  source: 'bundled' | 'download';
  /** Its archive is newer than this version can read. */
  needsUpdate: boolean;
  /** A data address. */
  portraitSrc: string | null;
}

export interface LibraryCatalog {
  careers: CareerLibraryEntry[];
  /** The server's catalogue was out of reach. */
  offline: boolean;
}
