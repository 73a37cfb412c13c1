/*
 * Declares the requests for career slots, for the ready-made careers of the library and for a
 * backup of the current career. The objects hold channel names and types but no behaviour:
 * bindFamily turns each key into a function that sends its channel.
 */
import { request } from '#api/declare.ts';
import type { CareerArchivePreview } from '#shared/careers/careerArchive.ts';
import type { LibraryCatalog } from '#shared/careers/careerLibrary.ts';
import type { CareerCreateRequest, CareersOverview, LibraryStartRequest } from '#shared/careers/careerSlots.ts';

/**
 * Keys and channels differ in places: switchTo sends careers:switch and remove sends
 * careers:delete. Renaming a key touches its callers, renaming a channel touches the handler. The
 * result of exportCareer or inspectImport can be null, so test it before reading a field.
 */
export const careers = {
  overview: request('careers:overview').as<() => CareersOverview>(),
  switchTo: request('careers:switch').as<(careerId: string) => { restoredFromBackupAt: number | null }>(),
  create: request('careers:create').as<(career: CareerCreateRequest) => { restoredFromBackupAt: number | null }>(),
  remove: request('careers:delete').as<(careerId: string) => { safetyCopy: string | null }>(),
  exportCareer: request('careers:export').as<(careerId: string) => { path: string; bytes: number } | null>(),
  inspectImport: request('careers:inspect-import').as<() => CareerArchivePreview | null>(),
  importInto: request('careers:import').as<(slot: number) => CareerArchivePreview>(),
  reveal: request('careers:reveal').as<(path: string) => void>(),
};

export const careerLibrary = {
  catalog: request('career-library:catalog').as<() => LibraryCatalog>(),
  start: request('career-library:start').as<(start: LibraryStartRequest) => { restoredFromBackupAt: number | null }>(),
};

export const careerArchive = {
  write: request('career:back-up').as<() => { path: string; bytes: number } | null>(),
};
