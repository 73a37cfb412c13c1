/*
 * Joins the parts of a crash into one text and replaces home folders with a tilde.
 */
import type { CrashReportInput } from '#shared/feedback/feedback.ts';

const FOLDER_NAME = String.raw`[^/\\\s"')\]]+`;
const ANY_HOME = new RegExp(String.raw`(?:[A-Za-z]:)?[/\\]Users[/\\]${FOLDER_NAME}|[/\\]home[/\\]${FOLDER_NAME}`, 'g');
const MAC_TEMPORARY = /[/\\]var[/\\]folders[/\\][^\s"')\]]*/g;

/** The text of a crash report, without the paths that would name the player. */
export function buildCrashReport({ message, stack, componentStack }: CrashReportInput, homeDir: string): string {
  // A missing component stack stays falsy here, so the filter drops it together with its heading.
  const pieces = [message, stack, componentStack && `\nComponent stack:${componentStack}`];
  return redactHomePaths(pieces.filter(Boolean).join('\n'), homeDir).trim();
}

function redactHomePaths(text: string, homeDir: string): string {
  let scrubbed = text;
  // A stack may spell the folder with either slash; the Set drops repeated spellings.
  for (const form of new Set([homeDir, homeDir.replaceAll('\\', '/'), homeDir.replaceAll('/', '\\')])) {
    // The lookahead demands a whole folder name, so D:\Ann Lee does not match inside D:\Ann Leeds.
    if (form) scrubbed = scrubbed.replace(new RegExp(String.raw`${RegExp.escape(form)}(?=[/\\\s"')\]]|$)`, 'g'), '~');
  }
  // The known folder has to go first: the general pattern stops at a space and would leave the
  // rest of a name like Ann Lee behind.
  return scrubbed.replace(ANY_HOME, '~').replace(MAC_TEMPORARY, '~/tmp');
}
