/*
 * Drives a separate program process through two sockets: a page socket for requests, answers and
 * pushes, and a simulated Bridge for flight frames. Incoming messages are re-emitted on one
 * emitter, where `send` waits for its request's id and `show` for the snapshot push. When the page
 * socket closes, one abort signal ends the waits in progress and those begun later, and they
 * surface as `ProgramGoneError`.
 */
import { EventEmitter, once } from 'node:events';
import { basename, dirname } from 'node:path';
import type { WebSocket } from 'ws';
import { browserShell, type PageDialog, type SocketMessage } from '#api/browserShell.ts';
import { readSocketMessage } from '#api/socketText.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';
import { startBridgeServer } from '#tools/fake-sim/wire/bridgeServer.ts';
import { LOOPBACK, type WireServer } from '#tools/fake-sim/wire/loopback.ts';
import { openPageSocket } from '#tools/openPageSocket.ts';
import type { ProgramProcess } from './ProgramProcess.ts';
import { Rig } from './Rig.ts';

/**
 * A type of its own lets callers tell a dead program from a refused request, which arrives as a
 * plain Error.
 */
export class ProgramGoneError extends Error {}

/** The real program over its real transport: admitted like a browser, and flown over a Bridge socket. */
export class ProcessRig extends Rig {
  readonly program: ProgramProcess;
  readonly #socket: WebSocket;
  readonly #bridge: WireServer;
  /** Answers under their request's id, and pushes under their channel. */
  readonly #heard = new EventEmitter();
  readonly #gone = new AbortController();
  #nextId = 1;
  #chosen = '';

  /**
   * The order matters: the program must be listening before the page socket opens, and the Bridge
   * server must have its port before the program is told to connect to it.
   */
  static async connect(program: ProgramProcess, dataDir: string): Promise<ProcessRig> {
    const address = await program.launchAddress();
    if (!address) throw new Error(`The program did not start:\n${program.output}`);
    const socket = await openPageSocket(address);
    const rig = new ProcessRig(dataDir, program, socket, await startBridgeServer());
    await rig.ask('sim:apply-config', { kind: 'bridge', host: LOOPBACK, port: rig.#bridge.port });
    return rig;
  }

  private constructor(dataDir: string, program: ProgramProcess, socket: WebSocket, bridge: WireServer) {
    super(dataDir);
    this.program = program;
    this.#socket = socket;
    this.#bridge = bridge;
    socket.on('message', (raw) => this.#receive(readSocketMessage(raw.toString())));
    // An 'error' event without a listener would be thrown in this process. Terminating leads to
    // 'close', where the waits are ended.
    socket.on('error', () => socket.terminate());
    socket.on('close', () => {
      this.#gone.abort();
      void bridge.close();
    });
    // Stays subscribed for the life of the rig, because a chooser opens while the request that
    // caused it is still waiting for its answer.
    this.#heard.on(browserShell.onDialogs.channel, (open: PageDialog[]) => this.#answerChooser(open));
  }

  async send({ channel, args }: { channel: string; args: unknown[] }): Promise<unknown> {
    const id = this.#post(channel, args);
    // The wait is set up in the same turn as the post, so the answer cannot arrive before anyone
    // listens for it.
    const answer = (await this.#next(String(id))) as SocketMessage;
    if (answer.kind === 'failure') throw new Error(answer.message);
    return answer.kind === 'result' ? answer.result : undefined;
  }

  async show(frame: SimSnapshot): Promise<void> {
    // The frame's scripted time is replaced, since the other process runs on the real clock.
    this.#bridge.send({ ...frame, timestamp: Date.now() });
    await this.#next('sim:snapshot');
  }

  choose(path: string): void {
    // Kept until replaced, so it has to be set before the request that opens the chooser, and
    // later choosers get the same answer.
    this.#chosen = path;
  }

  #post(channel: string, args: unknown[]): number {
    const id = this.#nextId++;
    this.#socket.send(JSON.stringify({ id, channel, args }));
    return id;
  }

  async #next(name: string): Promise<unknown> {
    try {
      // `once` resolves to the list of emitted arguments, of which the first is wanted. It rejects
      // straight away if the signal has already been aborted.
      return (await once(this.#heard, name, { signal: this.#gone.signal }))[0];
    } catch (cause) {
      throw new ProgramGoneError(`The program has gone:\n${this.program.output.slice(-600)}`, { cause });
    }
  }

  #receive(message: SocketMessage): void {
    // A push spreads its payload as arguments. Answers go out under the id as text, so request 7
    // is heard as '7', and the hello message is dropped.
    if (message.kind === 'push') this.#heard.emit(message.channel, ...message.payload);
    else if (message.kind !== 'hello') this.#heard.emit(String(message.id), message);
  }

  #answerChooser(open: PageDialog[]): void {
    const chooser = open.find(({ kind }) => kind === 'chooser');
    // For /tmp/a/export-0.vlcareer the folder is /tmp/a and the name export-0.vlcareer.
    const pick = { folder: dirname(this.#chosen), name: basename(this.#chosen) };
    if (chooser) this.#post(browserShell.answerChooser.channel, [chooser.id, pick]);
  }
}
