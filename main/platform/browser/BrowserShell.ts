import { existsSync, rmSync } from 'node:fs';
import type { RequestListener } from 'node:http';
import { homedir, uptime } from 'node:os';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { WebSocket } from 'ws';
import { browserShell } from '#api/browserShell.ts';
import type { DesktopNotification, FileDialog, MessageBox } from '#api/desktop.ts';
import { errorMessage } from '#shared/errorMessage.ts';
import { SECOND_MS } from '#shared/math/durations.ts';
import { followRedirects } from '../followRedirects.ts';
import { acquireInstanceLock } from '../instanceLock.ts';
import { RequestRouter } from '../RequestRouter.ts';
import type { RequestHandler, Shell, ShellWindow, WindowHooks } from '../shell.ts';
import { AppWindow } from './AppWindow.ts';
import { handOverAddress, takeAddress } from './addressHandover.ts';
import { openErrorWindow } from './errorWindow.ts';
import { findBrowser } from './findBrowser.ts';
import { listenOnKeptPort } from './keptPort.ts';
import { writeLaunchPage } from './launchPage.ts';
import { PageDialogs } from './PageDialogs.ts';
import { PageLink } from './PageLink.ts';
import { PageServer } from './PageServer.ts';
import { watchForResume } from './resumeWatch.ts';
import { openAddress, revealPath } from './systemOpener.ts';

/** How long a tab of the default browser may be away, reloading say, before it counts as closed. */
const TAB_GRACE_MS = 10_000;
/** A window that has not followed its launch page by then was most likely kept from reading it. A browser can be slow. */
const PAGE_WAITS_MS = [3_000, 10_000];

export interface BrowserShellOptions {
  appVersion: string;
  isDevelopment: boolean;
  userDataDir: string;
  resourceDir: string;
  /** False only prints the launch address. */
  showWindow: boolean;
  servePage: RequestListener;
}

/** The desktop made of Node and an installed browser. */
export class BrowserShell implements Shell {
  readonly runtime = { name: 'node', version: process.versions.node };
  readonly platform = process.platform;
  readonly homeDir = homedir();
  readonly documentsDir = [join(homedir(), 'Documents')].find((folder) => existsSync(folder)) ?? homedir();
  readonly updater = null;
  readonly appVersion: string;
  readonly isDevelopment: boolean;
  readonly userDataDir: string;
  readonly resourceDir: string;
  window: ShellWindow | null = null;

