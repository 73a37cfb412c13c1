import type { PushMember, RequestMember } from './declare.ts';
import { debugPushes } from './families/debug.ts';
import { throwUnwrapped } from './requestFailure.ts';
import { FAMILIES } from './table.ts';

/** How a shell carries the page's requests and pushes. */
export interface Transport {
  request(channel: string, args: unknown[]): Promise<unknown>;
  subscribe(channel: string, listener: (...payload: unknown[]) => void): () => void;
}

export interface HostFacts {
  /** The operating system as Node names it: "win32", "darwin" or "linux". */
  platform: string;
  /** Whether the page's title bar stands in for the window's frame. A browser draws a frame of its own. */
  windowControls: boolean;
}

type Family = Record<string, RequestMember | PushMember>;

type BoundFamily<F> = {
  [Name in keyof F]: F[Name] extends RequestMember<string, infer Args, infer Result>
    ? (...args: Args) => Promise<Result>
    : F[Name] extends PushMember<string, infer Payload>
      ? (callback: (...payload: Payload) => void) => () => void
      : never;
};

type BoundFamilies = { [Name in keyof typeof FAMILIES]: BoundFamily<(typeof FAMILIES)[Name]> };

type DebugApi = Omit<BoundFamilies['debug'], 'checkride'> & { checkride: (passed: boolean) => Promise<void> };

export type Api = HostFacts &
  Omit<BoundFamilies, 'debug'> & { debug: DebugApi } & BoundFamily<typeof debugPushes> & { skipFirstRun: false };

/** Turns a family of the table into functions over a transport. */
export function bindFamily<F extends Family>(family: F, transport: Transport): BoundFamily<F> {
  const members = Object.entries(family).map(([name, { kind, channel }]) => [
    name,
    kind === 'request'
      ? (...args: unknown[]) => transport.request(channel, args).catch(throwUnwrapped)
      : (callback: (...payload: unknown[]) => void) => transport.subscribe(channel, callback),
  ]);
  return Object.fromEntries(members);
}

export function createApi(transport: Transport, facts: HostFacts): Api {
  const families = Object.entries<Family>(FAMILIES).map(([name, family]) => [name, bindFamily(family, transport)]);
  const bound = Object.fromEntries(families) as BoundFamilies;
  return {
    ...facts,
    ...bound,
    debug: { ...bound.debug, checkride: (passed) => bound.debug.checkride({ passed }) },
    ...bindFamily(debugPushes, transport),
    skipFirstRun: false,
  };
}
