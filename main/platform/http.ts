import { desktop } from './shell.ts';

const DEFAULT_TIMEOUT_MS = 15_000;
const DEFAULT_MAX_BYTES = 8 * 1024 * 1024;

export class HttpTimeoutError extends Error {
  override name = 'TimeoutError';
}

export class HttpTooLargeError extends Error {
  override name = 'TooLargeError';
}

export interface HttpOptions extends Pick<RequestInit, 'method' | 'headers' | 'body' | 'cache'> {
  /** For the whole exchange, body included. */
  timeoutMs?: number;
  maxBytes?: number;
}

export interface HttpAnswer {
  ok: boolean;
  status: number;
  statusText: string;
  body: Buffer;
  text(): string;
  /** Throws when the body is not JSON. */
  json(): unknown;
}

/** The one way out to the web. An error status is an answer; no network, a time-out or too large a body is thrown. */
export async function fetchBounded(address: string, options: HttpOptions = {}): Promise<HttpAnswer> {
  const { timeoutMs = DEFAULT_TIMEOUT_MS, maxBytes = DEFAULT_MAX_BYTES, ...init } = options;
  const abort = new AbortController();
  const expiry = Promise.withResolvers<never>();
  const timer = setTimeout(() => expiry.reject(new HttpTimeoutError(`${redact(address)} timed out`)), timeoutMs);
  try {
    return await Promise.race([exchange(address, { ...init, signal: abort.signal }, maxBytes), expiry.promise]);
  } finally {
    clearTimeout(timer);
    abort.abort();
  }
}

async function exchange(address: string, init: RequestInit, maxBytes: number): Promise<HttpAnswer> {
  // Elsewhere, what is posted would arrive without its body but with its key, and read as delivered.
  const redirect = init.method === 'POST' ? 'error' : 'follow';
  const response = await desktop().fetch(address, { ...init, redirect });
  const body = await readBody(response, address, maxBytes);
  const text = () => new TextDecoder().decode(body);
  const { ok, status, statusText } = response;
  return { ok, status, statusText, body, text, json: () => JSON.parse(text()) };
}

export async function readBody(response: Response, address: string, maxBytes: number): Promise<Buffer> {
  const chunks: Uint8Array[] = [];
  let size = 0;
  for await (const chunk of response.body ?? []) {
    size += chunk.byteLength;
    if (size > maxBytes) throw new HttpTooLargeError(`${redact(address)} sent more than ${maxBytes} bytes`);
    chunks.push(chunk);
  }
  return Buffer.concat(chunks);
}

export function isHttpsUrl(address: string): boolean {
  return URL.parse(address)?.protocol === 'https:';
}

export function httpsUrlOrNull(address: string | null | undefined): string | null {
  return address && isHttpsUrl(address) ? address : null;
}

export function assertHttps(address: string, context: string): string {
  if (!isHttpsUrl(address)) throw new Error(`${context}: refusing a non-HTTPS address (${redact(address)})`);
  return address;
}

/** The address without its query, so that no key or token reaches a log. */
function redact(address: string): string {
  return address.replace(/\?.*/s, '?…');
}
