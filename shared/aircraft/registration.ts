import { randomBetween } from '#shared/random/Rng.ts';
import { FALLBACK, REG_FORMATS, type RegFormat } from './tables/registrationFormats.ts';

const LETTERS_FULL = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ';
/** Beside digits, I and O would read as 1 and 0. */
const LETTERS_NO_IO = 'ABCDEFGHJKLMNPQRSTUVWXYZ';
const DIGITS = '0123456789';

const SUFFIX_CHARSETS = { letters: LETTERS_FULL, digits: DIGITS, mixed: LETTERS_NO_IO + DIGITS };

function regFormatForCountry(countryCode: string | null | undefined): RegFormat {
  return REG_FORMATS[countryCode?.toUpperCase() ?? ''] ?? FALLBACK;
}

/**
 * A tail number in a country's style. Registrations are derived again from their seed, so the draws are fixed:
 * one for the length, even where it cannot vary, then one for each character.
 */
export function generateRegistration(
  countryCode: string | null | undefined,
  random: () => number = Math.random,
): string {
  const { prefix, hyphen, suffix } = regFormatForCountry(countryCode);
  const charset = SUFFIX_CHARSETS[suffix.chars];
  const length = randomBetween(suffix.minLen, suffix.maxLen, random);
  const characters = Array.from({ length }, () => charset.charAt(randomBetween(0, charset.length - 1, random)));
  return `${prefix}${hyphen ? '-' : ''}${characters.join('')}`;
}

/** Checks a typed tail number for its general shape only, not against any country's format. */
export function validateRegistration(value: string): { valid: boolean; error: string | null } {
  const error = firstBrokenRule(value.trim().toUpperCase());
  return { valid: error === null, error };
}

function firstBrokenRule(tail: string): string | null {
  if (tail === '') return 'Tail number is required';
  if (tail.length < 3) return 'Too short, need at least 3 characters';
  if (tail.length > 9) return 'Too long, max 9 characters';
  if (/[^A-Z0-9-]/.test(tail)) return 'Only letters, digits, and a hyphen allowed';
  if (tail.startsWith('-') || tail.endsWith('-')) return 'Hyphen must sit between prefix and suffix';
  if (tail.indexOf('-') !== tail.lastIndexOf('-')) return 'Only one hyphen allowed';
  return null;
}
