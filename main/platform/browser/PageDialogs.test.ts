/*
 * Answers dialogs by id as the page would, against real files on disk. Each test gets a new
 * PageDialogs, so its first dialog has id 1 and later questions count on from there. The variable
 * open holds the list that was published last.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { PageDialog } from '#api/browserShell.ts';
import { installMemoryShell } from '../memory/MemoryShell.ts';
import { PageDialogs } from './PageDialogs.ts';

const CAREERS = { title: 'Career', filters: [{ name: 'Career', extensions: ['vlcareer'] }] };
let folder: string;
let dialogs: PageDialogs;
let open: PageDialog[];

beforeEach(() => {
  folder = installMemoryShell().userDataDir;
  mkdirSync(join(folder, 'zulu'));
  for (const name of ['old.vlcareer', 'notes.txt', '.hidden.vlcareer']) writeFileSync(join(folder, name), '');
  dialogs = new PageDialogs(folder, (published) => {
    open = published;
  });
});

afterEach(() => void vi.restoreAllMocks());

it('lists folders and matching files, and only while its chooser is open', async () => {
  const chosen = dialogs.choose('open', CAREERS);
  // The folder leads although its name sorts last; notes.txt fails the filter and the dotfile is
  // left out.
  expect(dialogs.listFolder(1, folder).entries.map(({ name }) => name)).toEqual(['zulu', 'old.vlcareer']);
  await expect(dialogs.answerChooser(1, { folder, name: 'absent.vlcareer' })).rejects.toThrow('There is nothing at');

  await dialogs.answerChooser(1, { folder, name: 'old.vlcareer' });
  expect(await chosen).toBe(join(folder, 'old.vlcareer'));
  expect(() => dialogs.listFolder(1, folder)).toThrow('no longer open');
});

it('adds the extension when saving, and asks before it replaces a file', async () => {
  const chosen = dialogs.choose('save', { ...CAREERS, defaultPath: 'new.vlcareer' });
  expect(open).toMatchObject([{ folder, fileName: 'new.vlcareer' }]);

  const declined = dialogs.answerChooser(1, { folder, name: 'old' });
  // The name old becomes old.vlcareer, which exists, so box 2 is already open by now. Button 1 is
  // Cancel.
  dialogs.answerBox(2, 1);
  await declined;
  expect(open).toMatchObject([{ kind: 'chooser' }]);

  void dialogs.answerChooser(1, { folder, name: 'old' });
  // The declined question used up id 2, so this one is 3.
  dialogs.answerBox(3, 0);
  expect(await chosen).toBe(join(folder, 'old.vlcareer'));
});

it('refuses a name under which Windows would lose the file', async () => {
  vi.spyOn(process, 'platform', 'get').mockReturnValue('win32');
  const chosen = dialogs.choose('save', CAREERS);
  for (const name of ['nul.vlcareer', 'CON', 'Leonor: spring'])
    await expect(dialogs.answerChooser(1, { folder, name })).rejects.toThrow(`a file named ${name}`);
  // Connie starts with a device name, but neither a dot nor the end follows it, so it is allowed.
  await dialogs.answerChooser(1, { folder, name: 'Connie' });
  expect(await chosen).toBe(join(folder, 'Connie.vlcareer'));
});
