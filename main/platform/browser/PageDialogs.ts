/*
 * Turns a question for the user into a promise that settles once the page answers it by id. Asking
 * adds an entry to a shared map and publishes the whole list of open dialogs; an accepted answer
 * settles the promise, removes the entry and publishes again. A picked path is checked against the
 * chooser's mode and the disk first, and a replacement is confirmed through a message box of the
 * same kind.
 */
import { existsSync, readdirSync, statSync } from 'node:fs';
import { basename, dirname, extname, join, resolve } from 'node:path';
import type { ChooserMode, DialogContent, FolderListing, PageDialog } from '#api/browserShell.ts';
import type { FileDialog, MessageBox } from '#api/desktop.ts';

/** Windows writes these to a device or a hidden stream, or not at all, and mostly reports success. */
const LOST_ON_WINDOWS = /[<>:"|?*]|^(con|prn|aux|nul|com\d|lpt\d)(\.|$)/i;

type Pick = { folder: string; name: string };
type Chooser = Extract<PageDialog, { kind: 'chooser' }>;

/** Message boxes and file choosers that the page draws. They stay open across a reload, until they are answered. */
export class PageDialogs {
  /**
   * Keyed by id, in the order of asking, which is also the order of the published list. Calling
   * settle resolves the promise that #ask returned.
   */
  readonly #open = new Map<number, { dialog: PageDialog; settle(answer: number | string | null): void }>();
  readonly #publish: (open: PageDialog[]) => void;
  readonly #startFolder: string;
  #nextId = 1;

  constructor(startFolder: string, publish: (open: PageDialog[]) => void) {
    this.#startFolder = startFolder;
    this.#publish = publish;
  }

  publish(): void {
    this.#publish([...this.#open.values()].map(({ dialog }) => dialog));
  }

  async message(box: MessageBox): Promise<number> {
    const answer = await this.#ask({ kind: 'message', box });
    // The answer must be an index of a button: with two buttons, 0 and 1 pass, while 2 falls back
    // to cancelId, or to 0 without one.
    return typeof answer === 'number' && answer in box.buttons ? answer : (box.cancelId ?? 0);
  }

  async choose(mode: ChooserMode, dialog: FileDialog): Promise<string | null> {
    // A relative default path counts from the start folder, an absolute one replaces it, and none
    // at all gives the start folder itself.
    const suggested = resolve(this.#startFolder, dialog.defaultPath ?? '');
    // Saving with the default new.vlcareer opens its parent folder with that name filled in,
    // whereas a default that is an existing folder opens with no name.
    const namesFile = mode === 'save' && !isFolder(suggested);
    const folder = namesFile ? dirname(suggested) : suggested;
    const answer = await this.#ask({
      kind: 'chooser',
      mode,
      dialog,
      folder: isFolder(folder) ? folder : this.#startFolder,
      fileName: namesFile ? basename(suggested) : '',
    });
    return typeof answer === 'string' ? answer : null;
  }

  answerBox(id: number, button: number): void {
    // An id that is gone or belongs to a chooser is ignored, so a button number cannot settle a
    // chooser.
    if (this.#open.get(id)?.dialog.kind === 'message') this.#settle(id, button);
  }

  /** Throws, and leaves the chooser open, when the pick cannot be used. */
  async answerChooser(id: number, pick: Pick | null): Promise<void> {
    const chooser = this.#chooser(id);
    // A null pick is a cancel: it skips the checks below and settles the chooser with null.
    const path = pick && pickedPath(chooser, pick);
    if (path && chooser.mode === 'save' && existsSync(path) && !(await this.#mayReplace(path))) return;
    this.#settle(id, path);
  }

  /** The page sees the disk only while a chooser is open. */
  listFolder(id: number, folder: string): FolderListing {
    const { mode, dialog } = this.#chooser(id);
    const path = resolve(folder);
    if (!isFolder(path)) throw new Error(`There is no folder at ${path}.`);
    // A folder is kept whatever the filter says, so that the user can walk through it; files are
    // left out when a folder is being chosen.
    const entries = readdirSync(path)
      .filter((name) => !name.startsWith('.'))
      .map((name) => ({ name, path: join(path, name), isFolder: isFolder(join(path, name)) }))
      .filter((entry) => entry.isFolder || (mode !== 'folder' && passesFilter(dialog, entry.name)))
      .sort((a, b) => Number(b.isFolder) - Number(a.isFolder) || a.name.localeCompare(b.name));
    // The dirname of a root is the root itself, which is how the top is recognised.
    if (dirname(path) !== path) return { path, parent: dirname(path), entries };
    return { path, parent: null, entries: [...otherDrives(path), ...entries] };
  }

  #chooser(id: number): Chooser {
    const dialog = this.#open.get(id)?.dialog;
    if (dialog?.kind !== 'chooser') throw new Error('This chooser is no longer open.');
    return dialog;
  }

  async #mayReplace(path: string): Promise<boolean> {
    const message = `${basename(path)} already exists. Replace it?`;
    const buttons = ['Replace', 'Cancel'];
    // With cancelId 1, an answer that fits no button counts as Cancel, so only button 0 replaces
    // the file.
    return (
      (await this.message({ type: 'warning', title: 'Replace file', message, buttons, defaultId: 1, cancelId: 1 })) ===
      0
    );
  }

  #ask(content: DialogContent): Promise<number | string | null> {
    // This callback runs at once, so the dialog is open and published before the caller gets its
    // promise.
    return new Promise((settle) => {
      const id = this.#nextId++;
      this.#open.set(id, { dialog: { ...content, id }, settle });
      this.publish();
    });
  }

  #settle(id: number, answer: number | string | null): void {
    this.#open.get(id)?.settle(answer);
    this.#open.delete(id);
    this.publish();
  }
}

