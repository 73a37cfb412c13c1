import { once } from 'node:events';
import { mkdirSync, writeFileSync } from 'node:fs';
import { type IncomingMessage, request } from 'node:http';
import { join } from 'node:path';
import { text } from 'node:stream/consumers';
import { afterEach, beforeEach, expect, it } from 'vitest';
import { WebSocket } from 'ws';
import { installMemoryShell } from '../memory/MemoryShell.ts';
import { serveBuiltPage } from './builtPage.ts';
import { listenOnKeptPort } from './keptPort.ts';
import { PageServer } from './PageServer.ts';

let folder: string;
let server: PageServer;
let launchPath: string;
let cookie: string;

const newServer = () => new PageServer(serveBuiltPage(join(folder, 'page')), (socket) => socket.send('hello'));

/** Sends the path as it stands, where `fetch` would tidy it first. */
async function get(path: string, headers: Record<string, string> = {}) {
  const [answer] = (await once(request(server.origin, { path, headers, agent: false }).end(), 'response')) as [
    IncomingMessage,
  ];
  return {
    status: answer.statusCode,
    body: await text(answer),
    cookie: answer.headers['set-cookie']?.[0]?.split(';')[0],
  };
}

function openSocket(headers: Record<string, string>): Promise<unknown[]> {
  return once(new WebSocket(`${server.origin}/socket`, { headers }), 'message');
}

beforeEach(async () => {
  folder = installMemoryShell().userDataDir;
  mkdirSync(join(folder, 'page'));
  writeFileSync(join(folder, 'page/index.html'), 'the page');
  writeFileSync(join(folder, 'app.db'), 'private');
  server = newServer();
  await listenOnKeptPort(server, folder);
  launchPath = server.launchAddress().slice(server.origin.length);
  cookie = (await get(launchPath)).cookie ?? '';
});
afterEach(() => server.close());

it('serves the page and its socket to the browser that spent the launch secret, and to no other', async () => {
  expect(await get('/', { cookie })).toMatchObject({ status: 200, body: 'the page' });
  expect(String(await openSocket({ cookie, origin: server.origin }))).toContain('hello');

  for (const path of [launchPath, '/launch?secret=guess', '/launch', '/']) {
    expect(await get(path)).toMatchObject({ status: 403, cookie: undefined });
  }
  await expect(openSocket({ origin: server.origin })).rejects.toThrow('403');
});

it.each<Record<string, string>>([
  { origin: 'https://evil.test' },
  { origin: 'http://127.0.0.1:1' },
  { origin: 'null' },
  { host: 'evil.test' },
])('refuses %j even with the cookie', async (headers) => {
  expect((await get('/', { cookie, ...headers })).status).toBe(403);
  await expect(openSocket({ cookie, origin: server.origin, ...headers })).rejects.toThrow('403');
});

it.each(['/../app.db', '/%2e%2e/app.db', '/..%5capp.db', '//app.db'])('serves nothing at %s', async (path) => {
  expect(await get(path, { cookie })).toMatchObject({ status: 404, body: '' });
});

it('keeps its port from launch to launch, and makes do with another while that one is taken', async () => {
  const { origin } = server;
  const second = newServer();
  await listenOnKeptPort(second, folder);
  expect(second.origin).not.toBe(origin);
  second.close();

  server.close();
  server = newServer();
  await listenOnKeptPort(server, folder);
  expect(server.origin).toBe(origin);
});
