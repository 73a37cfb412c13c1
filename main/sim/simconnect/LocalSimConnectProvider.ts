/*
 * Keeps a SimConnect link to the simulator and turns its data frames into snapshot events. A
 * connection attempt opens the link, defines and requests the data, subscribes to pauses and then
 * attaches the handlers. From there each frame is decoded together with the pause state, checked
 * for meaning, rounded and emitted. The stored handle marks the connection that counts: a loss
 * clears it and is reported to the base class.
 */
import type { RawBuffer, SimConnectConnection } from 'node-simconnect';
import { SIM_DATA_FIELDS } from '#shared/sim/simDataFields.ts';
import { isMeaningfulSnapshot } from '#shared/sim/snapshot.ts';
import { friendlyConnectionError } from '../friendlyConnectionError.ts';
import { RedialingProvider } from '../RedialingProvider.ts';
import { roundSnapshot } from '../roundSnapshot.ts';
import { simConnectLibrary } from './libraryModules.ts';
import { openConnection, type RemoteSimulator } from './openConnection.ts';
import { readSnapshotFrame } from './readSnapshotFrame.ts';

const DATA_DEF_ID = 0;
const DATA_REQUEST_ID = 0;
const CLIENT_EVENT_PAUSE = 1;
/** Simulator frames skipped between two that are sent. */
const FRAME_INTERVAL = 6;

/**
 * Holds the names of the library's enum members, not their values, because the library is loaded
 * only on first use.
 */
const DATA_TYPES = { f64: 'FLOAT64', i32: 'INT32', string128: 'STRING128' } as const;

/** Microsoft Flight Simulator over SimConnect, on this computer or at a remote address. */
export class LocalSimConnectProvider extends RedialingProvider {
  #handle: SimConnectConnection | null = null;
  /**
   * Set by pause events and read whenever a frame is decoded, since the pause state comes apart
   * from the data.
   */
  #paused = false;
  readonly #remote: RemoteSimulator | null;

  constructor(remote: RemoteSimulator | null) {
    super();
    this.#remote = remote;
  }

  protected async attemptConnect(): Promise<void> {
    try {
      const { connection, applicationName } = await openConnection(this.#remote);
      // The provider may have been stopped during the wait. The handle is not yet set, so
      // closeLink could not reach this connection and it has to be closed here.
      if (this.stopped) {
        connection.close();
        return;
      }
      this.#handle = connection;
      this.reportConnected();
      console.log(`[sim] Connected to ${applicationName}`);
      registerDataDefinition(connection);
      subscribeToData(connection);
      subscribeToPause(connection);
      // Nothing is awaited between the subscriptions and this call, so no answer can arrive before
      // its handler is attached.
      this.#wireHandlers(connection);
    } catch (error) {
      this.reportFailure(friendlyConnectionError(error));
    }
  }

  protected closeLink(): void {
    try {
      // A close that throws is only logged, so that the handle is cleared in any case.
      this.#handle?.close();
    } catch (error) {
      console.error('[sim] error closing SimConnect handle:', error);
    }
    this.#handle = null;
  }

  #wireHandlers(connection: SimConnectConnection): void {
    connection.on('simObjectData', ({ requestID, data }) => {
      // Frames still arriving from a replaced or closed connection are ignored.
      if (connection === this.#handle && requestID === DATA_REQUEST_ID) this.#emitFrame(data);
    });
    connection.on('event', ({ clientEventId, data }) => {
      if (clientEventId === CLIENT_EVENT_PAUSE) this.#paused = data !== 0;
    });
    connection.on('quit', () => this.#lost(connection, 'MSFS closed'));
    connection.on('close', () => this.#lost(connection, 'Lost the connection to MSFS'));
    // Only logged, because a socket closes after an error and the close handler reports the loss.
    connection.on('error', (error) => console.warn('[sim] SimConnect socket error:', error));
    connection.on('exception', ({ exception, sendId }) => {
      console.warn(`[sim] SimConnect exception ${exception} (sendId ${sendId})`);
    });
  }

  #emitFrame(data: RawBuffer): void {
    const frame = readSnapshotFrame(data, this.#paused);
    if (frame && isMeaningfulSnapshot(frame)) this.emitSimEvent({ type: 'snapshot', data: roundSnapshot(frame) });
  }

  #lost(connection: SimConnectConnection, reason: string): void {
    // A loss counts once per connection. After a quit notice the handle is already null when the
    // socket's close event arrives, so the reason stays 'MSFS closed'.
    if (connection !== this.#handle) return;
    this.closeLink();
    this.reportLoss(reason);
  }
}

function registerDataDefinition(connection: SimConnectConnection): void {
  const { SimConnectDataType } = simConnectLibrary();
  // SimConnect packs the values in the order in which they are added, so the order of
  // SIM_DATA_FIELDS fixes the layout of each frame.
  for (const { name, units, type } of SIM_DATA_FIELDS) {
    connection.addToDataDefinition(DATA_DEF_ID, name, units, SimConnectDataType[DATA_TYPES[type]]);
  }
}

/**
 * With six frames skipped, one in seven is sent: a simulator running at 35 frames a second
 * delivers five.
 */
function subscribeToData(connection: SimConnectConnection): void {
  const { DataRequestFlag, SimConnectConstants, SimConnectPeriod } = simConnectLibrary();
  connection.requestDataOnSimObject(
    DATA_REQUEST_ID,
    DATA_DEF_ID,
    SimConnectConstants.OBJECT_ID_USER,
    SimConnectPeriod.SIM_FRAME,
    DataRequestFlag.DATA_REQUEST_FLAG_DEFAULT,
    0,
    FRAME_INTERVAL,
  );
}

// Every kind of pause freezes the flight alike, so the plain event serves; its current state follows at once.
function subscribeToPause(connection: SimConnectConnection): void {
  connection.subscribeToSystemEvent(CLIENT_EVENT_PAUSE, 'Pause');
}
