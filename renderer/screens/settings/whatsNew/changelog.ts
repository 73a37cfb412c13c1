import { compareVersions } from '#shared/updates/version.ts';

export interface Release {
  version: string;
  date: string | null;
  notes: string[];
}

const HEADING = /^##\s+v?(\d+\.\d+\.\d+(?:-[\w.]+)?)\s*(?:[·|-]\s*(.*))?$/;
const NOTE_MARK = /^[-*]\s+/;

/** Each release heading with the list under it. An indented line continues the note before it. */
export function parseChangelog(source: string): Release[] {
  const releases: Release[] = [];
  let notes: string[] | null = null;
  for (const raw of source.split(/\r?\n/)) {
    const line = raw.trim();
    const [, version, date] = HEADING.exec(line) ?? [];
    if (version) {
      notes = [];
      releases.push({ version, date: date || null, notes });
    } else if (/^##\s/.test(line)) notes = null;
    else if (NOTE_MARK.test(line)) notes?.push(line.replace(NOTE_MARK, ''));
    else if (line && /^\s/.test(raw) && notes?.length) notes.push(`${notes.pop()} ${line}`);
  }
  return releases;
}

/** Newest first, without the releases that this copy does not have yet. */
export function releasesUpTo(releases: readonly Release[], installedVersion: string): Release[] {
  return releases
    .filter(({ version }) => compareVersions(version, installedVersion) <= 0)
    .sort((a, b) => compareVersions(b.version, a.version));
}