  readonly #showWindow: boolean;
  readonly #router = new RequestRouter();
  readonly #link = new PageLink(this.#router);
  readonly #dialogs = new PageDialogs(this.documentsDir, (open) =>
    this.#link.push(browserShell.onDialogs.channel, [open]),
  );
  readonly #server: PageServer;
  readonly #windowOpened = Promise.withResolvers<void>();
  /** Those that no browser has followed yet. */
  readonly #launchPages = new Set<URL>();
  #hooks: WindowHooks | null = null;
  #appWindow: AppWindow | null = null;
  #launches = 0;
  #shutDown = () => {};
  #hasLoaded = false;
  #focused = false;
  #sleepBlocks = 0;
  #tabGrace: NodeJS.Timeout | undefined;

  constructor(options: BrowserShellOptions) {
    this.appVersion = options.appVersion;
    this.isDevelopment = options.isDevelopment;
    this.userDataDir = options.userDataDir;
    this.resourceDir = options.resourceDir;
    this.#showWindow = options.showWindow;
    this.#server = new PageServer(
      // A browser that is quicker than the main process waits for the page, whose requests have no handlers yet.
      (request, response) => void this.#windowOpened.promise.then(() => options.servePage(request, response)),
      (socket) => this.#pageConnected(socket),
    );
  }

  // Not a field: the first use of `Intl` is slow, and the browser is still to be started.
  get locale(): string {
    return new Intl.DateTimeFormat().resolvedOptions().locale;
  }

  async acquireSingleInstanceLock(onSecondLaunch: () => void): Promise<boolean> {
    const isFirst = await acquireInstanceLock(this.userDataDir, onSecondLaunch);
    // What an earlier program has left is taken too, but leads nowhere.
    const address = takeAddress(this.userDataDir);
    if (!isFirst && address) printAddress(address);
    return isFirst;
  }

  async whenReady(): Promise<void> {
    await listenOnKeptPort(this.#server, this.userDataDir);
    // The browser takes longer to start than the rest of the main process, so it goes first.
    const program = this.#showWindow && findBrowser();
    try {
      if (program) this.#startAppWindow(program);
    } catch (error) {
      // A folder that cannot be written to is told of once the rest has loaded.
      console.warn('[shell] no window opened:', errorMessage(error));
    }
    // These load libraries that the browser's start need not wait for.
    await Promise.all([this.#server.acceptSockets(), this.#servePageServices()]);
  }

  // A browser has no about panel and no dock icon of ours.
  setAboutPanel(): void {}
  onActivate(): void {}

  // Nothing here can hold a quit back: by then the window has gone, after its own question, or the system insists.
  onQuit(_mayQuit: () => Promise<boolean>, shutDown: () => void): void {
    this.#shutDown = shutDown;
    for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP', 'SIGBREAK']) process.on(signal, () => this.#quit());
  }

  onPower(notice: 'resume' | 'unlock-screen', listener: () => void): void {
    if (notice === 'resume') watchForResume(listener);
  }

  uptimeMs(): number {
    return uptime() * SECOND_MS;
  }

  exit(code: number): void {
    // A start that failed, or a browser that never came, has left them.
    for (const page of this.#launchPages) this.#removeLaunchPage(page);
    this.#appWindow?.kill();
    process.exit(code);
  }

  openWindow(hooks: WindowHooks): void {
    this.#hooks = hooks;
    this.window = {
      send: (channel, payload) => this.#link.push(channel, payload),
      isFocused: () => this.#focused && this.#link.isConnected,
      focus: () => this.#bringToFront(),
      // The browser's frame has its own buttons for these.
      minimize() {},
      toggleMaximize() {},
      close: async () => {
        if (await hooks.mayClose()) await this.#quit();
      },
    };
    this.#windowOpened.resolve();
    // With no window the printed address is the only way in, so it waits for as long as it takes.
    if (!this.#showWindow) printAddress(this.#lastingAddress());
    else if (!this.#appWindow) void this.#openTab();
    else for (const wait of PAGE_WAITS_MS) setTimeout(() => this.#helpWindow(), wait).unref();
  }

  serve(channel: string, handler: RequestHandler): void {
    this.#router.serve(channel, handler);
  }

  showMessageBox(box: MessageBox): Promise<number> {
    return this.#dialogs.message(box);
  }

  // The program is about to end, so the box is not waited for: a tab or a window of its own keeps showing it.
  async showErrorBox(title: string, text: string): Promise<void> {
    console.error(`${title}\n\n${text}`);
    void this.#dialogs.message({ type: 'error', title, message: title, detail: text, buttons: ['Close'] });
    const program = this.#showWindow && findBrowser();
    if (program) await openErrorWindow(program, this.userDataDir, title, text);
  }

  showOpenDialog(dialog: FileDialog): Promise<string | null> {
    return this.#dialogs.choose('open', dialog);
  }

  showSaveDialog(dialog: FileDialog): Promise<string | null> {
    return this.#dialogs.choose('save', dialog);
  }

  showFolderDialog(dialog: FileDialog): Promise<string | null> {
    return this.#dialogs.choose('folder', dialog);
  }

  revealInFolder(path: string): void {
    revealPath(path).catch((error) => console.warn('[shell] could not show the folder:', errorMessage(error)));
  }

  openExternal(address: string): Promise<void> {
    return openAddress(address);
  }

  notify(notification: DesktopNotification): void {
    this.#link.push(browserShell.onNotify.channel, [notification]);
  }

  blockDisplaySleep(): () => void {
    this.#changeSleepBlocks(+1);
    return () => this.#changeSleepBlocks(-1);
  }

  fetch(address: string, init: RequestInit): Promise<Response> {
    return followRedirects(fetch, address, init);
  }

  #changeSleepBlocks(by: number): void {
    this.#sleepBlocks += by;
    this.#link.push(browserShell.onKeepAwake.channel, [this.#sleepBlocks > 0]);
  }

  #startAppWindow(program: string): void {
    // The computer's sleep, say, can hold the browser up for longer than a launch address usually lasts.
    const launchPage = this.#writeLaunchPage(Number.POSITIVE_INFINITY);
    const options = {
      program,
      launchPage: launchPage.href,
      origin: this.#server.origin,
      profileDir: join(this.userDataDir, 'browser-profile'),
    };
    this.#appWindow = new AppWindow(options, {
      closed: () => this.#quit(),
      crashed: (reason) => this.#hooks?.pageGone(reason),
      failed: (reason) => {
        // It did show the page, and only told nothing of it.
        if (!this.#launchPages.has(launchPage)) return void this.#quit();
        console.warn(`[shell] ${program} opened no window (${reason}); trying the default browser`);
        this.#appWindow = null;
        // Otherwise `openWindow` is still to come, and opens the tab.
        if (this.window) void this.#openTab();
      },
    });
  }

  #helpWindow(): void {
    if (this.#hasLoaded || this.#launchPages.size === 0 || !this.#appWindow) return;
    printAddress(this.#server.launchAddress());
    if (this.#appWindow.isSteered) this.#appWindow.goTo(this.#lastingAddress());
  }

  // A tab cannot be raised from outside, but one that is gone can be replaced.
  #bringToFront(): void {
    if (this.#appWindow) this.#appWindow.focus();
    else if (this.#link.isConnected) return;
    else if (this.#showWindow) void this.#openTab();
    else this.#handOverAddress();
  }

  #handOverAddress(): void {
    try {
      handOverAddress(this.userDataDir, this.#lastingAddress());
    } catch (error) {
      console.warn('[shell] no new address for the second launch:', errorMessage(error));
    }
  }

  #lastingAddress(): string {
    return this.#server.launchAddress({ lifetimeMs: Number.POSITIVE_INFINITY });
  }

  async #openTab(): Promise<void> {
    // It may take longer to load than the tab before it has left.
    clearTimeout(this.#tabGrace);
    printAddress(this.#server.launchAddress());
    try {
      await openAddress(this.#writeLaunchPage().href);
    } catch (error) {
      console.warn('[shell] no browser opened:', errorMessage(error));
    }
  }

  #writeLaunchPage(lifetimeMs?: number): URL {
    const onSpent = () => this.#removeLaunchPage(page);
    const address = this.#server.launchAddress({ lifetimeMs, onSpent });
    const page = pathToFileURL(writeLaunchPage(this, address, ++this.#launches));
    this.#launchPages.add(page);
    return page;
  }

  #removeLaunchPage(page: URL): void {
    this.#launchPages.delete(page);
    try {
      rmSync(page, { force: true });
    } catch (error) {
      console.warn('[shell] the launch page was not removed:', errorMessage(error));
    }
  }

  #pageConnected(socket: WebSocket): void {
    clearTimeout(this.#tabGrace);
    this.#link.adopt(socket, { platform: this.platform, windowControls: false }, () => this.#pageLost());
    this.#dialogs.publish();
    this.#changeSleepBlocks(0);
    if (this.#hasLoaded) return;
    this.#hasLoaded = true;
    this.#hooks?.loaded();
  }

  #pageLost(): void {
    // A window that is not steered is like a tab: the browser may outlive it, as on macOS.
    const isTab = this.#showWindow && !this.#appWindow?.isSteered;
    if (isTab && !this.#link.isConnected) this.#tabGrace = setTimeout(() => this.#quit(), TAB_GRACE_MS);
  }

  async #quit(): Promise<void> {
    await this.#appWindow?.close();
    this.window = null;
    this.#hooks?.closed();
    this.#shutDown();
    this.#server.close();
    this.exit(0);
  }

  async #servePageServices(): Promise<void> {
    const { servePageServices } = await import('./pageServices.ts');
    servePageServices(this.#router, this.#dialogs, {
      linkFollowed: (address) => this.#hooks?.linkFollowed(address, 'will-navigate'),
      focusChanged: (focused) => {
        this.#focused = focused;
      },
    });
  }
}

function printAddress(address: string): void {
  console.log(`Velantra is running. Open this address once: ${address}`);
}
