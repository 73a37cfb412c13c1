/*
 * Rebuilds the career register from the database files in the user-data folder when the register
 * has no rows. The first career's file comes before the others, which follow by age, and the slots
 * are filled in that order.
 */
import { randomUUID } from 'node:crypto';
import { existsSync, readdirSync, statSync } from 'node:fs';
import { basename, join } from 'node:path';
import { CAREER_SLOTS, MAX_CAREERS } from '#shared/careers/careerSlots.ts';
import type { SimulatorId } from '#shared/sim/simulator.ts';
import type { CareerRegistry } from './CareerRegistry.ts';
import { CAREERS_DIR, type CareerPaths, careerPathsFor, LEGACY_PATHS } from './careerPaths.ts';

/**
 * The id is read back from the file name, so only names in UUID form count. The ending also leaves
 * out SQLite's side files such as `.db-wal`.
 */
const CAREER_FILE = /^[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}\.db$/;

type FoundCareer = CareerPaths & { id: string };

function legacyCareer(root: string): FoundCareer[] {
  return existsSync(join(root, LEGACY_PATHS.dbFile)) ? [{ id: randomUUID(), ...LEGACY_PATHS }] : [];
}

function slotCareersOldestFirst(root: string): FoundCareer[] {
  const folder = join(root, CAREERS_DIR);
  if (!existsSync(folder)) return [];
  return readdirSync(folder)
    .filter((name) => CAREER_FILE.test(name))
    .map((name) => ({ id: basename(name, '.db'), createdAt: statSync(join(folder, name)).birthtimeMs }))
    .sort((a, b) => a.createdAt - b.createdAt)
    .map(({ id }) => ({ id, ...careerPathsFor(id) }));
}

/** Fills an empty register from the career files found under `root`. */
export function recoverRegister(registry: CareerRegistry, root: string, simulator: SimulatorId = 'msfs'): void {
  if (registry.list().length > 0) return;
  const found = [...legacyCareer(root), ...slotCareersOldestFirst(root)];
  const [first] = found;
  if (!first) return;

  // With slots 1 to 3 and four files found, the first three are registered and the last, the
  // youngest, stays on disk unregistered.
  for (const slot of CAREER_SLOTS) {
    const career = found[slot - 1];
    if (career) registry.register({ ...career, slot, simulator });
  }
  registry.setActive(first.id);
  if (found.length > MAX_CAREERS) console.warn(`[careers] ${found.length} career files found, only ${MAX_CAREERS} fit`);
}
