import fc from 'fast-check';
import type { NonEmpty, Rng } from '#shared/random/Rng.ts';

const AWKWARD_NUMBERS = [0, -1, 1, 0.5, -0.25, 91, 361, 1e9, 2 ** 31, 2 ** 53, 1e19, 1e308, -1e308, 5e-324] as const;

const AWKWARD_TEXTS = [
  '',
  ' ',
  'ZZZZ',
  '__proto__',
  'constructor',
  "'; DROP TABLE pilot; --",
  '../../etc/passwd',
  '\0',
  '\ud800',
  '-1',
  '1e999',
  '12.5',
  '{',
  'null',
  '[null]',
  '[[]]',
  '{}',
  'x'.repeat(100_000),
] as const;

/** Damages JSON values and bytes. Most damage is slight, since input that is nearly right gets furthest in. */
export class Mangler {
  readonly #rng: Rng;
  readonly #arbitrary: NonEmpty<unknown>;

  constructor(rng: Rng) {
    this.#rng = rng;
    this.#arbitrary = [null, ...fc.sample(fc.jsonValue({ maxDepth: 2 }), { seed: rng.int(1, 2 ** 30), numRuns: 500 })];
  }

  /** Something to stand where `original` stood, as often as not of the same type. */
  junk(original: unknown): unknown {
    const rng = this.#rng;
    if (rng.next() < 0.6 && typeof original === 'number') return rng.pick([original + 0.5, ...AWKWARD_NUMBERS]);
    if (rng.next() < 0.6 && typeof original === 'string') return rng.pick(AWKWARD_TEXTS);
    return rng.pick([
      null,
      true,
      [],
      {},
      rng.pick(AWKWARD_NUMBERS),
      rng.pick(AWKWARD_TEXTS),
      rng.pick(this.#arbitrary),
    ]);
  }

  /** A copy with one member, at any depth, replaced or left out. */
  value(original: unknown): unknown {
    const isContainer = typeof original === 'object' && original !== null;
    return isContainer && this.#rng.next() < 0.9 ? this.member(original) : this.junk(original);
  }

  /** As `value`, but a list stays a list and a record a record. */
  member(container: object): unknown[] | Record<string, unknown> {
    const entries: [string, unknown][] = Object.entries(container);
    const index = this.#rng.int(0, Math.max(0, entries.length - 1));
    const [key, member] = entries[index] ?? ['extra', null];
    const leftOut = entries.length > 0 && this.#rng.next() < 0.12;
    const changed = leftOut ? entries.toSpliced(index, 1) : entries.toSpliced(index, 1, [key, this.value(member)]);
    return Array.isArray(container) ? changed.map(([, value]) => value) : Object.fromEntries(changed);
  }

  /** A copy that is cut short, lengthened, or overwritten in one place; half the time near its start. */
  bytes(original: Buffer): Buffer {
    const rng = this.#rng;
    const at = rng.int(0, Math.min(original.length, rng.pick([160, Infinity])) - 1);
    const noise = Buffer.from(Array.from({ length: rng.int(1, 32) }, () => rng.int(0, 255)));
    const [head, tail] = [original.subarray(0, at), original.subarray(at + 1)];
    const flipped = Buffer.of((original[at] ?? 0) ^ (1 << rng.int(0, 7)));
    return Buffer.concat(
      rng.pick([[head], [original, noise], [head, flipped, tail], [head, flipped, noise, tail.subarray(noise.length)]]),
    );
  }

  /** JSON text with a mangled member or, now and then, mangled bytes. */
  json(original: object): Buffer {
    if (this.#rng.next() < 0.15) return this.bytes(Buffer.from(JSON.stringify(original)));
    return Buffer.from(JSON.stringify(this.value(original)));
  }
}
