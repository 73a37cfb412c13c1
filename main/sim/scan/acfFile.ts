import { createReadStream } from 'node:fs';
import type { AircraftIdentity } from './aircraftIdentity.ts';

const IDENTITY_KEYS = ['ICAO', 'descrip', 'manufacturer', 'name'];
const IDENTITY_LINE = new RegExp(`^P acf/_(${IDENTITY_KEYS.join('|')}) (.*)$`, 'gm');
/** No identity line is longer, and a damaged file may hold no line break at all. */
const MAX_LINE_LENGTH = 4096;

/** `null` when the file is not an X-Plane aircraft file. */
export async function readAcfIdentity(path: string): Promise<AircraftIdentity | null> {
  const properties = await readIdentityProperties(path);
  if (!properties) return null;
  const usable = (key: string) => properties.get(key) || null;
  return {
    designator: readDesignator(usable('ICAO')),
    manufacturer: usable('manufacturer'),
    model: usable('name'),
    title: usable('descrip') ?? usable('name'),
    isLivery: false,
    isAiOnly: false,
  };
}

/** The properties are sorted by name, which puts these megabytes in and far apart. Any of them may be absent. */
async function readIdentityProperties(path: string): Promise<Map<string, string> | null> {
  let properties: Map<string, string> | null = null;
  for await (const lines of wholeLines(path)) {
    if (!properties && !looksLikeAcf(lines)) return null;
    properties ??= new Map();
    for (const [, key = '', value = ''] of lines.matchAll(IDENTITY_LINE)) {
      if (!properties.has(key)) properties.set(key, value.trim());
    }
    if (properties.size === IDENTITY_KEYS.length) break;
  }
  return properties;
}

/** The file's text in pieces that end with a line, each small enough not to hold up a frame. */
async function* wholeLines(path: string): AsyncGenerator<string> {
  let unfinished = '';
  for await (const chunk of createReadStream(path, 'utf8')) {
    const text = `${unfinished}${chunk}`;
    const end = text.lastIndexOf('\n') + 1;
    unfinished = text.slice(end, end + MAX_LINE_LENGTH);
    yield text.slice(0, end);
  }
  yield unfinished;
}

function looksLikeAcf(head: string): boolean {
  const [byteOrder, version = '', kind] = head
    .split('\n', 4)
    .map((line) => line.trim())
    .filter(Boolean);
  return (byteOrder === 'I' || byteOrder === 'A') && /^\d+\s+version$/i.test(version) && kind === 'ACF';
}

function readDesignator(value: string | null): string | null {
  return value && /^[a-z0-9]{2,7}$/i.test(value) ? value.toUpperCase() : null;
}
