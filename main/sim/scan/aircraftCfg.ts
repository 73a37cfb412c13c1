/*
 * Parses the text into sections of keys and values, then picks the identity from them, preferring
 * `[GENERAL]` for maker and model and `[FLTSIM.0]` for the title. Section names are kept in upper
 * case and keys in lower case, so lookups must use those forms.
 */
import type { AircraftIdentity } from './aircraftIdentity.ts';

type Section = Map<string, string>;

/** Reads the identity out of the text of an MSFS `aircraft.cfg`. */
export function readAircraftIdentity(text: string): AircraftIdentity {
  const sections = parseCfg(text);
  const general = sections.get('GENERAL');
  const firstVariation = sections.get('FLTSIM.0');
  const variations = [...sections].filter(([name]) => name.startsWith('FLTSIM.')).map(([, section]) => section);
  const baseContainer = (section: string) => sections.get(section)?.get('base_container');
  return {
    designator: usable(general, 'icao_type_designator')?.toUpperCase() ?? null,
    manufacturer: usable(general, 'icao_manufacturer') ?? usable(firstVariation, 'ui_manufacturer'),
    model: usable(general, 'icao_model') ?? usable(firstVariation, 'ui_type'),
    title: usable(firstVariation, 'title') ?? usable(general, 'atc_model'),
    isLivery: Boolean(baseContainer('VARIATION') ?? baseContainer('LIVERY') ?? baseContainer('FLTSIM.0')),
    isAiOnly: variations.length > 0 && variations.every(isTrafficOnly),
  };
}

/** An aircraft that the player may select can serve as traffic too. */
function isTrafficOnly(variation: Section): boolean {
  const selectable = variation.get('isuserselectable');
  // An explicit `isuserselectable` decides alone; `isairtraffic` counts only without it.
  return selectable === '0' || (selectable !== '1' && variation.get('isairtraffic') === '1');
}

/** A value beginning "TT:" is a key into the simulator's translations and names nothing by itself. */
function usable(section: Section | undefined, key: string): string | null {
  const value = section?.get(key);
  return value && !value.startsWith('TT:') ? value : null;
}

function parseCfg(text: string): Map<string, Section> {
  const sections = new Map<string, Section>();
  let open: Section | null = null;
  for (const line of text.split('\n').map((untrimmed) => untrimmed.trim())) {
    if (line.startsWith(';') || line.startsWith('//')) continue;
    const name = /^\[([^\]]+)\]/.exec(line)?.[1]?.trim().toUpperCase();
    if (name === undefined) {
      // Entries before the first header belong to no section and are dropped.
      if (open) addEntry(open, line);
    } else {
      // A repeated header continues the earlier section.
      open = sections.get(name) ?? new Map<string, string>();
      sections.set(name, open);
    }
  }
  return sections;
}

function addEntry(section: Section, line: string): void {
  const equals = line.indexOf('=');
  if (equals === -1) return;
  const key = line.slice(0, equals).trim().toLowerCase();
  // The first of several equal keys wins.
  if (key && !section.has(key)) section.set(key, stripQuotes(line.slice(equals + 1)));
}

function stripQuotes(raw: string): string {
  const value = raw.trim();
  // A comment mark needs white space before it, so "a//b" stays whole. The comment goes before the
  // quotes do, as they are matched at both ends: `"c172" ; the type` gives c172.
  const comment = value.search(/\s(;|\/\/)/);
  const bare = comment === -1 ? value : value.slice(0, comment).trimEnd();
  return bare.replace(/^"(.*)"$/, '$1').trim();
}
