import type { NonEmpty } from '#shared/random/Rng.ts';

/** A piece whose condition failed is left out, together with its separator. */
type Piece = string | false | null | undefined;

const joined = (pieces: Piece[], separator: string) => pieces.filter(Boolean).join(separator);

export const paragraphs = (...pieces: Piece[]) => joined(pieces, '\n\n');
export const lines = (...pieces: Piece[]) => joined(pieces, '\n');
export const sentences = (...pieces: Piece[]) => joined(pieces, ' ');

/** "Widerøe (WIF)", or the name alone when there is nothing to add. */
export function withAside(name: string, aside: string | null | undefined): string {
  return aside ? `${name} (${aside})` : name;
}

export function sentenceCase(text: string): string {
  return text.charAt(0).toUpperCase() + text.slice(1);
}

/** The wording that a rule drew; the first when it drew none, or one that no longer exists. */
export function drawn<T>(pool: NonEmpty<T>, index = 0): T {
  return pool[index] ?? pool[0];
}
