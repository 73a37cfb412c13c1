// Takes the place of the `electron` module in the program's own process. It follows Electron's type definitions and
// their notes, for as much as the program uses; `desk` is what a player and the system could see and do.
import { EventEmitter } from 'node:events';
import { existsSync, readFileSync } from 'node:fs';
import { runInNewContext } from 'node:vm';
import type * as Electron from 'electron';
import type { Api } from '#api/createApi.ts';
import { ROOT } from '#tools/build/paths.ts';
import { deepFreeze, passToPage } from './passToPage.ts';

type Frame = { isMainFrame: boolean };
type Handler = (event: { senderFrame: Frame }, ...args: unknown[]) => unknown;
type RequestFilter = (details: { url: string }, proceed: (response: Electron.CallbackResponse) => void) => void;

const handlers = new Map<string, Handler>();
let quitting = false;

/** False when a listener prevented it. */
function emitCancellable(emitter: EventEmitter, name: string): boolean {
  let prevented = false;
  emitter.emit(name, {
    preventDefault() {
      prevented = true;
    },
  });
  return !prevented;
}

class Session {
  #spellingLanguages = ['en-US'];
  #filter: RequestFilter = (_details, proceed) => proceed({});
  // Until a handler is set, everything is granted.
  #check = (_contents: null, _permission: string, _origin: string, _asker: Frame) => true;
  #request = (_contents: null, _permission: string, answer: (granted: boolean) => void, _asker: Frame) => answer(true);

