/*
 * Wraps the fake simulators' servers so that each can also send a damaged frame in its own wire
 * format. Bridge and X-Plane frames are JSON and are damaged as JSON, while SimConnect packets are
 * binary and are damaged by value or by byte. The rest of each server is passed through unchanged,
 * so a trial can mix sound frames with mangled ones.
 */
import type { Rng } from '#shared/random/Rng.ts';
import { SIM_DATA_FIELDS } from '#shared/sim/simDataFields.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';
import { startBridgeServer } from '#tools/fake-sim/wire/bridgeServer.ts';
import type { WireServer } from '#tools/fake-sim/wire/loopback.ts';
import { objectDataPacket } from '#tools/fake-sim/wire/simConnectPackets.ts';
import { startSimConnectServer } from '#tools/fake-sim/wire/simConnectServer.ts';
import { xplaneDatarefs } from '#tools/fake-sim/wire/xplaneDatarefs.ts';
import { FIRST_ID, startXPlaneServer } from '#tools/fake-sim/wire/xplaneServer.ts';
import type { Mangler } from './Mangler.ts';

/** The fake simulator's server for one protocol, which can also send a frame damaged. */
export interface HostileSimulator extends WireServer {
  sendMangled(frame: SimSnapshot): void;
}

/**
 * Width in bytes of each field type in a SimConnect data block.
 */
const FIELD_BYTES = { f64: 8, i32: 4, string128: 128 };
/**
 * Used for the binary protocol alone: JSON has no NaN or infinity and would turn them into null.
 */
const NO_NUMBERS = [Number.NaN, Infinity, -Infinity, 1e308, -1e19] as const;

async function bridge(mangler: Mangler): Promise<HostileSimulator> {
  const server = await startBridgeServer();
  return { ...server, sendMangled: (data) => server.sendRaw(mangler.json({ type: 'snapshot', data })) };
}

async function xplane(mangler: Mangler): Promise<HostileSimulator> {
  const server = await startXPlaneServer();
  return {
    ...server,
    // The third dataref gets the id `FIRST_ID + 2`. The numbering has to match the server's, or
    // even the undamaged members would land on the wrong datarefs.
    sendMangled(frame) {
      // The fake numbers its datarefs in this order.
      const data = Object.fromEntries(
        Object.values(xplaneDatarefs(frame)).map((value, index) => [FIRST_ID + index, value]),
      );
      server.sendRaw(mangler.json({ type: 'dataref_update_values', data }));
    },
  };
}

async function simconnect(mangler: Mangler, rng: Rng): Promise<HostileSimulator> {
  const server = await startSimConnectServer();
  // A block of the right length filled with one byte: an `f64` reads as about 32.5, an `i32` as
  // 1077952576 and a text as a row of @ signs. It can be reused, since the mangler returns copies.
  const fields = SIM_DATA_FIELDS.map(({ type }) => Buffer.alloc(FIELD_BYTES[type], 0x40));
  return {
    ...server,
    // Of 100 frames about 60 are well formed with one impossible number, 32 have an intact packet
    // around damaged data, and 8 are damaged anywhere, header included.
    sendMangled(frame) {
      const numeric = Object.entries(frame).filter(
        ([name, value]) => typeof value === 'number' && !name.startsWith('flaps'),
      );
      if (rng.next() < 0.6) server.send({ ...frame, [rng.pick(numeric)?.[0] ?? '']: rng.pick(NO_NUMBERS) });
      else if (rng.next() < 0.8) server.sendRaw(objectDataPacket(0, 0, [mangler.bytes(Buffer.concat(fields))]));
      else server.sendRaw(mangler.bytes(objectDataPacket(0, 0, fields)));
    },
  };
}

/**
 * One starter per protocol, to be called with a mangler and a random source; only `simconnect`
 * uses the latter.
 */
export const HOSTILE_SIMULATORS = { simconnect, xplane, bridge };
