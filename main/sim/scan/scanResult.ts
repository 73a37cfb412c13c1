/*
 * Turns the finds of either scanner into the final result. Each find is counted as a livery or AI
 * traffic, or else compared with the catalogue and listed as a match or as unknown. Both lists are
 * then freed of duplicates and sorted, while the counters stay as they are.
 */
import type { AircraftScanMatch, AircraftScanResult, UnmatchedAircraft } from '#shared/sim/aircraftScan.ts';
import { type AircraftIdentity, type Catalogue, displayTitle, matchToCatalogue } from './aircraftIdentity.ts';

export interface FoundAircraft {
  packageName: string;
  identity: AircraftIdentity;
}

/** Sets liveries and AI traffic aside and matches the rest to the type table. */
export function buildScanResult(
  scannedPaths: string[],
  found: FoundAircraft[],
  catalogue: Catalogue,
): AircraftScanResult {
  const result: AircraftScanResult = {
    scannedPaths,
    matches: [],
    unknown: [],
    liveriesSkipped: 0,
    aiTrafficSkipped: 0,
  };
  for (const { packageName, identity } of found) {
    // An identity that is both a livery and AI-only counts once, as a livery.
    if (identity.isLivery) result.liveriesSkipped++;
    else if (identity.isAiOnly) result.aiTrafficSkipped++;
    else {
      const title = displayTitle(identity, packageName);
      const match = matchToCatalogue(identity, catalogue);
      if (match) result.matches.push({ ...match, packageName, title });
      else result.unknown.push({ packageName, title, designator: identity.designator });
    }
  }
  return dedupeScanResult(result);
}

function dedupeScanResult(result: AircraftScanResult): AircraftScanResult {
  const matches = new Map<string, AircraftScanMatch>();
  for (const match of result.matches) {
    const kept = matches.get(match.code);
    // The first match for a code stays unless it was only suggested and an exact one follows.
    // Suggested, exact, exact thus keeps the second.
    if (!kept || (kept.confidence === 'suggested' && match.confidence === 'exact')) matches.set(match.code, match);
  }
  const unknown = new Map<string, UnmatchedAircraft>();
  for (const aircraft of result.unknown) {
    // JSON keeps the two parts apart: 'a b' with 'c' and 'a' with 'b c' would be the same key if
    // merely joined by a space.
    const key = JSON.stringify([aircraft.packageName, aircraft.title]);
    if (!unknown.has(key)) unknown.set(key, aircraft);
  }
  return {
    ...result,
    matches: [...matches.values()].sort((a, b) => a.code.localeCompare(b.code)),
    unknown: [...unknown.values()].sort((a, b) => a.title.localeCompare(b.title)),
  };
}
