// Loaded into the program's own process, ahead of its code, by `FakeInternet`.
import { readFileSync } from 'node:fs';
import type { Script } from './FakeInternet.ts';

/**
 * Kept before the replacement below, which would otherwise call itself.
 */
const realFetch = globalThis.fetch;

globalThis.fetch = async (input, init) => {
  const address = new URL(input instanceof Request ? input.url : input);
  if (address.hostname === '127.0.0.1' || address.hostname === 'localhost') return realFetch(input, init);
  const { answers }: Script = JSON.parse(readFileSync(process.env.FAKE_INTERNET_FILE ?? '', 'utf8'));
  // The first match wins, so a longer prefix has to stand ahead of a shorter one that it begins
  // with.
  const answer = answers.find(({ addressPrefix }) => address.href.startsWith(addressPrefix));
  // Node's own fetch rejects with this same error when a connection fails.
  if (!answer) throw new TypeError('fetch failed');
  if ('loopbackPort' in answer) return realFetch(`http://127.0.0.1:${answer.loopbackPort}${address.pathname}`, init);
  return Response.json(answer.body, { status: answer.status });
};
