import type { CareerSummary } from '#shared/careers/careerSlots.ts';
import { errorMessage } from '#shared/errorMessage.ts';
import { careerFilesFor, getDatabase } from '../careerFile.ts';
import { noteDamage } from '../damageNote.ts';
import type { CareerRecord } from '../installation/CareerRegistry.ts';
import { isCorruptionError } from '../sqlite/corruption.ts';
import { readPilotSummary, withCareerFile } from '../transfer/pilotSummary.ts';

export function whyUnreadable(error: unknown): string {
  return isCorruptionError(error) ? 'The career file is damaged.' : errorMessage(error);
}

/** Never fails: one bad career must not hide the others. */
export function summariseCareer(career: CareerRecord, active: boolean): CareerSummary {
  const { id, slot, simulator, createdAt, lastOpenedAt } = career;
  const registered = { id, slot, active, simulator, createdAt, lastOpenedAt };
  const { database } = careerFilesFor(career);
  try {
    const pilot = active ? readPilotSummary(getDatabase()) : withCareerFile(database, readPilotSummary);
    return { ...registered, pilot, unreadable: null };
  } catch (error) {
    console.error(`[careers] could not read career ${id}:`, error);
    // The card promises that opening the career restores it, wherever in the file the damage lies.
    if (isCorruptionError(error)) noteDamage(database);
    return { ...registered, pilot: null, unreadable: whyUnreadable(error) };
  }
}
