import { indexByCode } from './indexByCode.ts';

/** A special job is pictured twice: what the client sent before the flight, and what came back after it. */
export type SpecialImageKind = 'request' | 'thanks';

const byName = indexByCode(
  import.meta.glob<string>('../../../src/assets/specials/*/*.{jpg,svg}', { eager: true, import: 'default' }),
);

export function findSpecialImage(routeId: string, kind: SpecialImageKind): string | null {
  return byName.get(`${routeId}-${kind}`.toUpperCase()) ?? null;
}
