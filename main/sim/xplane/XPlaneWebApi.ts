/*
 * Finds X-Plane's web API over HTTP, looks datarefs up there, and then receives their values over
 * a WebSocket. The calls depend on one another: `probe` settles the API version that goes into the
 * lookup and socket addresses, and `resolve` records the value types by which later updates are
 * decoded. Updates come in keyed by id, lose what cannot be decoded, and reach the caller as a map
 * by the same ids. Translating ids back to names is left to the caller, who has them from
 * `resolve`.
 */
import type { WebSocket } from 'ws';
import { z } from 'zod';
import { readBody } from '#main/platform/http.ts';
import { type DatarefValue, decodeValue } from './datarefValues.ts';
import { XPlaneApiError } from './XPlaneApiError.ts';
import { REQUEST_TIMEOUT_MS, XPlaneSocket } from './XPlaneSocket.ts';

const DEFAULT_XPLANE_PORT = 8086;
/** X-Plane serves its web API to its own machine only. */
const HOST = '127.0.0.1';
/** In order of preference. */
const API_VERSIONS = ['v3', 'v2', 'v1'];
/**
 * A larger batch saves requests while all names are known, but costs more when one is not: a full
 * batch with one unknown name takes 21 requests, the refused one and then one per name.
 */
const RESOLVE_BATCH = 20;
/** Many times the longest lookup. */
const MAX_ANSWER_BYTES = 1024 * 1024;

/**
 * Each level may be absent, so an answer without versions still parses and ends in the "too old"
 * error of `probe` instead of a parsing failure.
 */
const capabilitiesAnswer = z.object({
  api: z.object({ versions: z.array(z.string()).nullish() }).nullish(),
  'x-plane': z.object({ version: z.string().nullish() }).nullish(),
});

const lookupAnswer = z.object({
  data: z.array(z.object({ id: z.number(), name: z.string(), value_type: z.string() })).nullish(),
});

export interface XPlaneApiOptions {
  port?: number;
  createSocket: (address: string) => WebSocket;
  fetch?: (address: string) => Promise<Response>;
}

export interface XPlaneProbeResult {
  api: string;
  xplaneVersion: string | null;
}

export interface ResolvedDataref {
  /** Changes every time X-Plane starts. */
  id: number;
  name: string;
  valueType: string;
}

interface XPlaneApiHandlers {
  onValues(values: ReadonlyMap<number, DatarefValue>): void;
  onClose(reason: string): void;
}

/** A client of X-Plane 12's local web API. It serves one connection: probe, resolve, connect, subscribe, close. */
export class XPlaneWebApi {
  readonly #port: number;
  readonly #createSocket: XPlaneApiOptions['createSocket'];
  readonly #fetchImpl: typeof nativeFetch;
  /**
   * Stays at this value when X-Plane has no capabilities endpoint, since `probe` then returns
   * without setting it.
   */
  #api = 'v1';
  #socket: XPlaneSocket | null = null;
  /**
   * Filled by `resolve` and read for each update. An id that was never resolved has no type here,
   * so its bytes would not be turned into text.
   */
  readonly #valueTypes = new Map<number, string>();

  constructor({ port = DEFAULT_XPLANE_PORT, createSocket, fetch = nativeFetch }: XPlaneApiOptions) {
    this.#port = port;
    this.#createSocket = createSocket;
    this.#fetchImpl = fetch;
  }