  /** It has told its listeners of itself before it looks for dictionaries. */
  constructor() {
    app.emit('session-created', this);
    setImmediate(() => desk.dictionaries.push(...this.#spellingLanguages));
  }

  readonly webRequest = {
    onBeforeRequest: (filter: RequestFilter) => {
      this.#filter = filter;
    },
  };

  setSpellCheckerLanguages(languages: string[]): void {
    this.#spellingLanguages = languages;
  }

  setPermissionCheckHandler(handler: () => boolean): void {
    this.#check = handler;
  }

  setPermissionRequestHandler(handler: () => void): void {
    this.#request = handler;
  }

  /** A web API checks first, and asks when the check fails. */
  async grants(permission: string, asker: Frame): Promise<boolean> {
    if (this.#check(null, permission, '', asker)) return true;
    return new Promise((answer) => this.#request(null, permission, answer, asker));
  }

  /** The answer tells nothing of the redirects that led to it. */
  async fetch(url: string): Promise<Response> {
    const { cancel } = await new Promise<Electron.CallbackResponse>((proceed) => this.#filter({ url }, proceed));
    if (cancel) throw new Error('net::ERR_BLOCKED_BY_CLIENT');
    desk.fetched.push(url);
    const next = desk.redirects.shift();
    return next ? this.fetch(next) : new Response(null, { status: 404 });
  }
}

let defaultSession: Session | undefined;
export const session = {
  get defaultSession(): Session {
    if (!defaultSession) throw new Error('Session can only be received when app is ready');
    return defaultSession;
  },
  fromPartition: () => new Session(),
};
export const net = { fetch: (url: string) => session.defaultSession.fetch(url) };

export class BrowserWindow extends EventEmitter {
  readonly options: Electron.BrowserWindowConstructorOptions;
  state: 'hidden' | 'normal' | 'minimized' | 'maximized' | 'destroyed' = 'hidden';
  readonly #pushes = new EventEmitter();
  readonly webContents = Object.assign(new EventEmitter(), {
    mainFrame: { isMainFrame: true },
    session: session.defaultSession,
    send: (channel: string, ...payload: unknown[]) => this.#pushes.emit(channel, {}, ...structuredClone(payload)),
    setWindowOpenHandler() {},
    reload: () => this.#load(),
  });

  constructor(options: Electron.BrowserWindowConstructorOptions) {
    super();
    this.options = options;
  }

  async loadFile(path: string): Promise<void> {
    if (!existsSync(path)) throw new Error('ERR_FILE_NOT_FOUND');
    await this.#load();
  }

  async #load(): Promise<void> {
    await new Promise(setImmediate);
    const api = this.runPreload(this.webContents.mainFrame);
    this.webContents.emit('did-finish-load');
    this.emit('ready-to-show');
    opened.resolve({ window: this, api });
  }

  /** Ends the page's process. The window stays, with nothing in it. */
  losePage(): void {
    opened = Promise.withResolvers();
    this.webContents.emit('render-process-gone', {}, { reason: 'crashed', exitCode: 5 });
  }

  /** As in a sandbox: a plain script, which can require Electron's page modules and nothing of Node. */
  runPreload(senderFrame: Frame): Api {
    const world: Record<string, unknown> = {};
    const electron = {
      contextBridge: {
        exposeInMainWorld(key: string, value: unknown) {
          if (key in world) throw new Error('Cannot bind an API on top of an existing property on the window object');
          world[key] = deepFreeze(passToPage(value));
        },
      },
      ipcRenderer: {
        invoke: (channel: string, ...args: unknown[]) => invoke(senderFrame, channel, args),
        on: this.#pushes.on.bind(this.#pushes),
        off: this.#pushes.off.bind(this.#pushes),
      },
    };
    function require(name: string) {
      if (name !== 'electron') throw new Error(`module not found: ${name}`);
      return electron;
    }
    const script = readFileSync(this.options.webPreferences?.preload ?? '', 'utf8');
    // Electron's page modules share the script's world, so that their errors are its own kind.
    runInNewContext(script, { require, console, process: { platform: process.platform }, Error });
    return world.api as Api;
  }

  show = () => this.#become('normal');
  minimize = () => this.#become('minimized');
  maximize = () => this.#become('maximized');
  unmaximize = () => this.#become('normal');
  isMaximized = () => this.state === 'maximized';
  isDestroyed = () => this.state === 'destroyed';
  isFocused = () => true;

  close(): void {
    if (!emitCancellable(this, 'close')) {
      quitting = false;
      return;
    }
    this.#become('destroyed');
    this.emit('closed');
    if (quitting) finishQuit();
    else app.emit('window-all-closed');
  }

  #become(state: BrowserWindow['state']): void {
    this.state = state;
  }
}

async function invoke(senderFrame: Frame, channel: string, args: unknown[]): Promise<unknown> {
  try {
    const handler = handlers.get(channel);
    if (!handler) throw new Error(`No handler registered for '${channel}'`);
    return structuredClone(await handler({ senderFrame }, ...structuredClone(args)));
  } catch (error) {
    throw new Error(`Error invoking remote method '${channel}': ${error}`);
  }
}

function finishQuit(): void {
  if (emitCancellable(app, 'will-quit')) process.exit(0);
}

let opened = Promise.withResolvers<{ window: BrowserWindow; api: Api }>();

export const desk = {
  /** The window with a page in it. */
  get opened() {
    return opened.promise;
  },
  /** The messages of the boxes shown so far. */
  boxes: [] as string[],
  /** What the next boxes and file choosers answer. */
  answers: [] as string[],
  fetched: [] as string[],
  /** The languages whose spelling dictionaries were downloaded. */
  dictionaries: [] as string[],
  /** What keeps the system from sleeping. */
  sleepBlockers: new Map<number, string>(),
  /** Where the next requests are sent on to. */
  redirects: [] as string[],
  quit: () => app.quit(),
  /** Windows shuts down, and ends the process as soon as the listeners have returned. */
  async endSession() {
    const { window } = await opened.promise;
    window.emit('session-end', { reasons: ['shutdown'] });
    process.kill(process.pid, 'SIGKILL');
  },
};

export const app = Object.assign(new EventEmitter(), { commandLine: { appendSwitch() {} } }, {
  isPackaged: true,
  getVersion: () => '1.0.0',
  getLocale: () => 'en-US',
  getAppPath: () => ROOT,
  getPath: () => process.env.STAND_IN_HOME ?? '',
  setName() {},
  setPath() {},
  setAppUserModelId() {},
  setAboutPanelOptions() {},
  requestSingleInstanceLock: () => true,
  async whenReady() {
    await new Promise(setImmediate);
    defaultSession ??= new Session();
  },
  exit: (code?: number) => process.exit(code),
  async quit() {
    const { window } = await opened.promise;
    quitting = emitCancellable(app, 'before-quit');
    if (quitting && window.isDestroyed()) finishQuit();
    else if (quitting) window.close();
  },
} satisfies Partial<Electron.App>);

export const ipcMain = {
  handle(channel: string, handler: Handler) {
    if (handlers.has(channel)) throw new Error(`Attempted to register a second handler for '${channel}'`);
    handlers.set(channel, handler);
  },
};

export const dialog = {
  /** The options come first where no window is given. */
  async showMessageBox(...given: [BrowserWindow, Electron.MessageBoxOptions] | [Electron.MessageBoxOptions]) {
    const { message, buttons = [] } = given.length === 1 ? given[0] : given[1];
    desk.boxes.push(message);
    return { response: buttons.indexOf(desk.answers.shift() ?? '') };
  },
  showOpenDialog: async () => ({ filePaths: desk.answers.splice(0, 1) }),
  showSaveDialog: async () => ({ filePath: desk.answers.shift() ?? '' }),
  showErrorBox: console.error,
};

/** A laptop's, less its task bar. */
const workAreaSize = { width: 1536, height: 816 };
export const screen = { getPrimaryDisplay: () => ({ workAreaSize }) };

export const Menu = { setApplicationMenu() {}, buildFromTemplate() {} };
export const Notification = { isSupported: () => false } satisfies Partial<typeof Electron.Notification>;
let lastBlocker = 0;
export const powerSaveBlocker = {
  start(type) {
    desk.sleepBlockers.set(++lastBlocker, type);
    return lastBlocker;
  },
  stop: (id) => desk.sleepBlockers.delete(id),
} satisfies Partial<Electron.PowerSaveBlocker>;
export const powerMonitor = new EventEmitter();
export const autoUpdater = new EventEmitter();
export const shell = {};
