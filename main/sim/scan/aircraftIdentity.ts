import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import { codeForDesignator } from '#shared/aircraft/designators.ts';
import type { MatchConfidence } from '#shared/sim/aircraftScan.ts';

/** A shorter name would be found inside too many others. */
const MIN_NEEDLE_LENGTH = 4;

/** What one aircraft configuration says about itself. */
export interface AircraftIdentity {
  /** ICAO type designator, upper case. */
  designator: string | null;
  manufacturer: string | null;
  model: string | null;
  title: string | null;
  isLivery: boolean;
  isAiOnly: boolean;
}

export type Catalogue = readonly Pick<AircraftType, 'code' | 'manufacturer' | 'name'>[];

interface CatalogueMatch {
  code: string;
  confidence: MatchConfidence;
}

/** By designator when there is such a type, else by maker and model when they fit exactly one. */
export function matchToCatalogue(identity: AircraftIdentity, catalogue: Catalogue): CatalogueMatch | null {
  // Some add-ons give the maker's own number as the designator, and the real one as the model.
  const exact = typeDesignated(identity.designator, catalogue) ?? typeDesignated(identity.model, catalogue);
  if (exact) return { code: exact.code, confidence: 'exact' };

  const needle = normalise(joinPresent(identity.manufacturer, identity.model));
  if (needle.length < MIN_NEEDLE_LENGTH) return null;
  const [hit, another] = catalogue.filter((type) => isNamedIn(joinPresent(type.manufacturer, type.name), needle));
  return hit && !another ? { code: hit.code, confidence: 'suggested' } : null;
}

function typeDesignated(designator: string | null, catalogue: Catalogue): Catalogue[number] | undefined {
  const designated = designator && codeForDesignator(designator);
  return catalogue.find(({ code }) => code.toUpperCase() === designated);
}

/** Finds the name however it is punctuated, but not as the beginning of a longer word or number. */
function isNamedIn(text: string, needle: string): boolean {
  let read = '';
  for (const wordOrNumber of text.toLowerCase().match(/[a-z]+|\d+/g) ?? []) {
    read += wordOrNumber;
    if (read.endsWith(needle)) return true;
  }
  return false;
}

export function displayTitle(identity: AircraftIdentity, packageName: string): string {
  return joinPresent(identity.manufacturer, identity.model ?? identity.designator) || (identity.title ?? packageName);
}

function joinPresent(...parts: (string | null)[]): string {
  return parts.filter(Boolean).join(' ');
}

function normalise(name: string): string {
  return name.toLowerCase().replace(/[^a-z0-9]/g, '');
}
