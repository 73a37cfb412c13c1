/*
 * Fixes who plays each staff role: one gender, outfit and age for the role everywhere, and a look
 * that changes with the region. A row is read by position, and so is its list of looks, where the
 * entry's place stands for the region. The second entry of `crew-scheduler`, for example, gives
 * the second region a `deep` look, while the man stays 34 and in a knit. `unknown-sender` has null
 * in place of a row, and the portrait test expects no picture for it.
 */
import type { StaffRole } from '#shared/inbox/staffRoles.ts';
import type { Gender } from '#shared/people/names.ts';
import type { LookName } from './looks.ts';
import type { Outfit } from './traits.ts';

/**
 * The labels only document the tuple, so the order of the values is what counts. `looks` has no
 * fixed length in the type: a change to the regions needs the same change in every row, at the
 * same position, and the compiler will not ask for it. Age is a single number, where a `Sitter`
 * takes a youngest and an oldest.
 */
type StaffRow = readonly [gender: Gender, outfit: Outfit, age: number, looks: readonly LookName[]];

/** Genders and looks suit the names that sign the mail. The looks are in the order of `STAFF_REGIONS`. */
export const STAFF_SITTERS: Readonly<Record<StaffRole, StaffRow | null>> = {
  'airline-recruiter': ['f', 'blazer', 35, ['fair', 'fair', 'olive', 'golden', 'deep', 'fair']],
  'crew-scheduler': ['m', 'knit', 34, ['fair', 'deep', 'olive', 'brown', 'deep', 'brown']],
  'chief-pilot': ['m', 'captain', 57, ['fair', 'deep', 'olive', 'golden', 'deep', 'fair']],
  'flight-dispatcher': ['f', 'knit', 34, ['fair', 'olive', 'brown', 'golden', 'deep', 'fair']],
  'hr-manager': ['f', 'blazer', 44, ['fair', 'deep', 'olive', 'brown', 'deep', 'brown']],
  'safety-manager': ['m', 'suit', 49, ['fair', 'fair', 'olive', 'golden', 'deep', 'fair']],
  'training-captain': ['f', 'captain', 48, ['fair', 'fair', 'olive', 'brown', 'deep', 'fair']],
  'performance-analyst': ['m', 'knit', 30, ['olive', 'fair', 'fair', 'golden', 'olive', 'fair']],
  'fleet-manager': ['m', 'blazer', 46, ['fair', 'fair', 'brown', 'brown', 'deep', 'fair']],
  'finance-manager': ['f', 'suit', 45, ['fair', 'golden', 'olive', 'golden', 'deep', 'fair']],
  'charter-broker': ['m', 'blazer', 39, ['fair', 'fair', 'brown', 'olive', 'deep', 'fair']],
  'aircraft-sales': ['m', 'suit', 44, ['olive', 'fair', 'olive', 'golden', 'fair', 'fair']],
  regulator: ['f', 'suit', 54, ['fair', 'fair', 'brown', 'brown', 'deep', 'fair']],
  'technical-operations': ['m', 'hiVis', 43, ['fair', 'olive', 'brown', 'golden', 'deep', 'brown']],
  'airport-operations': ['f', 'hiVis', 40, ['fair', 'deep', 'olive', 'brown', 'olive', 'fair']],
  'police-liaison': ['m', 'suit', 48, ['fair', 'fair', 'olive', 'golden', 'deep', 'fair']],
  'passenger-relations': ['f', 'blazer', 31, ['olive', 'deep', 'olive', 'brown', 'deep', 'brown']],
  'fellow-pilot': ['m', 'firstOfficer', 32, ['fair', 'golden', 'olive', 'brown', 'deep', 'fair']],
  'career-advisor': ['f', 'knit', 53, ['fair', 'fair', 'olive', 'golden', 'deep', 'fair']],
  'aviation-editor': ['m', 'knit', 53, ['fair', 'fair', 'olive', 'golden', 'deep', 'fair']],
  'unknown-sender': null,
  'maintenance-controller': ['m', 'hiVis', 50, ['olive', 'fair', 'brown', 'brown', 'deep', 'fair']],
  'aeromedical-examiner': ['f', 'doctor', 48, ['fair', 'fair', 'olive', 'brown', 'deep', 'fair']],
  'ground-operations': ['m', 'hiVis', 36, ['fair', 'deep', 'brown', 'brown', 'deep', 'brown']],
  'vip-client': ['f', 'blazer', 47, ['fair', 'fair', 'olive', 'golden', 'deep', 'fair']],
  'airline-communications': ['f', 'blazer', 35, ['fair', 'deep', 'olive', 'golden', 'deep', 'fair']],
};
