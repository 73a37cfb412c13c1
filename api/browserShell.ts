import type { HostFacts } from './createApi.ts';
import { push, request } from './declare.ts';
import type { DesktopNotification, FileDialog, MessageBox } from './desktop.ts';

/** What the browser shell and its page say to each other, over one WebSocket. */

export const SOCKET_PATH = '/socket';

/** The launch leads to the page's address with this and a token, which the page offers as its socket's protocol. */
export const TOKEN_FRAGMENT = '#token=';

export interface SocketRequest {
  id: number;
  channel: string;
  args: unknown[];
}

export type SocketMessage =
  | { kind: 'hello'; facts: HostFacts }
  | { kind: 'result'; id: number; result?: unknown }
  | { kind: 'failure'; id: number; message: string }
  | { kind: 'push'; channel: string; payload: unknown[] };

export type ChooserMode = 'open' | 'save' | 'folder';

export type DialogContent =
  | { kind: 'message'; box: MessageBox }
  | { kind: 'chooser'; mode: ChooserMode; dialog: FileDialog; folder: string; fileName: string };

export type PageDialog = DialogContent & { id: number };

export interface FolderListing {
  path: string;
  parent: string | null;
  entries: { name: string; path: string; isFolder: boolean }[];
}

/** The desktop services that the page performs, because a plain browser leaves them to it. */
export const browserShell = {
  answerBox: request('browser:answer-box').as<(id: number, button: number) => void>(),
  /** A chooser is cancelled with none. */
  answerChooser:
    request('browser:answer-chooser').as<(id: number, pick: { folder: string; name: string } | null) => void>(),
  listFolder: request('browser:list-folder').as<(id: number, path: string) => FolderListing>(),
  reportFocus: request('browser:report-focus').as<(focused: boolean) => void>(),
  followLink: request('browser:follow-link').as<(address: string) => void>(),
  onDialogs: push('browser:dialogs').of<[open: PageDialog[]]>(),
  onNotify: push('browser:notify').of<[notification: DesktopNotification]>(),
  onKeepAwake: push('browser:keep-awake').of<[on: boolean]>(),
};
