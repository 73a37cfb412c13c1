/*
 * Lists the sitters behind the avatar ids, each as a short row of gender, look, age and hair, with
 * further traits only where they matter. The ids are two-digit strings, so "1" does not find "01",
 * and an id entered twice would keep only its later row. Each man's row settles his facial hair,
 * and each row with the fair look names a hair colour. Ages are more than a label: they bring
 * creases, and grey in a man's hair, when the portrait is drawn.
 */
import type { Gender } from '#shared/people/names.ts';
import type { HairStyleName } from './hairStyles.ts';
import type { LookName } from './looks.ts';
import type { Traits } from './traits.ts';

/**
 * The first four places are told apart by position, so their order matters. The last holds traits
 * settled by hand, and there null is a choice: facialHair null means a shaven face, while leaving
 * the field out leaves it unsettled. Row "24", for instance, is a man of 52 with a moustache and
 * no hair colour of his own choosing; whatever colour he gets, hairColourOf moves it 0.16 of the
 * way to silver.
 */
type AvatarRow = readonly [gender: Gender, look: LookName, age: number, hair: HairStyleName, chosen?: Partial<Traits>];

/** Cast by hand, so that most players find someone like themselves. Careers store the ids: "23" stays unused. */
export const AVATAR_SITTERS: ReadonlyMap<string, AvatarRow> = new Map<string, AvatarRow>([
  ['01', ['m', 'fair', 32, 'sidePart', { hairColour: 'brown', facialHair: null }]],
  ['02', ['f', 'olive', 30, 'chignon']],
  ['03', ['m', 'deep', 35, 'fade', { facialHair: 'trimmed' }]],
  ['04', ['f', 'fair', 29, 'ponytail', { hairColour: 'blond', backdrop: 'lagoon' }]],
  ['05', ['m', 'golden', 28, 'fringe', { facialHair: null }]],
  ['06', ['m', 'fair', 58, 'combedBack', { hairColour: 'silver', facialHair: null, cap: true }]],
  ['07', ['f', 'deep', 32, 'braids']],
  ['08', ['m', 'brown', 38, 'quiff', { facialHair: 'full' }]],
  ['09', ['f', 'golden', 34, 'bob']],
  ['10', ['m', 'fair', 27, 'crop', { hairColour: 'copper', facialHair: 'stubble' }]],
  ['11', ['m', 'olive', 45, 'waves', { facialHair: 'stubble' }]],
  ['12', ['f', 'fair', 54, 'pixie', { hairColour: 'silver' }]],
  ['13', ['m', 'deep', 55, 'shaved', { hairColour: 'silver', facialHair: 'goatee' }]],
  ['14', ['f', 'brown', 31, 'long']],
  ['15', ['m', 'fair', 48, 'balding', { hairColour: 'brown', facialHair: 'trimmed', glasses: 'square' }]],
  ['16', ['m', 'golden', 47, 'sidePart', { facialHair: null, glasses: 'browline' }]],
  ['17', ['f', 'fair', 33, 'tresses', { hairColour: 'auburn' }]],
  ['18', ['m', 'olive', 29, 'quiff', { facialHair: null }]],
  ['19', ['f', 'olive', 35, 'headscarf']],
  ['20', ['m', 'fair', 25, 'quiff', { hairColour: 'blond', backdrop: 'lagoon', facialHair: null }]],
  ['21', ['m', 'deep', 26, 'coils', { facialHair: null }]],
  ['22', ['f', 'deep', 43, 'afro']],
  ['24', ['m', 'brown', 52, 'sidePart', { facialHair: 'moustache' }]],
  ['25', ['m', 'fair', 40, 'buzz', { hairColour: 'espresso', facialHair: 'stubble' }]],
  ['26', ['f', 'golden', 27, 'bun']],
  ['27', ['m', 'fair', 63, 'receding', { hairColour: 'silver', facialHair: 'full', glasses: 'round' }]],
  ['28', ['f', 'fair', 42, 'chignon', { hairColour: 'hazel', cap: true }]],
  ['29', ['m', 'olive', 37, 'shaved', { facialHair: 'full' }]],
  ['30', ['m', 'golden', 34, 'crop', { facialHair: null }]],
  ['31', ['f', 'brown', 38, 'curls']],
  ['32', ['m', 'fair', 36, 'waves', { hairColour: 'sandy', backdrop: 'sky', facialHair: 'trimmed' }]],
  ['33', ['m', 'deep', 46, 'buzz', { facialHair: 'moustache', cap: true }]],
  ['34', ['f', 'fair', 26, 'bangs', { hairColour: 'brown', glasses: 'round' }]],
  ['35', ['m', 'brown', 26, 'crop', { facialHair: null }]],
  ['36', ['m', 'fair', 54, 'sidePart', { hairColour: 'steel', facialHair: 'moustache' }]],
  ['37', ['f', 'deep', 27, 'puff']],
  ['38', ['m', 'olive', 56, 'combedBack', { hairColour: 'steel', facialHair: 'trimmed' }]],
  ['39', ['m', 'fair', 30, 'fringe', { hairColour: 'espresso', facialHair: null, glasses: 'square' }]],
  ['40', ['f', 'olive', 51, 'bob', { hairColour: 'steel', glasses: 'browline' }]],
  ['41', ['m', 'golden', 59, 'combedBack', { hairColour: 'steel', facialHair: null }]],
  ['42', ['m', 'fair', 42, 'combedBack', { hairColour: 'auburn', facialHair: 'full' }]],
  ['43', ['f', 'fair', 37, 'long', { hairColour: 'sandy', backdrop: 'sky' }]],
  ['44', ['m', 'olive', 33, 'sidePart', { facialHair: 'stubble', cap: true }]],
]);
