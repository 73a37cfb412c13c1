import type { WebSocket } from 'ws';
import { z } from 'zod';
import { XPlaneApiError } from './XPlaneApiError.ts';

export const REQUEST_TIMEOUT_MS = 5000;
const PING_INTERVAL_MS = 5000;
const DEAD_AFTER_MS = 15_000;

const incomingMessage = z.discriminatedUnion('type', [
  z.object({
    type: z.literal('result'),
    req_id: z.number(),
    success: z.boolean().catch(false),
    error_message: z.string().catch('X-Plane error.'),
  }),
  z.object({ type: z.literal('dataref_update_values'), data: z.record(z.string(), z.unknown()) }),
]);

interface SocketHandlers {
  /** Undecoded values by dataref id. */
  onUpdate(data: Record<string, unknown>): void;
  /** Called once when X-Plane ends the link, and never after `close`. */
  onClose(reason: string): void;
}

/** The WebSocket half of X-Plane's web API: requests with their results, value updates and the keep-alive. */
export class XPlaneSocket {
  readonly #socket: WebSocket;
  /** `null` once the link is torn down. */
  #handlers: SocketHandlers | null;
  #nextRequestId = 1;
  /** For each request awaiting its result, the operation that settles it. */
  readonly #pending = new Map<number, (failure: Error | null) => void>();
  #pingTimer: NodeJS.Timeout | undefined;
  #lastPong = 0;

  constructor(unopened: WebSocket, handlers: SocketHandlers) {
    this.#socket = unopened;
    this.#handlers = handlers;
  }

  open(): Promise<void> {
    const socket = this.#socket;
    return new Promise((resolve, reject) => {
      const handshakeTimer = setTimeout(() => {
        reject(XPlaneApiError.noAnswer());
        socket.close();
      }, REQUEST_TIMEOUT_MS);
      socket.on('open', () => {
        clearTimeout(handshakeTimer);
        this.#startPing();
        resolve();
      });
      socket.on('message', (raw) => this.#receive(raw.toString()));
      // Once open, an error needs no handling of its own: the closing that follows does the work.
      socket.on('error', reject);
      socket.on('close', () => {
        clearTimeout(handshakeTimer);
        reject(new Error('X-Plane closed the connection.'));
        this.#teardown('X-Plane closed');
      });
    });
  }

  get isLive(): boolean {
    return this.#handlers !== null;
  }

  request(type: string, params: object): Promise<void> {
    const id = this.#nextRequestId++;
    return new Promise((resolve, reject) => {
      const timer = setTimeout(() => settle(XPlaneApiError.noAnswer()), REQUEST_TIMEOUT_MS);
      const settle = (failure: Error | null) => {
        clearTimeout(timer);
        this.#pending.delete(id);
        if (failure) reject(failure);
        else resolve();
      };
      this.#pending.set(id, settle);
      this.#socket.send(JSON.stringify({ req_id: id, type, params }));
    });
  }

  close(): void {
    this.#teardown(null);
    this.#socket.close();
  }

  #receive(raw: string): void {
    try {
      this.#onMessage(raw);
    } catch (error) {
      console.error('[xplane] failed to handle a message:', error);
    }
  }

  #onMessage(raw: string): void {
    const message = parseMessage(raw);
    if (message?.type === 'dataref_update_values') this.#handlers?.onUpdate(message.data);
    if (message?.type === 'result') {
      this.#pending.get(message.req_id)?.(
        message.success ? null : new XPlaneApiError('protocol', message.error_message),
      );
    }
  }

  #startPing(): void {
    this.#lastPong = Date.now();
    this.#socket.on('pong', () => {
      this.#lastPong = Date.now();
    });
    this.#pingTimer = setInterval(() => {
      if (Date.now() - this.#lastPong <= DEAD_AFTER_MS) {
        this.#socket.ping();
        return;
      }
      this.#teardown('X-Plane stopped responding');
      this.#socket.terminate();
    }, PING_INTERVAL_MS);
  }

  #teardown(reason: string | null): void {
    const handlers = this.#handlers;
    this.#handlers = null;
    clearInterval(this.#pingTimer);
    for (const settle of this.#pending.values()) settle(new Error('X-Plane connection closed.'));
    if (reason) handlers?.onClose(reason);
  }
}

/** `null` for broken JSON and for the kinds of message that this client does not use. */
function parseMessage(raw: string): z.infer<typeof incomingMessage> | null {
  try {
    return incomingMessage.parse(JSON.parse(raw));
  } catch {
    return null;
  }
}
