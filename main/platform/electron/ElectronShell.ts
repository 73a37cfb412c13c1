/*
 * Carries out the `Shell` interface with Electron's own windows, dialogs, request channels, power
 * notices and network. Constructing it settles the data folder and the command-line switches,
 * which has to happen before Electron is ready. `openWindow` then fills `#native`, which the
 * window handle, the dialogs and the check on each request all read. `onQuit` leaves its clean-up
 * in `#shutDown`, which an ordinary quit and the end of a Windows session both run, whichever
 * comes first.
 */
import { mkdirSync } from 'node:fs';
import { uptime } from 'node:os';
import { join } from 'node:path';
import {
  app,
  type BrowserWindow,
  dialog,
  ipcMain,
  Menu,
  Notification,
  net,
  powerMonitor,
  powerSaveBlocker,
  type Session,
  shell,
} from 'electron';
import type { DesktopNotification, FileDialog, MessageBox } from '#api/desktop.ts';
import { SECOND_MS } from '#shared/math/durations.ts';
import { isHttpsUrl } from '../http.ts';
import { acquireInstanceLock } from '../instanceLock.ts';
import type { RequestHandler, Shell, ShellWindow, WindowHooks } from '../shell.ts';
import { userDataFolder } from '../userDataFolder.ts';
import { createWindow } from './createWindow.ts';
import { createElectronUpdater } from './electronUpdater.ts';
import { httpsOnlySession } from './httpsOnlySession.ts';

/** The installable program's desktop. */
export class ElectronShell implements Shell {
  readonly runtime = { name: 'electron', version: process.versions.electron };
  readonly platform = process.platform;
  readonly appVersion = app.getVersion();
  readonly isDevelopment = !app.isPackaged;
  /**
   * Field initialisers run from top to bottom, so `isDevelopment` must stay above this line, and
   * `resourceDir` above `#iconPath`.
   */
  readonly userDataDir = userDataFolder(app.getPath('appData'), this.isDevelopment);
  readonly resourceDir = join(app.isPackaged ? process.resourcesPath : app.getAppPath(), 'resources');
  readonly homeDir = app.getPath('home');
  readonly updater = createElectronUpdater();
  readonly #iconPath = join(this.resourceDir, 'icon.png');
  /**
   * Null until `openWindow` and again once the window has closed; dialogs then open without a
   * parent, and requests are refused.
   */
  #native: BrowserWindow | null = null;
  #httpsOnly: Session | undefined;
  #shutDown = () => {};

  constructor() {
    app.setName('Velantra');
    mkdirSync(this.userDataDir, { recursive: true });
    // The folder is made first because `setPath` refuses one that does not exist. Set any later
    // than "ready", Electron would already have put its session data in the default place.
    app.setPath('userData', this.userDataDir);
    // Each session fetches its spelling dictionaries from a third party as soon as it exists, the first one at "ready".
    app.on('session-created', (created) => created.setSpellCheckerLanguages([]));
    // Without it, Linux has no voice for the tour.
    if (this.platform === 'linux') app.commandLine.appendSwitch('enable-speech-dispatcher');
    // Keeps a hidden or covered window running at full speed while it is driven through a
    // debugging port.
    if (this.isDevelopment && process.env.VL_DEBUG_PORT) {
      app.commandLine.appendSwitch('disable-renderer-backgrounding');
      app.commandLine.appendSwitch('disable-backgrounding-occluded-windows');
    }
  }

  get documentsDir(): string {
    try {
      return app.getPath('documents');
    } catch (error) {
      // Windows fails the question when the folder was moved to a drive or share that is not there.
      console.warn('[shell] no documents folder:', error);
      return this.homeDir;
    }
  }

  get locale(): string {
    return app.getLocale();
  }

  get window(): ShellWindow | null {
    const native = this.#native;
    // Each read builds a new handle around the window of that moment, so a handle kept past a
    // close still points at the old one.
    if (!native || native.isDestroyed()) return null;
    return {
      // The payload is spread into separate arguments, which the preload script gathers up again
      // for its listener.
      send: (channel, payload) => native.webContents.send(channel, ...payload),
      isFocused: () => native.isFocused(),
      focus: () => {
        if (native.isMinimized()) native.restore();
        native.focus();
      },
      minimize: () => native.minimize(),
      toggleMaximize: () => (native.isMaximized() ? native.unmaximize() : native.maximize()),
      close: () => native.close(),
    };
  }

  async acquireSingleInstanceLock(onSecondLaunch: () => void): Promise<boolean> {
    // Both locks share this callback. Electron's is asked first, and when it refuses, the socket
    // lock is not tried.
    app.on('second-instance', onSecondLaunch);
    // Electron's own lock does not see the browser shell, which opens the same careers.
    return app.requestSingleInstanceLock() && acquireInstanceLock(this.userDataDir, onSecondLaunch);
  }

