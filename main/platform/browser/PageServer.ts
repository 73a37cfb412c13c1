import { randomBytes } from 'node:crypto';
import type { IncomingMessage, RequestListener, ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { Duplex } from 'node:stream';
import type { WebSocket, WebSocketServer } from 'ws';
import { SOCKET_PATH, TOKEN_FRAGMENT } from '#api/browserShell.ts';

// An import would read every export, and with them load Node's HTTP client before there is a window.
const { createServer } = process.getBuiltinModule('node:http');

const LOOPBACK = '127.0.0.1';
const LAUNCH_PATH = '/launch';
const MAX_REQUEST_BYTES = 8 * 1024 * 1024;
/** Long enough for the slowest browser to start, unless something holds it up. */
const LAUNCH_LIFETIME_MS = 2 * 60_000;

const newSecret = () => randomBytes(32).toString('base64url');

/**
 * Serves the page and its socket on loopback. Any program or web site on this PC can reach the port, so a browser is
 * admitted only by trading a single-use launch secret for a cookie, and every request must name this host and origin.
 * A browser shows that cookie to every port of this host, so it is good for the page's files alone: the socket also
 * demands a token, which the launch hands to this origin and to no other.
 */
export class PageServer {
  readonly #server = createServer();
  readonly #launchSecrets = new Map<string, { expiresAt: number; onSpent: () => void }>();
  readonly #session = newSecret();
  /** Where a launch leads to the page. A browser that a file led there withholds the cookie, and Firefox on a reload too. */
  readonly #entry = `/?entry=${newSecret()}`;
  readonly #socketToken = newSecret();
  #sockets: WebSocketServer | null = null;
  #port = 0;

  constructor(servePage: RequestListener, onSocket: (socket: WebSocket) => void) {
    this.#server.on('request', (request, response) => this.#admit(request, response, servePage));
    this.#server.on('upgrade', (request, stream, head) => this.#upgrade(request, stream, head, onSocket));
  }

  get origin(): string {
    return `http://${LOOPBACK}:${this.#port}`;
  }

  /** Listens on the port, or on any free one for 0, and gives the port taken. */
  listen(port: number): Promise<number> {
    return new Promise((resolve, reject) => {
      this.#server.once('error', reject);
      this.#server.listen(port, LOOPBACK, () => {
        this.#server.off('error', reject);
        this.#port = (this.#server.address() as AddressInfo).port;
        resolve(this.#port);
      });
    });
  }

  /** Until then a socket is refused. Apart from `listen`, so that the browser can be started before the library loads. */
  async acceptSockets(): Promise<void> {
    const { WebSocketServer } = await import('ws');
    this.#sockets = new WebSocketServer({ noServer: true, maxPayload: MAX_REQUEST_BYTES });
  }

  /** An address that admits one browser, once. */
  launchAddress({ lifetimeMs = LAUNCH_LIFETIME_MS, onSpent = () => {} } = {}): string {
    const secret = newSecret();
    this.#launchSecrets.set(secret, { expiresAt: Date.now() + lifetimeMs, onSpent });
    return `${this.origin}${LAUNCH_PATH}?secret=${secret}`;
  }

  close(): void {
    for (const socket of this.#sockets?.clients ?? []) socket.terminate();
    this.#server.close();
    this.#server.closeAllConnections();
  }

  // Cookies are shared between the ports of a host, so each running copy needs a name of its own.
  get #cookie(): string {
    return `velantra-${this.#port}=${this.#session}`;
  }

  #isOwn({ headers }: IncomingMessage): boolean {
    return headers.host === `${LOOPBACK}:${this.#port}` && (headers.origin ?? this.origin) === this.origin;
  }

  #isAdmitted(request: IncomingMessage): boolean {
    const cookies = (request.headers.cookie ?? '').split('; ');
    return this.#isOwn(request) && (cookies.includes(this.#cookie) || request.url === this.#entry);
  }

  #spend(secret: string): boolean {
    const launch = this.#launchSecrets.get(secret);
    this.#launchSecrets.delete(secret);
    launch?.onSpent();
    return launch !== undefined && Date.now() < launch.expiresAt;
  }

  #admit(request: IncomingMessage, response: ServerResponse, servePage: RequestListener): void {
    const url = URL.parse(request.url ?? '', this.origin);
    const launching = url?.pathname === LAUNCH_PATH;
    if (launching && this.#isOwn(request) && this.#spend(url.searchParams.get('secret') ?? '')) {
      response.writeHead(303, {
        Location: `${this.#entry}${TOKEN_FRAGMENT}${this.#socketToken}`,
        'Set-Cookie': `${this.#cookie}; HttpOnly; SameSite=Strict; Path=/`,
      });
      response.end();
    } else if (!launching && this.#isAdmitted(request)) {
      response.setHeader('Content-Security-Policy', "frame-ancestors 'none'");
      response.setHeader('X-Content-Type-Options', 'nosniff');
      servePage(request, response);
    } else {
      response.writeHead(403, { 'Content-Type': 'text/plain; charset=utf-8' });
      response.end('This address has expired. Start Velantra again to open its window.');
    }
  }

  #upgrade(request: IncomingMessage, stream: Duplex, head: Buffer, onSocket: (socket: WebSocket) => void): void {
    const { origin, 'sec-websocket-protocol': token } = request.headers;
    if (
      this.#sockets &&
      request.url === SOCKET_PATH &&
      origin === this.origin &&
      token === this.#socketToken &&
      this.#isAdmitted(request)
    ) {
      this.#sockets.handleUpgrade(request, stream, head, onSocket);
    } else {
      stream.on('error', () => stream.destroy());
      // The other end may never close its half.
      stream.once('finish', () => stream.destroy());
      stream.end('HTTP/1.1 403 Forbidden\r\nConnection: close\r\n\r\n');
    }
  }
}
