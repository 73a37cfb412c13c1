/*
 * Pins down the career helpers behind the screens: the notice after a deletion, the match between
 * a wanted aircraft and the hangar, and the library filter. `hangar` and `entry` build the small
 * fixtures that the cases share.
 */
import { expect, it } from 'vitest';
import { filterCareers, NO_FILTER } from '#renderer/features/careerLibrary/filterCareers.ts';
import { type HangarLookup, hangarMatch } from '#renderer/features/careerLibrary/hangarMatch.ts';
import { deletedNotice } from '#renderer/features/careerSlots/slotWording.ts';
import { worldType } from '#shared/aircraft/testing/worldTypes.ts';
import type { CatalogEntry } from '#shared/careers/careerLibrary.ts';

/**
 * Only the given codes count as installed, while name and category can be looked up for other
 * types too.
 */
function hangar(...codes: string[]): HangarLookup {
  return {
    installed: new Set(codes),
    aircraftName: (code) => worldType(code).name,
    categoryOf: (code) => worldType(code).category,
  };
}

/**
 * The cast lets the fixture carry just some of the fields. Every entry shares the surname, the
 * route and a C172 as second aircraft, so only id, category and first aircraft tell them apart.
 */
function entry(id: string, category: string, aircraft: string): CatalogEntry {
  const next = { flightNumber: 'XYZ1', from: 'PAJN', to: 'PASI', aircraft };
  return {
    id,
    category,
    pilot: { name: `${id} Lind` },
    employer: null,
    aircraft: [aircraft, 'C172'],
    next,
  } as CatalogEntry;
}

it.each([
  [null, { text: 'Deleted.', path: null }],
  ['/kept/a.db', { text: 'Deleted. A copy was kept at /kept/a.db', path: null }],
  ['/kept/a.vlcareer', { text: 'Deleted. A copy was kept at /kept/a.vlcareer', path: '/kept/a.vlcareer' }],
])('offers to show a safety copy only when it is an archive: %s', (safetyCopy, notice) => {
  expect(deletedNotice(safetyCopy)).toEqual(notice);
});

it('lets a type of the same family and category stand in', () => {
  expect(hangarMatch('A320', hangar('A320', 'A321'))).toEqual({ kind: 'installed' });
  expect(hangarMatch('A320', hangar('B738', 'A321'))).toEqual({ kind: 'family', standIn: 'A321' });
  expect(hangarMatch('PC12', hangar('PC24'))).toEqual({ kind: 'missing' });
});

// A blank query keeps all; several words must all match, in any case and across different fields.
// "undefined" must find nothing, so absent values may not leak into the searched text. With A321
// and C172 installed only Ada is flyable: the A321 stands in for her A320, and the C172 that all
// three list does not help the others.
it.each([
  [{ query: '  ' }, ['Ada', 'Bo', 'Cy']],
  [{ query: 'PILATUS pajn lind' }, ['Bo']],
  [{ query: 'undefined' }, []],
  [{ category: 'bush' }, ['Bo']],
  [{ flyableOnly: true }, ['Ada']],
])('filters the library by %o', (filter, ids) => {
  const careers = [entry('Ada', 'airline', 'A320'), entry('Bo', 'bush', 'PC12'), entry('Cy', 'cargo', 'B738')];
  expect(filterCareers(careers, { ...NO_FILTER, ...filter }, hangar('A321', 'C172')).map(({ id }) => id)).toEqual(ids);
});
