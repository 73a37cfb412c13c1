import { type ChildProcess, spawn } from 'node:child_process';
import type { Readable, Writable } from 'node:stream';
import { setTimeout as delay } from 'node:timers/promises';
import { errorMessage } from '#shared/errorMessage.ts';
import { appWindowArguments } from './browserArguments.ts';

/** Windows allows a process about five seconds once its console has been closed. */
const CLOSE_WAIT_MS = 3_000;

interface DevToolsMessage {
  id?: number;
  result?: unknown;
  error?: { message: string };
  method?: string;
  params?: { targetId?: string; status?: string; targetInfo?: { targetId: string; type: string } };
}

interface AppWindowPlace {
  windowId: number;
  bounds: { windowState: string };
}

export interface AppWindowOptions {
  program: string;
  /** What the window opens, and from where it is led on to the program's own page. */
  launchPage: string;
  /** Of the program's own page. */
  origin: string;
  profileDir: string;
}

export interface AppWindowEvents {
  closed(): void;
  crashed(reason: string): void;
  /** The browser ended without ever telling of a page. */
  failed(reason: string): void;
}

/**
 * The page as an app window of a Chromium browser, steered over the DevTools pipe so that no port is opened. A PC's
 * policy can keep the browser from reading the pipe, so the page must come and go without it.
 */
export class AppWindow {
  readonly #browser: ChildProcess;
  readonly #events: AppWindowEvents;
  readonly #awaited = new Map<number, (message: DevToolsMessage) => void>();
  readonly #exit = Promise.withResolvers<void>();
  #nextId = 1;
  #targetId: string | null = null;
  #ended = false;

  constructor({ program, launchPage, origin, profileDir }: AppWindowOptions, events: AppWindowEvents) {
    this.#events = events;
    this.#browser = spawn(program, browserArguments(launchPage, profileDir), {
      stdio: ['ignore', 'ignore', 'ignore', 'pipe', 'pipe'],
    });
    this.#browser.on('error', (error) => this.#end(error.message));
    this.#browser.on('exit', (code) => this.#end(`it exited with code ${code}`));
    for (const pipe of this.#browser.stdio) pipe?.on('error', (error) => this.#end(error.message));
    readMessages(this.#browser.stdio[4] as Readable, (message) => this.#receive(message));
    this.#attempt(async () => {
      await this.#call('Target.setDiscoverTargets', { discover: true });
      await this.#call('Browser.grantPermissions', {
        origin,
        permissions: ['notifications', 'wakeLockScreen', 'clipboardSanitizedWrite'],
      });
    });
  }

  /** False where the browser does not read the pipe. */
  get isSteered(): boolean {
    return this.#targetId !== null;
  }

  focus(): void {
    const target = { targetId: this.#targetId };
    this.#attempt(async () => {
      const { windowId, bounds } = await this.#call<AppWindowPlace>('Browser.getWindowForTarget', target);
      // Not every system restores a minimised window that is activated.
      if (bounds.windowState === 'minimized')
        await this.#call('Browser.setWindowBounds', { windowId, bounds: { windowState: 'normal' } });
      await this.#call('Target.activateTarget', target);
    });
  }

  /** Leaves no way back. */
  goTo(address: string): void {
    this.#attempt(async () => {
      const target = { targetId: this.#targetId, flatten: true };
      const { sessionId } = await this.#call<{ sessionId: string }>('Target.attachToTarget', target);
      await this.#call('Runtime.evaluate', { expression: `location.replace('${address}')` }, sessionId);
      await this.#call('Target.detachFromTarget', { sessionId });
    });
  }

  /** Waits for the browser to save the page's local storage: Windows kills it the moment this process ends. */
  async close(): Promise<void> {
    if (this.#ended) return;
    this.#attempt(() => this.#call('Browser.close'));
    await Promise.race([this.#exit.promise, delay(CLOSE_WAIT_MS)]);
  }

  /** For a browser that does not read the pipe, and so does not see it closed. */
  kill(): void {
    this.#browser.kill();
  }

  #attempt(action: () => Promise<unknown>): void {
    action().catch((error) => console.warn('[shell] the window did not obey:', errorMessage(error)));
  }

  #call<Result>(method: string, params: object = {}, sessionId?: string): Promise<Result> {
    const id = this.#nextId++;
    (this.#browser.stdio[3] as Writable).write(`${JSON.stringify({ id, sessionId, method, params })}\0`);
    return new Promise((resolve, reject) => {
      this.#awaited.set(id, ({ result, error }) =>
        error ? reject(new Error(error.message)) : resolve(result as Result),
      );
    });
  }

  #receive(message: DevToolsMessage): void {
    const { id, method, params } = message;
    if (id !== undefined) {
      this.#awaited.get(id)?.(message);
      this.#awaited.delete(id);
    } else if (method === 'Target.targetCreated' && params?.targetInfo?.type === 'page') {
      this.#targetId ??= params.targetInfo.targetId;
    } else if (params?.targetId === this.#targetId) {
      if (method === 'Target.targetCrashed') this.#events.crashed(params.status ?? 'crashed');
      // On macOS the browser outlives its last window.
      if (method === 'Target.targetDestroyed') void this.close();
    }
  }

  #end(reason: string): void {
    if (this.#ended) return;
    this.#ended = true;
    this.#exit.resolve();
    if (this.#targetId === null) this.#events.failed(reason);
    else this.#events.closed();
  }
}

function browserArguments(launchPage: string, profileDir: string): string[] {
  return [
    ...appWindowArguments(launchPage, profileDir),
    '--remote-debugging-pipe',
    // Any size given here could be larger than the screen.
    '--start-maximized',
    ...(process.env.VL_DEVTOOLS === '1' ? ['--auto-open-devtools-for-tabs'] : []),
  ];
}

function readMessages(pipe: Readable, onMessage: (message: DevToolsMessage) => void): void {
  let rest = '';
  pipe.setEncoding('utf8').on('data', (text: string) => {
    const messages = (rest + text).split('\0');
    rest = messages.pop() ?? '';
    for (const message of messages) onMessage(JSON.parse(message));
  });
}
