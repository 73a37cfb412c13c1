import { indexByCode } from './indexByCode.ts';

const byKey = indexByCode(
  import.meta.glob<string>('../../../src/assets/people/*.{png,svg}', { eager: true, import: 'default' }),
);

/** The portrait of a named character, such as the tour's guide "kestrel". */
export function portraitFor(key: string): string | null {
  return byKey.get(key.toUpperCase()) ?? null;
}
