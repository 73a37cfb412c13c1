import { open } from 'node:fs/promises';
import type { AircraftIdentity } from './aircraftIdentity.ts';

const HEAD_CHUNK_BYTES = 16 * 1024;
const HEAD_MAX_BYTES = 64 * 1024;
const ACF_IDENTITY_KEYS = ['acf/_ICAO', 'acf/_name', 'acf/_descrip'];

/** Aircraft files run to megabytes, so reading stops at the chunk in which the identity is complete. */
export async function readAcfHead(path: string): Promise<string> {
  const file = await open(path);
  try {
    const head = Buffer.alloc(HEAD_MAX_BYTES);
    let length = 0;
    let lines = '';
    while (length < HEAD_MAX_BYTES && !hasAcfIdentity(lines)) {
      const { bytesRead } = await file.read(head, length, Math.min(HEAD_CHUNK_BYTES, HEAD_MAX_BYTES - length));
      if (bytesRead === 0) return head.toString('utf8', 0, length);
      length += bytesRead;
      lines = wholeLines(head.toString('utf8', 0, length));
    }
    return lines;
  } finally {
    await file.close();
  }
}

/** `null` when the text is not the head of an X-Plane aircraft file. */
export function readAcfIdentity(head: string): AircraftIdentity | null {
  if (!looksLikeAcf(head)) return null;
  const properties = parseAcfProperties(head);
  const usable = (key: string) => properties.get(key) || null;
  return {
    designator: readDesignator(usable('acf/_ICAO')),
    manufacturer: usable('acf/_manufacturer'),
    model: usable('acf/_name'),
    title: usable('acf/_descrip') ?? usable('acf/_name'),
    isLivery: false,
    isAiOnly: false,
  };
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

function hasAcfIdentity(text: string): boolean {
  const properties = parseAcfProperties(text);
  return ACF_IDENTITY_KEYS.every((key) => properties.has(key));
}

function wholeLines(text: string): string {
  return text.slice(0, text.lastIndexOf('\n') + 1);
}

function parseAcfProperties(text: string): Map<string, string> {
  const properties = new Map<string, string>();
  for (const [, key, value = ''] of text.matchAll(/^P (\S+)(.*)$/gm)) {
    if (key && !properties.has(key)) properties.set(key, value.trim());
  }
  return properties;
}
