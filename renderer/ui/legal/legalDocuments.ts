/*
 * Loads the two legal texts as raw strings and puts the publisher's name into them once, when the
 * module is evaluated.
 */
import { BUILD_SETTINGS } from '#shared/settings/buildSettings.ts';
import privacySource from './documents/privacy.md?raw';
import eulaSource from './documents/terms.md?raw';

const PUBLISHER = BUILD_SETTINGS.publisher || 'whoever built and supplied your copy';

/**
 * The replacement is a function because a string would have `$&` or `$$` in a name read as a
 * pattern.
 */
const namePublisher = (source: string) => source.replaceAll('{publisher}', () => PUBLISHER);

export const LEGAL_DOCUMENTS = {
  eula: { id: 'eula', title: 'Terms of Sale and Licence', source: namePublisher(eulaSource) },
  privacy: { id: 'privacy', title: 'Privacy Policy', source: namePublisher(privacySource) },
} as const;

export type LegalDocumentId = keyof typeof LEGAL_DOCUMENTS;

/** The text without its title and product line, which the viewer shows in its header. */
export function documentBody(source: string): string {
  // A text that does not open with exactly these lines comes back unchanged.
  return source.replace(/^# .*(\r?\n)+\*\*Velantra\*\*\r?\n/, '');
}
