import { assertHttps, isHttpsUrl } from './http.ts';

const REDIRECTS = [301, 302, 303, 307, 308];
const MAX_REDIRECTS = 10;

/**
 * Sends a request as `fetch` does, but looks at each redirect before it is followed: none leads out of HTTPS. The
 * headers go along to wherever it leads, so a request with a key in them must ask for `redirect: 'error'`.
 */
export async function followRedirects(send: typeof fetch, address: string, init: RequestInit): Promise<Response> {
  let current = address;
  for (let followed = 0; followed <= MAX_REDIRECTS; followed++) {
    const response = await send(current, { ...init, redirect: 'manual' });
    const location = REDIRECTS.includes(response.status) ? response.headers.get('location') : null;
    if (location === null) return response;
    await response.body?.cancel();
    if (init.redirect === 'error') throw new Error('Refusing to be redirected');
    const next = new URL(location, current).href;
    current = isHttpsUrl(current) ? assertHttps(next, 'Redirect') : next;
  }
  throw new Error('Too many redirects');
}
