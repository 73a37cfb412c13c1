import type { DesktopNotification, FileDialog, MessageBox } from '#api/desktop.ts';
import type { Updater } from './updater.ts';

export type RequestHandler = (args: unknown[]) => Promise<unknown>;

export interface WindowHooks {
  /** Asked before the window closes; false keeps it open. */
  mayClose(): Promise<boolean>;
  /** The page has loaded for the first time; reloads are not reported. */
  loaded(): void;
  closed(): void;
  /** The page's process ended abnormally. */
  pageGone(reason: string): void;
  /** The page tried to go to another address, and was stopped. */
  linkFollowed(address: string, how: 'window-open' | 'will-navigate'): void;
}

export interface ShellWindow {
  send(channel: string, payload: unknown[]): void;
  isFocused(): boolean;
  /** Brings the window to the front, restoring it when minimised. */
  focus(): void;
  minimize(): void;
  toggleMaximize(): void;
  close(): void;
}

/** All that the main process needs of a desktop. A shell holds no product logic. */
export interface Shell {
  /** Which shell this is, and the version of what it runs on. */
  readonly runtime: { name: string; version: string };
  readonly platform: NodeJS.Platform;
  readonly locale: string;
  readonly appVersion: string;
  readonly isDevelopment: boolean;
  readonly userDataDir: string;
  /** World data, the career library and the icon. */
  readonly resourceDir: string;
  readonly documentsDir: string;
  readonly homeDir: string;
  /** None where the shell cannot update the program. */
  readonly updater: Updater | null;

  /** False when another instance runs on this data folder; that one is told through `onSecondLaunch`. */
  acquireSingleInstanceLock(onSecondLaunch: () => void): Promise<boolean>;
  /** A shell whose window is slow to start may start it here, but shows no page in it before `openWindow`. */
  whenReady(): Promise<void>;
  setAboutPanel(name: string, version: string): void;
  /** `mayQuit` can hold a quit back; `shutDown` runs once, just before the process ends. */
  onQuit(mayQuit: () => Promise<boolean>, shutDown: () => void): void;
  /** A click on the dock icon. */
  onActivate(listener: () => void): void;
  onPower(notice: 'resume' | 'unlock-screen', listener: () => void): void;
  /** Since the PC was started, its sleep included. Unlike the clock, nobody can set it. */
  uptimeMs(): number;
  /** Ends the process at once, without `shutDown`. */
  exit(code: number): void;

  openWindow(hooks: WindowHooks): void;
  /** The main window, or none while it is not open. */
  readonly window: ShellWindow | null;
  /** Answers a channel for the main window's page, and for nobody else. */
  serve(channel: string, handler: RequestHandler): void;

  /** Gives the index of the chosen button. */
  showMessageBox(box: MessageBox): Promise<number>;
  showErrorBox(title: string, text: string): Promise<void>;
  /** The three choosers give the path, or none when cancelled. */
  showOpenDialog(dialog: FileDialog): Promise<string | null>;
  showSaveDialog(dialog: FileDialog): Promise<string | null>;
  showFolderDialog(dialog: FileDialog): Promise<string | null>;
  revealInFolder(path: string): void;
  openExternal(address: string): Promise<void>;
  /** Does nothing where the desktop has no notifications. */
  notify(notification: DesktopNotification): void;
  /** Keeps the display awake until the returned function is called. */
  blockDisplaySleep(): () => void;
  /** Follows redirects as `init` allows, but none that leads out of HTTPS. */
  fetch(address: string, init: RequestInit): Promise<Response>;
}

let installed: Shell | null = null;

export function installShell(shell: Shell): void {
  installed = shell;
}

/** The shell that this process runs in. */
export function desktop(): Shell {
  if (!installed) throw new Error('No desktop shell is installed.');
  return installed;
}
