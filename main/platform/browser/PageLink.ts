/*
 * Joins the page's sockets to the request router in both directions. Text that arrives on an
 * adopted socket is parsed, answered by the router and sent back on that same socket, while a push
 * goes to each socket held at that moment. The set of sockets ties this together: adopting adds to
 * it, a close takes away, and the link counts as connected while one is left.
 */
import type { WebSocket } from 'ws';
import type { SocketMessage, SocketRequest } from '#api/browserShell.ts';
import type { HostFacts } from '#api/createApi.ts';
import { writeSocketMessage } from '#api/socketText.ts';
import { errorMessage } from '#shared/errorMessage.ts';
import type { RequestRouter } from '../RequestRouter.ts';

/** Carries requests and pushes over the page's socket. During a reload there may briefly be two, or none. */
export class PageLink {
  readonly #sockets = new Set<WebSocket>();
  readonly #router: RequestRouter;

  constructor(router: RequestRouter) {
    this.#router = router;
  }

  get isConnected(): boolean {
    return this.#sockets.size > 0;
  }

  adopt(socket: WebSocket, facts: HostFacts, onLost: () => void): void {
    this.#sockets.add(socket);
    socket.on('message', (data) => void this.#answer(socket, data.toString()));
    // An 'error' event without a listener would be thrown and could end the process. Logging is
    // enough here, as 'close' follows and does the tidying.
    socket.on('error', (error) => console.warn('[shell] page socket failed:', error.message));
    socket.on('close', () => {
      this.#sockets.delete(socket);
      onLost();
    });
    send(socket, { kind: 'hello', facts });
  }

  push(channel: string, payload: unknown[]): void {
    for (const socket of this.#sockets) send(socket, { kind: 'push', channel, payload });
  }

  async #answer(socket: WebSocket, text: string): Promise<void> {
    const request = readRequest(text);
    if (!request) return;
    const { id, channel, args } = request;
    try {
      // Messages are not queued behind one another, so a slow answer may leave after a later
      // request's; the id pairs them up.
      send(socket, { kind: 'result', id, result: await this.#router.answer(channel, args) });
    } catch (error) {
      send(socket, { kind: 'failure', id, message: errorMessage(error) });
    }
  }
}

function send(socket: WebSocket, message: SocketMessage): void {
  // The socket may have closed while the router worked; the message is then dropped, not kept for
  // a later socket.
  if (socket.readyState === socket.OPEN) socket.send(writeSocketMessage(message));
}

function readRequest(text: string): SocketRequest | null {
  try {
    // Checked by hand: this file is loaded before the browser is started, and zod only after.
    const { id, channel, args }: Record<string, unknown> = JSON.parse(text);
    if (typeof id === 'number' && typeof channel === 'string' && Array.isArray(args)) return { id, channel, args };
    throw new Error('It needs an id, a channel and a list of arguments.');
  } catch (error) {
    console.warn('[shell] dropped a malformed request:', errorMessage(error));
    return null;
  }
}
