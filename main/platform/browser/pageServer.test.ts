/*
 * Runs a real server on a loopback port and checks from the client's side whom it admits and what
 * it gives out. Before each test a fresh folder is filled, the server listens, and one launch
 * address is spent for the cookie and the token that the tests then send, omit or falsify. One
 * helper speaks plain HTTP and the other opens a WebSocket.
 */
import { subscribe, unsubscribe } from 'node:diagnostics_channel';
import { once } from 'node:events';
import { chmodSync, mkdirSync, statSync, writeFileSync } from 'node:fs';
import { type IncomingMessage, request } from 'node:http';
import { connect, type Socket } from 'node:net';
import { dirname, join, relative } from 'node:path';
import { text } from 'node:stream/consumers';
import { afterEach, beforeEach, expect, it, onTestFinished, vi } from 'vitest';
import { WebSocket } from 'ws';
import { TOKEN_FRAGMENT } from '#api/browserShell.ts';
import { installMemoryShell } from '../memory/MemoryShell.ts';
import { serveBuiltPage } from './builtPage.ts';
import { listenOnKeptPort } from './keptPort.ts';
import { writeLaunchPage } from './launchPage.ts';
import { PageServer } from './PageServer.ts';

let folder: string;
let server: PageServer;
let launchPath: string;
let cookie: string;
let token: string;

/**
 * Reads `folder` when called, so it must be set first. The greeting is what `openSocket` waits
 * for.
 */
const newServer = () => new PageServer(serveBuiltPage(join(folder, 'page')), (socket) => socket.send('hello'));

/** Sends the path as it stands, where `fetch` would tidy it first. */
async function get(path: string, headers: Record<string, string> = {}) {
  // Without an agent each request has a connection of its own. Redirects are not followed, so the
  // launch's 303 and its headers can be examined.
  const [answer] = (await once(request(server.origin, { path, headers, agent: false }).end(), 'response')) as [
    IncomingMessage,
  ];
  // Of the cookie only `name=value` is kept, without its attributes, so that it can be sent back
  // as it is.
  return {
    status: answer.statusCode,
    body: await text(answer),
    cookie: answer.headers['set-cookie']?.[0]?.split(';')[0],
    token: answer.headers.location?.split(TOKEN_FRAGMENT)[1],
  };
}

/**
 * The token travels as the WebSocket subprotocol. A refused upgrade raises 'error', which makes
 * `once` reject with the status in its message.
 */
function openSocket(headers: Record<string, string>, protocols = [token]): Promise<unknown[]> {
  return once(new WebSocket(`${server.origin}/socket`, protocols, { headers }), 'message');
}

beforeEach(async () => {
  folder = installMemoryShell().userDataDir;
  mkdirSync(join(folder, 'page'));
  writeFileSync(join(folder, 'page/index.html'), 'the page');
  // Lies beside the page folder, not in it: the target of the requests that try to climb out.
  writeFileSync(join(folder, 'app.db'), 'private');
  server = newServer();
  await listenOnKeptPort(server, folder);
  await server.acceptSockets();
  // The address contains the port, so it can be made only after listening. The next line spends
  // it, and later tests use `launchPath` as a used one.
  launchPath = server.launchAddress().slice(server.origin.length);
  ({ cookie = '', token = '' } = await get(launchPath));
});
afterEach(() => {
  server.close();
  vi.useRealTimers();
});

it('serves the page and its socket to the browser that spent the launch secret, and to no other', async () => {
  expect(await get('/', { cookie })).toMatchObject({ status: 200, body: 'the page' });
  expect(String(await openSocket({ cookie, origin: server.origin }))).toContain('hello');

  // In turn: a spent secret, an unknown one, none at all, the page without a cookie, and a wrong
  // entry.
  for (const path of [launchPath, '/launch?secret=guess', '/launch', '/', '/?entry=guess']) {
    expect(await get(path)).toMatchObject({ status: 403, cookie: undefined, token: undefined });
  }
  await expect(openSocket({ origin: server.origin })).rejects.toThrow('403');
});

it('gives no socket to another local server that was shown the cookie and replays it', async () => {
  // No token, a wrong one, and the secret part of the cookie itself, which must not pass for the
  // token.
  for (const protocols of [[], ['guess'], cookie.split('=').slice(1)]) {
    await expect(openSocket({ cookie, origin: server.origin }, protocols)).rejects.toThrow('403');
  }
  for (const path of ['/', launchPath]) expect(JSON.stringify(await get(path, { cookie }))).not.toContain(token);
});

