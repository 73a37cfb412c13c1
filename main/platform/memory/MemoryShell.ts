import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { DesktopNotification, FileDialog, MessageBox } from '#api/desktop.ts';
import type { PushChannel, PushPayload, RequestArgs, RequestChannel, RequestResult } from '#api/table.ts';
import { followRedirects } from '../followRedirects.ts';
import { RequestRouter } from '../RequestRouter.ts';
import { installShell, type RequestHandler, type Shell, type ShellWindow, type WindowHooks } from '../shell.ts';
import type { Updater } from '../updater.ts';

export interface MemoryShellOptions {
  /** A fresh temporary folder by default, removed when the process ends. */
  userDataDir?: string;
  resourceDir?: string;
  isDevelopment?: boolean;
  platform?: NodeJS.Platform;
  appVersion?: string;
  updater?: Updater;
}

type Responder = (url: URL, init: RequestInit) => Response | Promise<Response>;

/** A desktop for tests and tools: it records what it is asked to show and answers from a script. */
export class MemoryShell implements Shell {
  readonly runtime = { name: 'memory', version: '1' };
  readonly locale = 'en-GB';
  readonly homeDir = '/home/pilot';
  readonly platform: NodeJS.Platform;
  readonly appVersion: string;
  readonly isDevelopment: boolean;
  readonly userDataDir: string;
  readonly resourceDir: string;
  readonly documentsDir: string;
  readonly updater: Updater | null;
  readonly router = new RequestRouter();

  readonly pushes: { channel: string; payload: unknown[] }[] = [];
  readonly messageBoxes: MessageBox[] = [];
  readonly errorBoxes: { title: string; text: string }[] = [];
  readonly fileDialogs: FileDialog[] = [];
  readonly notifications: DesktopNotification[] = [];
  readonly openedLinks: string[] = [];
  readonly revealedPaths: string[] = [];
  readonly httpRequests: { url: URL; init: RequestInit }[] = [];

  /** What the next choosers answer, in order; they are cancelled when it is empty. */
  readonly pickedPaths: string[] = [];
  /** The buttons that the next message boxes answer, in order; they are dismissed when it is empty. */
  readonly pressedButtons: string[] = [];
  /** Answers HTTP requests. Until a test sets it there is no network. */
  respond: Responder = () => Promise.reject(new TypeError('fetch failed'));

  /** No whole number, as on a real PC. A fake clock that is set, not advanced, leaves this alone. */
  uptimeMs = (): number => performance.now() * 1.000_001;

  focused = true;
  displaySleepBlocks = 0;
  exitCode: number | null = null;
  windowHooks: WindowHooks | null = null;
  window: ShellWindow | null = this.#createWindow();

  #quit = { mayQuit: async () => true, shutDown: () => {} };
  readonly #listeners = new Map<string, () => void>();

  constructor(options: MemoryShellOptions = {}) {
    this.platform = options.platform ?? 'win32';
    this.appVersion = options.appVersion ?? '1.0.0';
    this.isDevelopment = options.isDevelopment ?? true;
    this.userDataDir = options.userDataDir ?? temporaryFolder();
    this.resourceDir = options.resourceDir ?? join(import.meta.dirname, '../../../resources');
    this.documentsDir = join(this.userDataDir, 'documents');
    this.updater = options.updater ?? null;
  }

  /** Calls a channel as the page would: arguments and result are copied, and a failure carries the wrapper text. */
  request = async <C extends RequestChannel>(channel: C, ...args: RequestArgs<C>): Promise<RequestResult<C>> =>
    structuredClone(await this.router.answer(channel, structuredClone(args))) as RequestResult<C>;

  /** The payloads pushed on one channel so far. */
  pushed<C extends PushChannel>(channel: C): PushPayload<C>[] {
    return this.pushes.filter((push) => push.channel === channel).map((push) => push.payload as PushPayload<C>);
  }

  emit(notice: 'resume' | 'unlock-screen' | 'activate' | 'second-launch'): void {
    this.#listeners.get(notice)?.();
  }

