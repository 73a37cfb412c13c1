/*
 * Serves flight frames as JSON text to WebSocket clients on loopback. A new client gets the
 * greeting first, then the latest frame if there has been one, and from then on each frame as it
 * is sent.
 */
import { createServer } from 'node:http';
import { WebSocketServer } from 'ws';
import { BRIDGE_PROTOCOL_VERSION } from '#shared/sim/bridge.ts';
import { listenOnLoopback, type WireServer } from './loopback.ts';

const GREETING = [
  { type: 'hello', protocolVersion: BRIDGE_PROTOCOL_VERSION, bridgeVersion: '1.0.0', simulator: 'msfs' },
  { type: 'sim-state', simulator: 'msfs', connected: true },
];

/** A Bridge that relays MSFS. */
export async function startBridgeServer(port = 0): Promise<WireServer> {
  const server = createServer();
  const listening = await listenOnLoopback(server, port);
  let latest: string | null = null;
  const sockets = new WebSocketServer({ server }).on('connection', (client) => {
    client.on('error', () => client.terminate());
    for (const message of GREETING) client.send(JSON.stringify(message));
    if (latest) client.send(latest);
  });
  return {
    ...listening,
    send(frame) {
      // Kept as text, so one serialisation serves the present clients and those that connect
      // later.
      latest = JSON.stringify({ type: 'snapshot', data: frame });
      for (const client of sockets.clients) client.send(latest);
    },
    sendRaw(bytes) {
      for (const client of sockets.clients) client.send(bytes);
    },
  };
}