it.skipIf(process.platform === 'win32')('hands the launch address over in a file that only its owner can read', () => {
  const folders = { homeDir: folder, userDataDir: join(folder, '.config') };
  const write = () => writeLaunchPage({ ...folders, platform: 'linux' }, server.launchAddress(), 1);
  const file = write();
  // Loosens the mode between two writes to the same name. Only a file that is removed and created
  // anew comes out as 600 again.
  chmodSync(file, 0o644);
  write();
  expect((statSync(file).mode & 0o777).toString(8)).toBe('600');
  // A packed browser would not see it.
  expect(relative(folder, file)).not.toMatch(/^\./);
});

it('writes the launch page beside the data where the home folder takes none', () => {
  const folders = { homeDir: join(folder, 'missing'), userDataDir: folder };
  const file = writeLaunchPage({ ...folders, platform: 'linux' }, server.launchAddress(), 1);
  expect(dirname(file)).toBe(folder);
});

it('lets a launch address that nobody used expire, unless it was made to last', async () => {
  // Only the clock is faked; the HTTP requests below still need real timers.
  vi.useFakeTimers({ toFake: ['Date'] });
  const [spare, lasting] = [server.launchAddress(), server.launchAddress({ lifetimeMs: Number.POSITIVE_INFINITY })];
  // Exactly the default lifetime. The server demands a time before the expiry, so the very last
  // millisecond is already too late.
  vi.advanceTimersByTime(2 * 60_000);
  expect((await get(spare.slice(server.origin.length))).status).toBe(403);
  expect((await get(lasting.slice(server.origin.length))).status).toBe(303);
});

it.each<Record<string, string>>([
  { origin: 'https://evil.test' },
  { origin: 'http://127.0.0.1:1' },
  { origin: 'null' },
  { host: 'evil.test' },
])('refuses %j even with the cookie', async (headers) => {
  expect((await get('/', { cookie, ...headers })).status).toBe(403);
  // The spread comes last, so a case with an origin replaces the right one, and the host case
  // keeps it and must fail by its host alone.
  await expect(openSocket({ cookie, origin: server.origin, ...headers })).rejects.toThrow('403');
});

it('lets go of a socket that it refused, although the other end keeps its half open', async () => {
  const accepted = Promise.withResolvers<Socket>();
  // Node publishes each accepted connection on this channel, which gives the test the server's end
  // of it. The subscription has to precede the connecting.
  const seeAccepted = (event: unknown) => accepted.resolve((event as { socket: Socket }).socket);
  subscribe('net.server.socket', seeAccepted);
  // With `allowHalfOpen` the client does not end its side when the server ends, so the server has
  // to destroy the socket by itself.
  const client = connect({ port: Number(new URL(server.origin).port), allowHalfOpen: true });
  onTestFinished(() => {
    unsubscribe('net.server.socket', seeAccepted);
    client.destroy();
  });
  client.write('GET /socket HTTP/1.1\r\nHost: a\r\nConnection: Upgrade\r\nUpgrade: websocket\r\n\r\n');
  const [answer] = await once(client, 'data');
  expect(String(answer)).toContain('403 Forbidden');
  const socket = await accepted.promise;
  // It may have closed already, and waiting for an event that has passed would never end.
  if (!socket.closed) await once(socket, 'close');
});

// The cookie is valid here, so the 404 comes from the lookup of files and not from the admission.
it.each(['/../app.db', '/%2e%2e/app.db', '/..%5capp.db', '//app.db'])('serves nothing at %s', async (path) => {
  expect(await get(path, { cookie })).toMatchObject({ status: 404, body: '' });
});

it('keeps its port from launch to launch, and makes do with another while that one is taken', async () => {
  const { origin } = server;
  // Shares the folder, and so the kept port, with the server still running. The port it falls back
  // to is not written down, which lets the third server return to the first one's.
  const second = newServer();
  await listenOnKeptPort(second, folder);
  expect(second.origin).not.toBe(origin);
  second.close();

  server.close();
  server = newServer();
  await listenOnKeptPort(server, folder);
  expect(server.origin).toBe(origin);
});
