import type { WebSocket } from 'ws';

const KEEPALIVE_PING_MS = 15_000;
const KEEPALIVE_PONG_TIMEOUT_MS = 5000;

/** Pings the socket and terminates it when a ping goes unanswered. Returns the operation that stops doing so. */
export function startKeepalive(socket: WebSocket): () => void {
  let pongTimer: NodeJS.Timeout | undefined;
  const pingTimer = setInterval(() => {
    if (socket.readyState !== socket.OPEN) return;
    warnOnFailure('ping', () => socket.ping());
    pongTimer = setTimeout(() => {
      console.warn(`[bridge-provider] no pong within ${KEEPALIVE_PONG_TIMEOUT_MS}ms, terminating socket`);
      warnOnFailure('terminate', () => socket.terminate());
    }, KEEPALIVE_PONG_TIMEOUT_MS);
  }, KEEPALIVE_PING_MS);
  socket.on('pong', () => clearTimeout(pongTimer));
  return () => {
    clearInterval(pingTimer);
    clearTimeout(pongTimer);
  };
}

/** Runs an operation on a socket that may already be broken. */
export function warnOnFailure(operation: string, run: () => void): void {
  try {
    run();
  } catch (error) {
    console.warn(`[bridge-provider] ${operation} failed:`, error);
  }
}
