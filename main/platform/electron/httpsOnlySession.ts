import { type Session, session } from 'electron';

/**
 * A session that sends nothing in the clear. Electron's `fetch` follows redirects without saying that it did or where
 * to, so a step down from HTTPS cannot be seen in its answer and is stopped here.
 */
export function httpsOnlySession(): Session {
  const guarded = session.fromPartition('https-only');
  guarded.webRequest.onBeforeRequest(({ url }, proceed) => proceed({ cancel: !url.startsWith('https:') }));
  return guarded;
}