  /** Quits as the player would; false when the exit guard held it back. */
  async quit(): Promise<boolean> {
    if (!(await this.#quit.mayQuit())) return false;
    this.terminate();
    return true;
  }

  /** Shuts down in good order without asking. */
  terminate(): void {
    if (this.exitCode !== null) return;
    this.#quit.shutDown();
    this.exit(0);
  }

  async acquireSingleInstanceLock(onSecondLaunch: () => void): Promise<boolean> {
    this.#listeners.set('second-launch', onSecondLaunch);
    return true;
  }

  async whenReady(): Promise<void> {}

  setAboutPanel(): void {}

  onQuit(mayQuit: () => Promise<boolean>, shutDown: () => void): void {
    this.#quit = { mayQuit, shutDown };
  }

  onActivate(listener: () => void): void {
    this.#listeners.set('activate', listener);
  }

  onPower(notice: 'resume' | 'unlock-screen', listener: () => void): void {
    this.#listeners.set(notice, listener);
  }

  exit(code: number): void {
    this.exitCode = code;
  }

  openWindow(hooks: WindowHooks): void {
    this.windowHooks = hooks;
    this.window = this.#createWindow();
    queueMicrotask(() => hooks.loaded());
  }

  serve(channel: string, handler: RequestHandler): void {
    this.router.serve(channel, handler);
  }

  async showMessageBox(box: MessageBox): Promise<number> {
    this.messageBoxes.push(box);
    const pressed = this.pressedButtons.shift();
    return pressed === undefined ? (box.cancelId ?? 0) : box.buttons.indexOf(pressed);
  }

  async showErrorBox(title: string, text: string): Promise<void> {
    this.errorBoxes.push({ title, text });
  }

  showOpenDialog = async (dialog: FileDialog): Promise<string | null> => {
    this.fileDialogs.push(dialog);
    return this.pickedPaths.shift() ?? null;
  };
  showSaveDialog = this.showOpenDialog;
  showFolderDialog = this.showOpenDialog;

  revealInFolder(path: string): void {
    this.revealedPaths.push(path);
  }

  async openExternal(address: string): Promise<void> {
    this.openedLinks.push(address);
  }

  notify(notification: DesktopNotification): void {
    this.notifications.push(notification);
  }

  blockDisplaySleep(): () => void {
    this.displaySleepBlocks += 1;
    return () => {
      this.displaySleepBlocks -= 1;
    };
  }

  fetch(address: string, init: RequestInit): Promise<Response> {
    const send = async (hop: Parameters<typeof fetch>[0]) => {
      const url = new URL(String(hop));
      this.httpRequests.push({ url, init });
      return this.respond(url, init);
    };
    return followRedirects(send, address, init);
  }

  #createWindow(): ShellWindow {
    return {
      send: (channel, payload) => this.pushes.push({ channel, payload: structuredClone(payload) }),
      isFocused: () => this.focused,
      focus: () => {
        this.focused = true;
      },
      minimize: () => {
        this.focused = false;
      },
      toggleMaximize: () => {},
      close: () => void this.#closeWindow(),
    };
  }

  async #closeWindow(): Promise<void> {
    if (this.windowHooks && !(await this.windowHooks.mayClose())) return;
    this.window = null;
    this.windowHooks?.closed();
  }
}

export function installMemoryShell(options?: MemoryShellOptions): MemoryShell {
  const shell = new MemoryShell(options);
  installShell(shell);
  return shell;
}

let temporaryRoot: string | undefined;

function temporaryFolder(): string {
  if (temporaryRoot === undefined) {
    // A test run names one folder for all its workers and removes it itself.
    const root = mkdtempSync(join(process.env.VL_TEST_FOLDER ?? tmpdir(), 'velantra-'));
    process.once('exit', () => rmSync(root, { recursive: true, force: true, maxRetries: 3 }));
    temporaryRoot = root;
  }
  return mkdtempSync(join(temporaryRoot, 'data-'));
}
