/** `exact` when found through the ICAO designator, `suggested` when found through the name. */
export type MatchConfidence = 'exact' | 'suggested';

export interface AircraftScanMatch {
  code: string;
  confidence: MatchConfidence;
  /** The Community package, or for X-Plane the aircraft's folder. */
  packageName: string;
  title: string;
}

export interface UnmatchedAircraft {
  packageName: string;
  title: string;
  designator: string | null;
}

export interface AircraftScanResult {
  /** The root folders that were actually read. */
  scannedPaths: string[];
  /** One per type code, sorted by code. */
  matches: AircraftScanMatch[];
  /** Sorted by title. */
  unknown: UnmatchedAircraft[];
  liveriesSkipped: number;
  aiTrafficSkipped: number;
}

export type AircraftScanOutcome =
  | { status: 'ok'; result: AircraftScanResult }
  | { status: 'no-install' }
  | { status: 'remote-sim' }
  | { status: 'cancelled' };

/** Counted in packages (MSFS) or aircraft files (X-Plane). */
export interface ScanProgress {
  scanned: number;
  total: number;
}
