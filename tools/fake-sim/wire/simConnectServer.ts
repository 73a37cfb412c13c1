/*
 * Plays the simulator's side of SimConnect over TCP. Each socket has its own `Client`, which cuts
 * the incoming bytes into calls, remembers what was asked for, and writes packets built from the
 * shared latest frame. A client has to define its fields and request them before a frame brings it
 * any data.
 */
import { createServer, type Socket } from 'node:net';
import { bytesToText } from '#main/sim/bytesToText.ts';
import { sampleSnapshot } from '#main/sim/testing/sampleSnapshot.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';
import { listenOnLoopback, type WireServer } from './loopback.ts';
import { encodeField, eventPacket, objectDataPacket, openPacket } from './simConnectPackets.ts';
import { simVariables } from './simVariables.ts';

/** Size, protocol level, call and packet id. */
const CALL_HEADER_BYTES = 16;
const CALLS = { open: 0x01, addToDefinition: 0x0c, requestData: 0x0e, subscribeToEvent: 0x17 };

/** What the simulator reports from its menu: the last aircraft chosen, standing just off 0°, 0°. */
export const MENU_FRAME = sampleSnapshot({ latitude: 0.000407, longitude: 0.013975 });

/**
 * The simulator's SimConnect network server, as far as one data definition and the pause event go. It sits in the menu
 * until a frame comes.
 */
export async function startSimConnectServer(port = 0): Promise<WireServer> {
  const clients = new Map<Socket, Client>();
  let latest = MENU_FRAME;
  const server = createServer({ noDelay: true }, (socket) => {
    // Passed as a function, so that the client reads the frame current at the time of sending, not
    // the one at connection.
    const client = new Client(socket, () => latest);
    clients.set(socket, client);
    socket.on('data', (bytes: Buffer) => client.receive(bytes));
    socket.on('close', () => clients.delete(socket));
  });
  return {
    ...(await listenOnLoopback(server, port)),
    send(frame) {
      // Set before the loop, because each client fetches the frame through its function.
      latest = frame;
      for (const client of clients.values()) client.sendLatest();
    },
    sendRaw(bytes) {
      for (const socket of clients.keys()) socket.write(bytes);
    },
  };
}

/** What one client has asked for. */
class Client {
  readonly #socket: Socket;
  readonly #latest: () => SimSnapshot;
  #unread = Buffer.alloc(0);
  readonly #definition: { variable: string; type: number }[] = [];
  #request: { id: number; definitionId: number } | null = null;
  #pauseEventId: number | null = null;
  /**
   * Null until the first report, so that one goes out whichever state the frame is in.
   */
  #reportedPaused: boolean | null = null;

  constructor(socket: Socket, latest: () => SimSnapshot) {
    this.#socket = socket;
    this.#latest = latest;
  }

  receive(bytes: Buffer): void {
    this.#unread = Buffer.concat([this.#unread, bytes]);
    // TCP keeps no call boundaries: one chunk may hold several calls or part of one. With 40 bytes
    // buffered and calls of 16 and 30, the first is answered and the other 24 bytes wait for more.
    while (this.#unread.length >= CALL_HEADER_BYTES && this.#unread.length >= this.#unread.readUInt32LE(0)) {
      // A stated size below the header's still uses up 16 bytes, so the loop always moves on.
      const size = Math.max(CALL_HEADER_BYTES, this.#unread.readUInt32LE(0));
      this.#answer(this.#unread.readUInt16LE(8), this.#unread.subarray(CALL_HEADER_BYTES, size));
      this.#unread = this.#unread.subarray(size);
    }
  }

  sendLatest(): void {
    const frame = this.#latest();
    // Pausing is an event, sent only on a change, whereas the data below goes out every time.
    if (this.#pauseEventId !== null && frame.paused !== this.#reportedPaused) {
      this.#reportedPaused = frame.paused;
      this.#socket.write(eventPacket(this.#pauseEventId, Number(frame.paused)));
    }
    if (!this.#request) return;
    const variables = simVariables(frame);
    // The values carry no names, so they must follow the order in which the client added them. A
    // variable that the table lacks is sent as 0.
    const fields = this.#definition.map(({ variable, type }) => encodeField(type, variables[variable] ?? 0));
    this.#socket.write(objectDataPacket(this.#request.id, this.#request.definitionId, fields));
  }

  #answer(call: number, body: Buffer): void {
    const textAt = (offset: number) => bytesToText(body.subarray(offset, offset + 256));
    if (call === CALLS.open) {
      this.#socket.write(openPacket('Fake simulator'));
    } else if (call === CALLS.addToDefinition) {
      // Two 256-byte texts, name and unit, follow the first word: 4 + 256 = 260, and 260 + 256 =
      // 516 for the type. Joined by a comma they form the key that `simVariables` uses.
      this.#definition.push({ variable: `${textAt(4)}, ${textAt(260)}`, type: body.readUInt32LE(516) });
    } else if (call === CALLS.requestData) {
      // Nothing is sent yet; the data starts with the next `sendLatest`. A later request replaces
      // this one.
      this.#request = { id: body.readUInt32LE(0), definitionId: body.readUInt32LE(4) };
    } else if (call === CALLS.subscribeToEvent && textAt(4) === 'Pause') {
      this.#pauseEventId = body.readUInt32LE(0);
      this.sendLatest();
    }
  }
}