  async probe(): Promise<XPlaneProbeResult> {
    const response = await this.#get('/capabilities');
    if (!response.ok) {
      // The first releases with a web API have no capabilities endpoint.
      if (!(await this.#get('/v1/datarefs/count')).ok) throw XPlaneApiError.tooOld();
      return { api: this.#api, xplaneVersion: null };
    }
    const capabilities = await readAnswer(response, capabilitiesAnswer);
    // The search runs through our own order, not X-Plane's: an answer of v1 and v2 gives v2, and
    // versions unknown to the list are passed over.
    const api = API_VERSIONS.find((version) => capabilities.api?.versions?.includes(version));
    if (!api) throw XPlaneApiError.tooOld();
    this.#api = api;
    return { api, xplaneVersion: capabilities['x-plane']?.version ?? null };
  }

  /** Looks datarefs up by name; those that X-Plane lacks are left out. */
  async resolve(names: readonly string[]): Promise<Map<string, ResolvedDataref>> {
    const found = new Map<string, ResolvedDataref>();
    // 45 names go out as batches of 20, 20 and 5, one after another; an empty list sends nothing.
    for (let start = 0; start < names.length; start += RESOLVE_BATCH) {
      for (const dataref of await this.#lookUp(names.slice(start, start + RESOLVE_BATCH))) {
        found.set(dataref.name, dataref);
        this.#valueTypes.set(dataref.id, dataref.valueType);
      }
    }
    return found;
  }

  connect({ onValues, onClose }: XPlaneApiHandlers): Promise<void> {
    // The socket is stored before the handshake ends, so that `close` can reach it while the
    // connection is still being made.
    this.#socket = new XPlaneSocket(this.#createSocket(`ws://${HOST}:${this.#port}/api/${this.#api}`), {
      onClose,
      onUpdate: (data) => {
        const values = this.#decodeUpdate(data);
        if (values.size > 0) onValues(values);
      },
    });
    return this.#socket.open();
  }

  /** Adds to the earlier subscriptions; completes on X-Plane's acknowledgement. */
  async subscribe(ids: readonly number[]): Promise<void> {
    // Comes before the check of the link, so having nothing to subscribe to is no error even
    // without a connection.
    if (ids.length === 0) return;
    // `isLive` holds from the socket's creation until its teardown, not from the handshake, so
    // `connect` must have completed before this is called.
    if (!this.#socket?.isLive) throw new Error('X-Plane is not connected.');
    await this.#socket.request('dataref_subscribe_values', { datarefs: ids.map((id) => ({ id })) });
  }

  /** Ends the link without telling the handlers. */
  close(): void {
    this.#socket?.close();
  }

  async #lookUp(names: readonly string[]): Promise<ResolvedDataref[]> {
    const filters = names.map((name) => `filter%5Bname%5D=${encodeURIComponent(name)}`).join('&');
    const response = await this.#get(`/${this.#api}/datarefs?${filters}&fields=id,name,value_type`);
    // One unknown name fails its whole batch.
    if (response.status === 404) return names.length > 1 ? this.#lookUpSingly(names) : [];
    if (!response.ok) throw new XPlaneApiError('protocol', `X-Plane refused the lookup (${response.status}).`);
    const { data } = await readAnswer(response, lookupAnswer);
    return (data ?? []).map(({ id, name, value_type }) => ({ id, name, valueType: value_type }));
  }

  /**
   * Each name goes back through `#lookUp` alone, where a 404 yields an empty list instead of
   * another split, so the recursion ends there.
   */
  async #lookUpSingly(names: readonly string[]): Promise<ResolvedDataref[]> {
    const found: ResolvedDataref[] = [];
    for (const name of names) found.push(...(await this.#lookUp([name])));
    return found;
  }

  async #get(path: string): Promise<Response> {
    const response = await this.#fetchImpl(`http://${HOST}:${this.#port}/api${path}`);
    // Handled here for every path, so that the 404 and `ok` checks of the callers never see a
    // refusal of access.
    if (response.status === 403) throw XPlaneApiError.forbidden();
    return response;
  }

  #decodeUpdate(data: Record<string, unknown>): Map<number, DatarefValue> {
    const values = new Map<number, DatarefValue>();
    for (const [key, raw] of Object.entries(data)) {
      // JSON keys are strings, while `#valueTypes` is keyed by number; without the conversion no
      // type would be found.
      const id = Number(key);
      const value = decodeValue(raw, this.#valueTypes.get(id));
      if (value !== null) values.set(id, value);
    }
    return values;
  }
}

/**
 * Broken JSON throws the parser's own error; JSON of the wrong shape throws one that carries zod's
 * findings as its cause.
 */
async function readAnswer<Answer>(response: Response, schema: z.ZodType<Answer>): Promise<Answer> {
  const body = await readBody(response, 'X-Plane', MAX_ANSWER_BYTES);
  const answer = schema.safeParse(JSON.parse(body.toString()));
  if (!answer.success) throw new Error('the answer was not understood.', { cause: answer.error });
  return answer.data;
}

async function nativeFetch(address: string): Promise<Response> {
  try {
    // A redirect therefore comes back as a response that is not `ok`, and the callers treat it
    // like any other refusal.
    return await fetch(address, {
      headers: { Accept: 'application/json' },
      // X-Plane sends nobody on, so whatever does is another program.
      redirect: 'manual',
      signal: AbortSignal.timeout(REQUEST_TIMEOUT_MS),
    });
  } catch (error) {
    // `fetch` says only "fetch failed"; the system's own account is in the cause.
    throw error instanceof TypeError && error.cause instanceof Error ? error.cause : error;
  }
}
