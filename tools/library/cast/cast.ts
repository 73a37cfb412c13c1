/*
 * Joins the four lists of cast members into one and marks each member with the category of its
 * list. `buildLibrary` sorts its catalogue by this order, so moving an entry here moves it there.
 */
import type { LibraryCategory } from '#shared/careers/careerLibrary.ts';
import { AIRLINE } from './airline.ts';
import { BUSH } from './bush.ts';
import { BUSINESS } from './business.ts';
import type { CastMember } from './castMember.ts';
import { FAMOUS } from './famous.ts';

export type ShippedCareer = CastMember & { category: LibraryCategory };

function listedUnder(category: LibraryCategory, members: readonly CastMember[]): ShippedCareer[] {
  // Copies each member, leaving the source lists without a category.
  return members.map((member) => ({ ...member, category }));
}

/** The shipped careers, in the library's order. Every pilot is invented. */
export const CAST: readonly ShippedCareer[] = [
  ...listedUnder('famous', FAMOUS),
  ...listedUnder('airline', AIRLINE),
  ...listedUnder('business', BUSINESS),
  ...listedUnder('bush', BUSH),
];
