import { once } from 'node:events';
import type { Server, Socket } from 'node:net';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';

export const LOOPBACK = '127.0.0.1';

export interface Listening {
  port: number;
  /** Drops every connection without a farewell, as a killed process would. */
  close(): Promise<void>;
}

/** One simulator protocol, served on loopback. */
export interface WireServer extends Listening {
  /** Sends a frame to every client; one that connects later is given the latest. */
  send(frame: SimSnapshot): void;
  /** Sends bytes to every client as they stand. */
  sendRaw(bytes: Buffer): void;
}

/** Port 0 takes a free one. */
export async function listenOnLoopback(server: Server, port: number): Promise<Listening> {
  const sockets = new Set<Socket>();
  server.on('connection', (socket) => {
    sockets.add(socket);
    socket.on('error', () => socket.destroy());
    socket.on('close', () => sockets.delete(socket));
  });
  await once(server.listen(port, LOOPBACK), 'listening');
  const address = server.address();
  return {
    port: typeof address === 'object' && address ? address.port : port,
    close: () =>
      new Promise((resolve) => {
        server.close(() => resolve());
        for (const socket of sockets) socket.destroy();
      }),
  };
}
