import type { EventEmitter } from 'node:events';
import { Socket } from 'node:net';
import type { Protocol, SimConnectConnection, SimConnectSocket } from 'node-simconnect';
import { innerEmitter } from '../innerEmitter.ts';
import { requireInsideLibrary, simConnectLibrary } from './libraryModules.ts';

const APP_NAME = 'Velantra';
/** The library times only the handshake; a host that drops packets would hold the attempt for minutes. */
const OPEN_TIMEOUT_MS = 10_000;
/** SimConnect has no ping, so TCP itself has to notice a remote PC that vanished. */
const TCP_KEEPALIVE_MS = 15_000;

export interface RemoteSimulator {
  host: string;
  port: number;
}

interface OpenedConnection {
  connection: SimConnectConnection;
  applicationName: string;
}

class VersionRefused extends Error {}

type ServerAddress = Parameters<SimConnectSocket['connect']>[0];

/**
 * Opens a SimConnect link to a remote simulator, or to the one on this computer. It stands in for the library's own
 * `open`, which lets a faulty SimConnect.cfg or a malformed packet escape as an uncaught failure.
 */
export async function openConnection(remote: RemoteSimulator | null): Promise<OpenedConnection> {
  if (remote) return dial({ type: 'ipv4', ...remote });
  const address = await findLocalAddress();
  try {
    return await dial(address);
  } catch (error) {
    // With no pipe to open the library falls back on a loopback port, whose refusal says the same thing.
    const refused = error instanceof Error && 'code' in error && error.code === 'ECONNREFUSED';
    const onLoopback = address.type === 'ipv4' && address.host === 'localhost';
    throw refused && onLoopback ? new Error('ENOENT: no SimConnect server here', { cause: error }) : error;
  }
}

function findLocalAddress(): Promise<ServerAddress> {
  const finder: { autodetectServerAddress(): Promise<ServerAddress> } =
    requireInsideLibrary()('./connectionParameters.js');
  return finder.autodetectServerAddress();
}

/** `SunRise` came with MSFS 2024. A simulator that refuses it is offered MSFS 2020's level, which has all that we ask. */
async function dial(address: ServerAddress): Promise<OpenedConnection> {
  const { Protocol } = simConnectLibrary();
  try {
    return await handshake(address, Protocol.SunRise);
  } catch (error) {
    if (error instanceof VersionRefused) return handshake(address, Protocol.KittyHawk);
    throw error;
  }
}

async function handshake(address: ServerAddress, protocol: Protocol): Promise<OpenedConnection> {
  const { SimConnectConnection, SimConnectException } = simConnectLibrary();
  const connection = new SimConnectConnection(APP_NAME, protocol);
  const socket = guardedSocket(connection);
  let deadline: NodeJS.Timeout | undefined;
  try {
    return await new Promise((resolve, reject) => {
      deadline = setTimeout(() => reject(new Error('Open timeout')), OPEN_TIMEOUT_MS);
      connection.on('open', ({ applicationName }) => resolve({ connection, applicationName }));
      // A host name with several addresses fails with one error for each and no message of its own.
      connection.on('error', (error) => reject(error instanceof AggregateError ? error.errors[0] : error));
      connection.on('exception', ({ exception }) => {
        if (exception === SimConnectException.VERSION_MISMATCH) reject(new VersionRefused('its version is too old.'));
      });
      connection.on('close', () => reject(new Error('the connection was closed.')));
      socket.connect(address);
    });
  } catch (error) {
    connection.close();
    throw error;
  } finally {
    clearTimeout(deadline);
  }
}

/** The connection's socket, set up so that a packet the library cannot decode ends the link and nothing more. */
function guardedSocket(connection: SimConnectConnection): SimConnectSocket {
  const { SimConnectSocket } = simConnectLibrary();
  const packets = innerEmitter(connection, '_clientSocket');
  const tcp = innerEmitter(packets, '_socket');
  if (!(packets instanceof SimConnectSocket && tcp instanceof Socket)) throw new Error('Unexpected SimConnect socket.');
  tcp.setKeepAlive(true, TCP_KEEPALIVE_MS);
  for (const emitter of [packets, tcp]) {
    catchListenerFailures(emitter, (cause) => tcp.destroy(new Error('the answer was not understood.', { cause })));
  }
  return packets;
}

function catchListenerFailures(emitter: EventEmitter, onFailure: (error: unknown) => void): void {
  const emit = emitter.emit.bind(emitter);
  emitter.emit = (event, ...args) => {
    try {
      return emit(event, ...args);
    } catch (error) {
      onFailure(error);
      return true;
    }
  };
}