function pickedPath({ mode, dialog }: Chooser, { folder, name }: Pick): string {
  // An absolute name overrides the folder, and an empty one gives the folder itself.
  const path = resolve(folder, name);
  if (mode === 'folder') {
    if (!isFolder(path)) throw new Error(`There is no folder at ${path}.`);
    return path;
  }
  if (isFolder(path)) throw new Error('That is a folder. Name a file.');
  if (process.platform === 'win32' && LOST_ON_WINDOWS.test(basename(path)))
    throw new Error(`Windows cannot keep a file named ${basename(path)}. Choose another name.`);
  // A file to open must exist already; for saving, the folder that will hold it is enough.
  if (!existsSync(mode === 'open' ? path : dirname(path)))
    throw new Error(`There is nothing at ${mode === 'open' ? path : dirname(path)}.`);
  const extension = dialog.filters?.[0]?.extensions[0];
  // With vlcareer as the first extension, old becomes old.vlcareer and notes.txt becomes
  // notes.txt.vlcareer, while a name that passes any of the filters stays as it is.
  return mode === 'save' && extension && !passesFilter(dialog, path) ? `${path}.${extension}` : path;
}

/** Windows has no folder above its drives, and a simulator often has a drive to itself. */
function otherDrives(root: string): FolderListing['entries'] {
  if (process.platform !== 'win32') return [];
  return [...'CDEFGHIJKLMNOPQRSTUVWXYZ']
    .map((letter) => `${letter}:\\`)
    .filter((drive) => drive !== root.toUpperCase() && isFolder(drive))
    .map((drive) => ({ name: drive, path: drive, isFolder: true }));
}

function passesFilter({ filters }: FileDialog, name: string): boolean {
  const own = extname(name).slice(1).toLowerCase();
  // Without filters every name passes. Only the name's own extension is put in lower case, so the
  // filters have to list theirs that way.
  return !filters?.length || filters.some(({ extensions }) => extensions.includes(own) || extensions.includes('*'));
}

function isFolder(path: string): boolean {
  // existsSync also answers false for what may not be looked at, where statSync would throw.
  return existsSync(path) && statSync(path).isDirectory();
}
