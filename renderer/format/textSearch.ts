const BEYOND_ASCII = /[^ -~]/;

/** The letters that Unicode does not take apart into a plain one and a mark. */
const PLAIN_SPELLINGS: Readonly<Record<string, string>> = {
  ø: 'o',
  ł: 'l',
  đ: 'd',
  ð: 'd',
  ħ: 'h',
  ı: 'i',
  ß: 'ss',
  æ: 'ae',
  œ: 'oe',
  þ: 'th',
};

/** Small letters without accents, as both sides of a search are compared. */
export function fold(text: string): string {
  const small = text.toLowerCase();
  if (!BEYOND_ASCII.test(small)) return small;
  return small
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .replace(/[^ -~]/g, (letter) => PLAIN_SPELLINGS[letter] ?? letter);
}

/** What a search looks for: the typed text, trimmed and folded. */
export function searchKey(typed: string): string {
  return fold(typed.trim());
}

/** An empty key is found in any text. */
export function anyContains(texts: readonly (string | null | undefined)[], key: string): boolean {
  return texts.some((text) => typeof text === 'string' && fold(text).includes(key));
}
