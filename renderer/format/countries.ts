const REGIONAL_INDICATOR_A = 0x1f1e6;

const regionNames = new Map<string, Intl.DisplayNames>();

/** The country's name in the locale, or the upper-cased code when the platform has none. */
export function countryName(code: string | null | undefined, locale = 'en'): string {
  if (!code) return '';
  const upper = code.toUpperCase();
  try {
    const names = regionNames.get(locale) ?? new Intl.DisplayNames([locale], { type: 'region' });
    regionNames.set(locale, names);
    return names.of(upper) ?? upper;
  } catch {
    // Intl throws on a malformed locale or region code.
    return upper;
  }
}

export function flagEmoji(code: string | null | undefined): string {
  const upper = code?.toUpperCase() ?? '';
  if (!/^[A-Z]{2}$/.test(upper)) return '';
  const offsets = [...upper].map((letter) => letter.charCodeAt(0) - 'A'.charCodeAt(0));
  return String.fromCodePoint(...offsets.map((offset) => REGIONAL_INDICATOR_A + offset));
}
