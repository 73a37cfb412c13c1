import { EventEmitter, once } from 'node:events';
import type { WebSocket } from 'ws';
import { readSocketMessage } from '#api/socketText.ts';
import type { RequestArgs, RequestChannel, RequestResult } from '#api/table.ts';
import type { FlightPlan } from '#tools/fake-sim/flight/flightPlan.ts';
import { scriptedFlight } from '#tools/fake-sim/scriptedFlight.ts';
import { startBridgeServer } from '#tools/fake-sim/wire/bridgeServer.ts';
import { LOOPBACK, type WireServer } from '#tools/fake-sim/wire/loopback.ts';
import { openPageSocket } from '#tools/openPageSocket.ts';
import { BuiltProgram } from './BuiltProgram.ts';

export const FRAME_MS = 100;

/** Few enough that the program's keep-alive gets its answer before its clock has run past the deadline. */
const FRAMES_PER_BATCH = 20;
/** The probe hands over its readings this often, so that they do not pile up in the measured process. */
const FRAMES_PER_READING = 6000;

interface Reading {
  costsMs: number[];
  rssBytes: number;
}

/** What each frame cost, up to and including the one that completed the flight, and the memory in use after it. */
type FlownLeg = Reading;

/**
 * The built program between a fake Bridge and a stand-in for the page, both on real sockets. Its clock moves only with
 * the frames, so that a long flight takes as long as its work does.
 */
export class ClockedProgram {
  readonly #program: BuiltProgram;
  readonly #bridge: WireServer;
  readonly #page: WebSocket;
  /** Emits pushes under their channel and answers under their request's id. */
  readonly #heard = new EventEmitter();
  #now: number;
  #nextId = 1;

  static async start(userDataDir: string, now: number): Promise<ClockedProgram> {
    const program = new BuiltProgram(userDataDir, {
      env: {
        NODE_OPTIONS: `--import=${new URL('../probes/frameProbe.mjs', import.meta.url)}`,
        FRAME_PROBE: JSON.stringify({ now, frameMs: FRAME_MS }),
      },
    });
    const bridge = await startBridgeServer();
    const clocked = new ClockedProgram(program, bridge, await openPageSocket(await program.launchAddress), now);
    let state = await clocked.request('sim:apply-config', { kind: 'bridge', host: LOOPBACK, port: bridge.port });
    while (state.status !== 'connected') state = await clocked.request('sim:get-state');
    return clocked;
  }

  private constructor(program: BuiltProgram, bridge: WireServer, page: WebSocket, now: number) {
    this.#program = program;
    this.#bridge = bridge;
    this.#page = page;
    this.#now = now;
    page.on('message', (text) => {
      const message = readSocketMessage(text.toString());
      if (message.kind === 'push') this.#heard.emit(message.channel);
      else if (message.kind !== 'hello') this.#heard.emit(String(message.id), message);
    });
  }

  get output(): string {
    return this.#program.output;
  }

  async request<C extends RequestChannel>(channel: C, ...args: RequestArgs<C>): Promise<RequestResult<C>> {
    const id = this.#nextId++;
    this.#page.send(JSON.stringify({ id, channel, args }));
    const [answer] = await once(this.#heard, String(id));
    if (answer.kind === 'failure') throw new Error(answer.message);
    return answer.result;
  }

  /** Flies the accepted flight from gate to gate. */
  async fly(plan: FlightPlan, speed = 1): Promise<FlownLeg> {
    let [sent, passedOn, completedAfter] = [0, 0, 0];
    this.#heard.on('sim:snapshot', () => passedOn++);
    this.#heard.once('flight-completed', () => {
      completedAfter = passedOn;
    });
    const readings: Reading[] = [];
    const catchUp = async () => {
      while (passedOn < sent) await once(this.#heard, 'sim:snapshot');
    };
    for (const frame of scriptedFlight(plan, { frameIntervalMs: FRAME_MS, speed, startAt: this.#now + FRAME_MS })) {
      this.#bridge.send(frame);
      this.#now = frame.timestamp;
      if (++sent % FRAMES_PER_BATCH === 0) await catchUp();
      if (sent % FRAMES_PER_READING === 0) readings.push(await this.#read());
    }
    await catchUp();
    if (await this.request('active-flight:get')) throw new Error(`The flight did not complete:\n${this.output}`);
    this.#heard.removeAllListeners();
    const last = await this.#read();
    const costsMs = [...readings, last].flatMap((reading) => reading.costsMs).slice(0, completedAfter);
    return { costsMs, rssBytes: last.rssBytes };
  }

  async [Symbol.asyncDispose](): Promise<void> {
    this.#page.terminate();
    await this.#program[Symbol.asyncDispose]();
    await this.#bridge.close();
  }

  async #read(): Promise<Reading> {
    this.#program.process.send('read');
    const [reading] = await once(this.#program.process, 'message');
    return reading;
  }
}
