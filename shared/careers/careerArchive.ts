export const CAREER_ARCHIVE_EXTENSION = 'vlcareer';

/** A safety copy may also be a bare database file, which no import reads. */
export function isCareerArchive(path: string): boolean {
  return path.endsWith(`.${CAREER_ARCHIVE_EXTENSION}`);
}

/** What an archive holds, shown before it is imported. */
export interface CareerArchivePreview {
  path: string;
  exportedAt: number;
  appVersion: string;
  pilotName: string;
  callsign: string | null;
  level: number;
  money: number;
  homeBaseIcao: string | null;
  flights: number;
  /** To one decimal. */
  hours: number;
  airlineName: string | null;
}

export interface CareerExportResult {
  path: string;
  bytes: number;
}

const MAX_SLUG_LENGTH = 40;

/** The file name a save dialog suggests for a career's archive. */
export function careerArchiveFilename(pilotName: string, at: number): string {
  const slug = pilotName
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '')
    .slice(0, MAX_SLUG_LENGTH);
  const date = new Date(at).toISOString().slice(0, 10);
  return `velantra-${slug || 'career'}-${date}.${CAREER_ARCHIVE_EXTENSION}`;
}
