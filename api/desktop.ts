/** What the main process can ask the player through the desktop. The browser shell draws these in the page. */

export interface MessageBox {
  type: 'info' | 'warning' | 'error';
  title: string;
  message: string;
  detail?: string;
  buttons: string[];
  /** The button that Enter chooses. */
  defaultId?: number;
  /** The answer when the box is dismissed. */
  cancelId?: number;
}

export interface FileDialog {
  title: string;
  /** The folder to start in or, for saving, the suggested file name or path. */
  defaultPath?: string;
  buttonLabel?: string;
  /** Extensions come without the dot. */
  filters?: { name: string; extensions: string[] }[];
}

export interface DesktopNotification {
  title: string;
  body: string;
}
