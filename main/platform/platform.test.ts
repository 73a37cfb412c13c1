/*
 * Checks how the platform layer words failures and which addresses it turns away. The cases that
 * need a desktop install a memory shell first, because the code under test reaches its channels
 * and its network through the installed shell; they then read the rejection or the requests that
 * the shell recorded. The cases for refused addresses install none and look at the thrown text
 * alone.
 */
import { describe, expect, it } from 'vitest';
import { z } from 'zod';
import { safeExternalUrl } from './externalLinks.ts';
import { handle } from './handle.ts';
import { assertHttps, fetchBounded, HttpTooLargeError } from './http.ts';
import { installMemoryShell } from './memory/MemoryShell.ts';

describe('handle', () => {
  it('passes on a refusal in the wrapper text, and keeps bad arguments from the handler', async () => {
    const shell = installMemoryShell();
    handle('logbook:delete', [z.number()], (id) => {
      throw new Error(`Flight ${id} stays.`);
    });
    await expect(shell.request('logbook:delete', 7)).rejects.toThrow(
      "Error invoking remote method 'logbook:delete': Error: Flight 7 stays.",
    );
    // The text '7' fails the number schema. Had the handler run, the message would read 'Flight 7
    // stays.', so the expected wording also proves that it did not.
    await expect(shell.router.answer('logbook:delete', ['7'])).rejects.toThrow('not understood (argument 1');
  });

  // `toThrow` matches part of a message, so a row may give just the start of its sentence.
  // SQLITE_CORRUPT_INDEX counts as damage because the pattern tests the beginning of the code.
  it.each([
    [new HttpTooLargeError('That is too much.'), 'That is too much.'],
    ['Only a text.', 'Only a text.'],
    [Object.assign(new Error('EBUSY: resource busy or locked'), { code: 'EBUSY' }), 'That file is open in another'],
    [
      Object.assign(new Error('database disk image is malformed'), { code: 'SQLITE_CORRUPT_INDEX' }),
      'Part of your saved data is damaged',
    ],
  ])('words %s so that the page can strip the wrapper', async (thrown, sentence) => {
    const shell = installMemoryShell();
    handle('logbook:delete', [z.number()], () => Promise.reject(thrown));
    await expect(shell.request('logbook:delete', 7)).rejects.toThrow(`'logbook:delete': Error: ${sentence}`);
  });
});

it.each([
  ['no scheme', 'Invalid URL: '],
  ['file:///etc/passwd', 'Refusing to open non-http(s) URL: file:'],
  ['mailto:a@b.test?subject=x', 'Refusing to open a mailto: with parameters'],
  ['mailto:a@b.test,c@d.test', 'Refusing to open a mailto: with parameters'],
])('refuses to open %s', (address, sentence) => expect(() => safeExternalUrl(address)).toThrow(sentence));

it('keeps the query out of a refused address', () => {
  expect(() => assertHttps('http://a.test/x?key=secret', 'Weather')).toThrow(
    'Weather: refusing a non-HTTPS address (http://a.test/x?…)',
  );
});

it('stops reading an endless body at the limit', async () => {
  const shell = installMemoryShell();
  shell.respond = () => new Response(new ReadableStream({ pull: (body) => body.enqueue(new Uint8Array(1000)) }));
  await expect(fetchBounded('https://a.test', { maxBytes: 10_000 })).rejects.toThrow(HttpTooLargeError);
});

it('follows a redirect, but not out of HTTPS, even where the way leads back', async () => {
  const shell = installMemoryShell();
  // The first hop is relative and the second leaves HTTPS. The third would lead back, so judging
  // the final address alone would miss the plain one.
  const hops: Record<string, string> = {
    'https://a.test/': '/moved',
    'https://a.test/moved': 'http://a.test/',
    'http://a.test/': 'https://a.test/end',
  };
  shell.respond = ({ href }) =>
    new Response(null, hops[href] ? { status: 302, headers: { location: hops[href] } } : {});
  await expect(fetchBounded('https://a.test/')).rejects.toThrow('non-HTTPS');
  expect(shell.httpRequests.map(({ url }) => url.href)).toEqual(['https://a.test/', 'https://a.test/moved']);
});
