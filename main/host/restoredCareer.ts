import { desktop } from '#main/platform/shell.ts';
import { type CareerBackup, listBackups } from '#main/store/backups.ts';
import { appendToFatalLog } from './fatal.ts';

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

/** Names the newest backup of the career that failed to open. */
export function backupHint(): string | null {
  try {
    const [newest] = listBackups();
    if (!newest) return null;
    return `Your last career backup is from ${localTime(newest)}:\n${newest.path}\n\nDon't delete it. Support can restore from it.`;
  } catch (error) {
    console.warn('[db] the backups could not be listed:', error);
    return null;
  }
}
