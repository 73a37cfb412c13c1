/*
 * Turns a folder into a request listener. The folder is read once, when the listener is made, into
 * a map from URL path to file; each request is then a lookup in that map, so a file added later
 * gets a 404.
 */
import { createReadStream, readdirSync } from 'node:fs';
import type { RequestListener } from 'node:http';
import { extname, join, relative, sep } from 'node:path';
import { pipeline } from 'node:stream';

const CONTENT_TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.woff': 'font/woff',
  '.woff2': 'font/woff2',
};

/** Serves the built page. A request is only ever looked up in the folder's listing, never turned into a path. */
export function serveBuiltPage(folder: string): RequestListener {
  const files = new Map([['/', join(folder, 'index.html')]]);
  for (const entry of readdirSync(folder, { recursive: true, withFileTypes: true })) {
    const path = join(entry.parentPath, entry.name);
    // On Windows `assets\a.js` is filed as `/assets/a.js`, the form in which a request names it.
    if (entry.isFile()) files.set(`/${relative(folder, path).replaceAll(sep, '/')}`, path);
  }

  return (request, response) => {
    // `/?entry=x` becomes `/`. Percent signs are not decoded, so an encoded name finds nothing.
    const address = (request.url ?? '').replace(/\?.*/, '');
    const file = files.get(address);
    if (!file) {
      response.writeHead(404).end();
      return;
    }
    response.writeHead(200, {
      'Content-Type': CONTENT_TYPES[extname(file)] ?? 'application/octet-stream',
      // An asset's name carries the hash of its content.
      'Cache-Control': address.startsWith('/assets/') ? 'private, max-age=31536000, immutable' : 'no-store',
    });
    // The 200 has already been given by now, so a failed read or a browser that leaves can only be
    // logged.
    pipeline(createReadStream(file), response, (error) => {
      if (error) console.debug(`[shell] ${address} was not delivered:`, error.message);
    });
  };
}
