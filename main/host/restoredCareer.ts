/*
 * Tells the user what became of a career file or a settings file that could not be read. Each
 * announcement first writes a line to the fatal log and then shows a message box that nobody waits
 * for, so start-up goes on behind it. The damage warning and the hint for a failed start share one
 * lookup of the newest backup, in which a failure counts as having none.
 */
import { desktop } from '#main/platform/shell.ts';
import { type CareerBackup, listBackups } from '#main/store/backups.ts';
import type { DamageFinding } from '#main/store/DamageWatch.ts';
import type { PassedOver } from '#main/store/initDatabase.ts';
import { isRecoverableCareerError } from '#main/store/recovery.ts';
import { errorMessage } from '#shared/errorMessage.ts';
import { appendToFatalLog } from './fatal.ts';

/**
 * Uses the locale and time zone of the machine: text for people to read, not to parse or sort by.
 */
const localTime = ({ createdAt }: CareerBackup) => new Date(createdAt).toLocaleString();

export function announceRestoredCareer(backup: CareerBackup): void {
  appendToFatalLog(`Career file was unreadable or missing; restored from ${backup.path}`);
  void desktop().showMessageBox({
    type: 'warning',
    title: 'Career restored from a backup',
    message: 'Your career file could not be read, so we restored an earlier copy.',
    detail: `The copy is from ${localTime(backup)}. Anything you flew after that is not in it.\n\nIf the file was still there, it was kept next to it in case support needs it.`,
    buttons: ['Continue'],
  });
}

export function announceDamagedCareer(finding: DamageFinding): void {
  appendToFatalLog(`Career file is damaged (${finding})`);
  // A backup is looked up only for the finding 'new'. For another finding, or when no backup is
  // listed, this is null and the box takes its second text, which promises no restore.
  const backup = finding === 'new' ? newestBackup() : null;
  void desktop().showMessageBox({
    type: 'warning',
    title: 'Career file damaged',
    message: 'Part of your career file cannot be read.',
    detail: backup
      ? `Restart Velantra before you fly on. The next time this career opens, its backup from ${localTime(backup)} is restored, and anything you flew after that is not in it.\n\nThe damaged file will be kept in case support needs it.`
      : 'There is no backup to restore, so the career stays as it is. Some screens may fail, and it cannot be backed up.\n\nIf you have exported it before, import that file on the Careers page.',
    buttons: ['Continue'],
  });
}

/**
 * `begunAnew` picks the wording twice: true speaks of room for a new career and points to
 * importing an export, false says that another career was opened and that this one is still on the
 * Careers page.
 */
export function announcePassedOverCareer({ career: { slot, dbFile }, error, begunAnew }: PassedOver): void {
  // The box shows a fixed sentence for a recoverable error and the error's own message otherwise.
  // The log line below holds the error's message in both cases.
  const reason = isRecoverableCareerError(error) ? 'No backup of it could be restored.' : errorMessage(error);
  appendToFatalLog(`Career file ${dbFile} could not be opened: ${errorMessage(error)}`);
  void desktop().showMessageBox({
    type: 'warning',
    title: 'Career could not be opened',
    message: `The career in slot ${slot} could not be read, so we ${begunAnew ? 'made room for a new one' : 'opened another one'}.`,
    detail: `${reason}\n\nNothing of it has been deleted. ${begunAnew ? 'If you have exported it before, choose Switch career and import that file.' : 'It is still on the Careers page.'}`,
    buttons: ['Continue'],
  });
}

export function announceLostSettings(): void {
  appendToFatalLog('The installation database was unreadable and has been set aside');
  void desktop().showMessageBox({
    type: 'warning',
    title: 'Settings started afresh',
    message: 'The file with your settings and hangar could not be read, so they are back at their defaults.',
    detail: 'Your careers are kept apart from it. Check your simulator under Settings before you fly.',
    buttons: ['Continue'],
  });
}

/**
 * Must not throw: `backupHint()` is evaluated as an argument of the `fatal` call in startHost, so
 * an exception here would keep the original database error from being reported.
 */
function newestBackup(): CareerBackup | null {
  try {
    // Relies on `listBackups` putting the newest first. An empty list gives undefined, which
    // becomes null.
    return listBackups()[0] ?? null;
  } catch (error) {
    console.warn('[db] the backups could not be listed:', error);
    return null;
  }
}

/** Names the newest backup of the career that failed to open. */
export function backupHint(): string | null {
  const newest = newestBackup();
  if (!newest) return null;
  return `Your last career backup is from ${localTime(newest)}:\n${newest.path}\n\nDon't delete it. Support can restore from it.`;
}
