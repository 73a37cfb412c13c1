import { isCareerArchive } from '#shared/careers/careerArchive.ts';
import type { CareerSummary } from '#shared/careers/careerSlots.ts';

export interface SlotNotice {
  text: string;
  /** An archive that can be shown in its folder. */
  path: string | null;
}

/** A career of which nothing was left leaves no copy, and one without a readable pilot a bare database file. */
export function deletedNotice(safetyCopy: string | null): SlotNotice {
  if (safetyCopy === null) return { text: 'Deleted.', path: null };
  return { text: `Deleted. A copy was kept at ${safetyCopy}`, path: isCareerArchive(safetyCopy) ? safetyCopy : null };
}

/** Only a career whose pilot can be read is sure to leave a file that Import takes. */
export function safetyCopyPromise({ pilot, unreadable }: CareerSummary): string {
  if (pilot) return 'A copy is written to the career’s backup folder first, and can be brought back with Import.';
  if (unreadable === null)
    return 'A copy of its file is written to the career’s backup folder first, but Import reads no career without a pilot.';
  return 'What is left of it is copied to the career’s backup folder first, but Import reads no damaged file. Try to open the career before you delete it.';
}

export function confirmsName(typed: string, name: string): boolean {
  return typed.trim().toLowerCase() === name.trim().toLowerCase();
}

export function firstCharacter(name: string): string {
  return [...name][0] ?? '';
}

export function unfinishedWording({ unreadable, active }: CareerSummary): { heading: string; text: string } {
  if (unreadable !== null) {
    return {
      heading: 'This career could not be read',
      text: `${unreadable} Opening it restores the newest backup if there is one. Deleting it keeps a copy of the file and frees the slot.`,
    };
  }
  if (active) {
    return {
      heading: 'Being set up',
      text: 'The career you have open. Its pilot is still being set up; go back to the setup to finish it.',
    };
  }
  return {
    heading: 'Setup not finished',
    text: 'A career was started in this slot and never got a pilot. Open it to finish the setup.',
  };
}