  async whenReady(): Promise<void> {
    await app.whenReady();
    if (this.platform === 'win32') app.setAppUserModelId('com.velantra');
    // `app.dock` exists only on macOS.
    app.dock?.setIcon(this.#iconPath);
    // The default menu carries the reload and developer-tools shortcuts; macOS needs one for copy, paste and quit.
    if (this.isDevelopment) return;
    const macMenu = () => Menu.buildFromTemplate([{ role: 'appMenu' }, { role: 'editMenu' }, { role: 'windowMenu' }]);
    // Null takes the menu away altogether on Windows and Linux.
    Menu.setApplicationMenu(this.platform === 'darwin' ? macMenu() : null);
  }

  setAboutPanel(applicationName: string, applicationVersion: string): void {
    app.setAboutPanelOptions({ applicationName, applicationVersion });
  }

  /**
   * The first `before-quit` is cancelled while `mayQuit` is asked. A yes sets `allowed` and quits
   * again, and this second round passes through to `will-quit`, where the clean-up runs. After a
   * no, `allowed` stays false, so the next attempt asks again.
   */
  onQuit(mayQuit: () => Promise<boolean>, shutDown: () => void): void {
    let allowed = false;
    app.on('window-all-closed', () => {
      // On macOS the program lives on without windows, unless a quit has already been agreed to.
      if (allowed || this.platform !== 'darwin') app.quit();
    });
    app.on('before-quit', async (event) => {
      if (allowed) return;
      // Must come before the `await`: Electron looks at the cancellation as soon as the listener
      // returns its promise.
      event.preventDefault();
      allowed = await mayQuit();
      // Not from within this notice, whose cancellation would undo the new quit.
      if (allowed) setImmediate(() => app.quit());
    });
    this.#shutDown = () => {
      // Swapped for an empty function before the call, so that `session-end` followed by
      // `will-quit` cleans up once, not twice.
      this.#shutDown = () => {};
      shutDown();
    };
    app.on('will-quit', () => this.#shutDown());
  }

  onActivate(listener: () => void): void {
    app.on('activate', listener);
  }

  onPower(notice: 'resume' | 'unlock-screen', listener: () => void): void {
    if (notice === 'resume') powerMonitor.on('resume', listener);
    else powerMonitor.on('unlock-screen', listener);
  }

  uptimeMs(): number {
    return uptime() * SECOND_MS;
  }

  /**
   * Ends without asking: `app.exit` sends neither `before-quit` nor `will-quit`, so nothing given
   * to `onQuit` runs.
   */
  exit(code: number): void {
    app.exit(code);
  }

  openWindow(hooks: WindowHooks): void {
    this.#native = createWindow(hooks, this.#iconPath).on('closed', () => {
      // Cleared before the hook is told, so that `window` already reads null inside it.
      this.#native = null;
      hooks.closed();
    });
    // At shutdown or log-off Windows sends neither `before-quit` nor `will-quit`, and then ends the process itself.
    this.#native.on('session-end', () => this.#shutDown());
  }

  serve(channel: string, handler: RequestHandler): void {
    ipcMain.handle(channel, (event, ...args) => {
      // The page embeds a remote frame, which must never be answered.
      if (!this.#native || event.senderFrame !== this.#native.webContents.mainFrame) {
        throw new Error('Only the main window may make requests.');
      }
      // What the handler returns settles the page's `invoke`; a throw or a rejection reaches the
      // page as a failed request.
      return handler(args);
    });
  }

  async showMessageBox(box: MessageBox): Promise<number> {
    // `noLink` stops Windows from turning the buttons into large command links. The answer is the
    // index of the pressed one in `buttons`.
    const options = { ...box, noLink: true };
    const answer = await (this.#native ? dialog.showMessageBox(this.#native, options) : dialog.showMessageBox(options));
    return answer.response;
  }

  async showErrorBox(title: string, text: string): Promise<void> {
    dialog.showErrorBox(title, text);
  }

  showOpenDialog(options: FileDialog): Promise<string | null> {
    return this.#pick(options, 'openFile');
  }

  showFolderDialog(options: FileDialog): Promise<string | null> {
    return this.#pick(options, 'openDirectory');
  }

  async showSaveDialog(options: FileDialog): Promise<string | null> {
    const answer = await (this.#native ? dialog.showSaveDialog(this.#native, options) : dialog.showSaveDialog(options));
    return answer.filePath || null;
  }

  revealInFolder(path: string): void {
    shell.showItemInFolder(path);
  }

  openExternal(address: string): Promise<void> {
    return shell.openExternal(address);
  }

  notify(notification: DesktopNotification): void {
    if (Notification.isSupported()) new Notification(notification).show();
  }

  blockDisplaySleep(): () => void {
    const id = powerSaveBlocker.start('prevent-display-sleep');
    // Each call has its own id, so releasing one block leaves the others in force.
    return () => void powerSaveBlocker.stop(id);
  }

  fetch(address: string, init: RequestInit): Promise<Response> {
    // An address that starts on HTTPS goes through the session that cancels every other scheme, so
    // a redirect from `https:` to `http:` fails. Other addresses use the default session. The
    // guarded one is made at the first such request, since sessions cannot be had before "ready".
    if (!isHttpsUrl(address)) return net.fetch(address, init);
    this.#httpsOnly ??= httpsOnlySession();
    return this.#httpsOnly.fetch(address, init);
  }

  /**
   * Without `multiSelections` the user can choose one path at most; a cancelled dialog gives an
   * empty list, hence null.
   */
  async #pick(request: FileDialog, what: 'openFile' | 'openDirectory'): Promise<string | null> {
    const options = { ...request, properties: [what] };
    const answer = await (this.#native ? dialog.showOpenDialog(this.#native, options) : dialog.showOpenDialog(options));
    return answer.filePaths[0] ?? null;
  }
}
