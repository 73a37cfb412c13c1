import { existsSync, readFileSync } from 'node:fs';
import { z } from 'zod';
import type { CatalogEntry } from '#shared/careers/careerLibrary.ts';

/** Beside the career files, wherever a library lies: shipped, cached or on the server. */
export const CATALOG_FILE = 'index.json';
export const PORTRAITS_FOLDER = 'portraits';

const WORDS = '[a-z0-9]+(?:-[a-z0-9]+)*';

/** Only names that match these are ever joined to a folder or to the server's address. */
export const FILE_NAME = new RegExp(`^${WORDS}\\.vlcareer$`);
export const PORTRAIT_NAME = new RegExp(`^${WORDS}\\.(?:jpg|svg)$`);

const text = z.string().catch('');
const figure = z.number().catch(0);

// What drives a start must be right; what is only shown falls back to blank.
const catalogEntry: z.ZodType<CatalogEntry> = z.object({
  id: z.string(),
  generatedAt: z.int().nonnegative(),
  schemaVersion: z.number(),
  file: text,
  sha256: z.string().optional().catch(undefined),
  title: text,
  tagline: text,
  story: text,
  category: text,
  portrait: z.string().optional().catch(undefined),
  bio: text,
  homeBaseIcao: text,
  pilot: z.object({ name: text, avatarId: z.string().nullable().catch(null) }).catch({ name: '', avatarId: null }),
  rank: text,
  level: figure,
  money: figure,
  flights: figure,
  hours: figure,
  employer: z.object({ name: text, icao: text }).nullable().catch(null),
  aircraft: z.array(z.string()).catch([]),
  next: z
    .object({ flightNumber: text, from: text, to: text, aircraft: text })
    .catch({ flightNumber: '', from: '', to: '', aircraft: '' }),
});

const catalog = z.object({ careers: z.array(z.unknown()) });

/** The usable entries of a catalogue, or none when it is no catalogue. */
export function parseCatalog(json: unknown): CatalogEntry[] | null {
  return catalog.safeParse(json).data?.careers.flatMap((entry) => catalogEntry.safeParse(entry).data ?? []) ?? null;
}

export function readCatalogFile(path: string): CatalogEntry[] | null {
  if (!existsSync(path)) return null;
  try {
    return parseCatalog(JSON.parse(readFileSync(path, 'utf8')));
  } catch (error) {
    console.warn(`[career-library] unreadable catalogue ${path}:`, error);
    return null;
  }
}
