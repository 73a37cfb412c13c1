/*
 * Carries calls, their answers and pushed events between the page and the main process over one
 * WebSocket at a time. A request is numbered and its promise parked in `#pending`, where the
 * answer with the same id finds it; a push goes to the listeners of its channel. When the socket
 * closes, the pending calls are rejected and a new connection follows, while subscriptions stay
 * registered across it.
 */
import { SOCKET_PATH, type SocketMessage, type SocketRequest } from '#api/browserShell.ts';
import type { HostFacts, Transport } from '#api/createApi.ts';
import { readSocketMessage } from '#api/socketText.ts';
import { keepSocketToken, socketToken } from './socketToken.ts';

/**
 * The wait is the same before every attempt. The sixth close in a row therefore comes at least
 * five waits, or 2.5 seconds, after the first.
 */
const RECONNECT_MS = 500;
/** A reload or a busy machine breaks the link for less time than this many attempts take. */
const ATTEMPTS_UNTIL_LOST = 6;
export const LINK_LOST = 'The window has lost its link to Velantra. If it does not come back, start Velantra again.';

type Listener = (...payload: unknown[]) => void;

/** The page's end of the browser shell's socket. A lost socket fails what was pending and is opened again. */
export class SocketTransport implements Transport {
  /**
   * A promise resolves once, so `facts` keeps what the first greeting said; later greetings do not
   * change it.
   */
  readonly #greeting = Promise.withResolvers<HostFacts>();
  readonly #pending = new Map<number, PromiseWithResolvers<unknown>>();
  readonly #subscriptions = new Set<{ channel: string; listener: Listener }>();
  readonly #reconnectListeners = new Set<() => void>();
  readonly #lossListeners = new Set<() => void>();
  /**
   * Runs before the three fields below are set. That works because the handlers which read them
   * are called by later events, not during construction.
   */
  #socket = this.#connect();
  #nextId = 1;
  #greeted = false;
  #failedAttempts = 0;

  /** Settles once the main process has first answered. */
  get facts(): Promise<HostFacts> {
    return this.#greeting.promise;
  }

  request(channel: string, args: unknown[]): Promise<unknown> {
    // Nothing is queued while the socket is still connecting, so the first request has to wait for
    // `facts`.
    if (this.#socket.readyState !== WebSocket.OPEN) return Promise.reject(new Error(LINK_LOST));
    // JSON would turn an argument that was left out into null.
    const given = args.slice(0, args.findLastIndex((argument) => argument !== undefined) + 1);
    // For ['a', undefined] `given` is ['a']; with nothing defined the index is -1 and `given` is
    // empty.
    const request: SocketRequest = { id: this.#nextId++, channel, args: given };
    const answer = Promise.withResolvers<unknown>();
    this.#pending.set(request.id, answer);
    this.#socket.send(JSON.stringify(request));
    return answer.promise;
  }

  subscribe(channel: string, listener: Listener): () => void {
    const subscription = { channel, listener };
    this.#subscriptions.add(subscription);
    return () => void this.#subscriptions.delete(subscription);
  }

  /** Hears every greeting after the first. */
  onReconnected = (listener: () => void): (() => void) => {
    this.#reconnectListeners.add(listener);
    return () => void this.#reconnectListeners.delete(listener);
  };

  /** Whether the link has stayed away, most likely because the program has ended. */
  isLost = (): boolean => this.#failedAttempts >= ATTEMPTS_UNTIL_LOST;

  onLossChanged = (listener: () => void): (() => void) => {
    this.#lossListeners.add(listener);
    return () => void this.#lossListeners.delete(listener);
  };

  #countFailures(failedAttempts: number): void {
    const wasLost = this.isLost();
    this.#failedAttempts = failedAttempts;
    // Listeners hear the crossing alone: 5 to 6 and 6 to 0 call them, 6 to 7 does not.
    if (this.isLost() !== wasLost) for (const listener of [...this.#lossListeners]) listener();
  }

  #connect(): WebSocket {
    const socket = new WebSocket(`ws://${location.host}${SOCKET_PATH}`, socketToken() ?? []);
    socket.onmessage = ({ data }) => this.#receive(readSocketMessage(data));
    // A connection that never opened ends here too, so the attempts go on until one succeeds.
    socket.onclose = () => {
      for (const { reject } of this.#pending.values()) reject(new Error(LINK_LOST));
      this.#pending.clear();
      this.#countFailures(this.#failedAttempts + 1);
      setTimeout(() => {
        this.#socket = this.#connect();
      }, RECONNECT_MS);
    };
    return socket;
  }

  #receive(message: SocketMessage): void {
    if (message.kind === 'hello') {
      keepSocketToken();
      this.#countFailures(0);
      this.#greeting.resolve(message.facts);
      // The flag is set after this test, which is how the first greeting passes without calling
      // the listeners.
      if (this.#greeted) for (const listener of [...this.#reconnectListeners]) listener();
      this.#greeted = true;
    } else if (message.kind === 'push') {
      for (const { channel, listener } of [...this.#subscriptions]) {
        if (channel === message.channel) listener(...message.payload);
      }
    } else {
      const answer = this.#pending.get(message.id);
      this.#pending.delete(message.id);
      if (message.kind === 'result') answer?.resolve(message.result);
      else answer?.reject(new Error(message.message));
    }
  }
}
