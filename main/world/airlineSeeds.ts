/*
 * Turns the regional airline files into seeds, once, and keeps the result together with whether
 * every file could be read. Each file is parsed, its entries without an ICAO code are dropped,
 * repeated codes are skipped with a warning, and the rest are normalised one by one. An unreadable
 * file costs only its own airlines, but one that parses to something other than a list, or an
 * airline without a name, fails the whole load.
 */
import { aircraftSeeds } from '#shared/aircraft/aircraftSeeds.ts';
import { type AircraftSeed, type AircraftTier, indexByCode } from '#shared/aircraft/aircraftType.ts';
import { TIER_DISPLAY_ORDER, tierForAircraft } from '#shared/aircraft/tiers.ts';
import { type Airline, VALID_ALLIANCES, VALID_TYPES } from '#shared/airlines/airline.ts';
import { deriveMinPilotLevel } from '#shared/airlines/minPilotLevel.ts';
import { errorMessage } from '#shared/errorMessage.ts';
import { type JsonObject, num, objectsOf, objectsOfFile, requiredText, str } from './readings.ts';
import { loadedOnce, readResourceJson } from './resourceFiles.ts';

export interface AirlineSeed extends Omit<Airline, 'id' | 'hubIcaos' | 'destinationIcaos' | 'fleet'> {
  hubIatas: string[];
  destinationIatas: string[];
  fleet: { code: string; count: number }[];
}

type AircraftByCode = ReadonlyMap<string, AircraftSeed>;

/**
 * The order matters: when two files hold the same airline, the earlier file wins.
 */
const SOURCE_FILES = [
  'airlines_africa.json',
  'airlines_asia_pacific.json',
  'airlines_europe.json',
  'airlines_latin_america.json',
  'airlines_middle_east.json',
  'airlines_north_america.json',
];

/** Takes the fleet as the file gives it: a line counts whatever its `count`. */
function fleetTierExtremes(
  fleet: unknown,
  aircraftByCode: AircraftByCode,
): { lowestTier: AircraftTier | null; highestTier: AircraftTier | null } {
  // A code that no aircraft seed has adds nothing, so a fleet of unknown types ends with both
  // tiers null.
  const types = objectsOf(fleet).flatMap((line) => aircraftByCode.get(String(line.code)) ?? []);
  // Filtering the ordered list, not the fleet, puts the tiers in order whatever the order of the
  // fleet lines. The extremes are then its two ends, which relies on the list running from lowest
  // to highest.
  const tiers = TIER_DISPLAY_ORDER.filter((tier) => types.some((type) => tierForAircraft(type) === tier));
  return { lowestTier: tiers.at(0) ?? null, highestTier: tiers.at(-1) ?? null };
}

function textsOf(value: unknown): string[] {
  return Array.isArray(value) ? value.filter((element) => typeof element === 'string') : [];
}

function fleetLines(fleet: unknown): AirlineSeed['fleet'] {
  // A missing or unreadable count means one aircraft, while a count of 0 drops the line: '3' gives
  // 3, no count gives 1.
  return objectsOf(fleet)
    .filter((line) => line.code)
    .map((line) => ({ code: String(line.code), count: num(line.count) ?? 1 }))
    .filter((line) => line.count > 0);
}

function toAirlineSeed(source: JsonObject, aircraftByCode: AircraftByCode): AirlineSeed {
  const icao = String(source.icao);
  // The match is exact, so 'Regional' with a capital falls back to full_service.
  const airlineType = VALID_TYPES.find((type) => type === source.airlineType) ?? 'full_service';
  const size = num(source.size) ?? 0;
  // A given level wins even when it is 0, because ?? passes over null only. The fleet's tiers are
  // worked out just when no level can be read.
  return {
    icao,
    iata: str(source.iata),
    name: requiredText(source.name, `The name of airline ${icao}`),
    callsign: str(source.callsign),
    country: String(source.country ?? ''),
    airlineType,
    size,
    foundingYear: num(source.founding),
    alliance: VALID_ALLIANCES.find((alliance) => alliance === source.alliance) ?? null,
    brandColor: str(source.color),
    minPilotLevel:
      num(source.level) ??
      deriveMinPilotLevel({ airlineType, size, ...fleetTierExtremes(source.fleet, aircraftByCode) }),
    hubIatas: textsOf(source.hub),
    destinationIatas: textsOf(source.destinations),
    fleet: fleetLines(source.fleet),
  };
}

function readSourceFiles(): { file: string; content: unknown }[] {
  return SOURCE_FILES.flatMap((file) => {
    // Only reading and parsing are guarded here; the check for a list comes later and does throw.
    try {
      return [{ file, content: readResourceJson(file) }];
    } catch (error) {
      console.warn(`[seed:airlines] skipping ${file}: ${errorMessage(error)}`);
      return [];
    }
  });
}

const airlineFiles = loadedOnce(() => {
  const aircraftByCode = indexByCode(aircraftSeeds);
  const files = readSourceFiles();
  const fileByIcao = new Map<unknown, string>();
  const seeds: AirlineSeed[] = [];
  for (const { file, content } of files) {
    for (const source of objectsOfFile(content, file).filter((airline) => airline.icao)) {
      const first = fileByIcao.get(source.icao);
      if (first) {
        console.warn(
          `[seed:airlines] duplicate ICAO ${source.icao} (${source.name}) in ${file}; kept first from ${first}`,
        );
        continue;
      }
      fileByIcao.set(source.icao, file);
      seeds.push(toAirlineSeed(source, aircraftByCode));
    }
  }
  // A skipped file is absent from files, so the lengths differ. Dropped duplicates do not count
  // against completeness.
  return { seeds, complete: files.length === SOURCE_FILES.length };
});

export function loadAirlineSeeds(): readonly AirlineSeed[] {
  return airlineFiles().seeds;
}

/** False when a regional file was skipped, so that `loadAirlineSeeds` holds only part of the world. */
export function airlineSeedsAreComplete(): boolean {
  return airlineFiles().complete;
}
