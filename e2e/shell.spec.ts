import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { Program } from './support/Program.ts';
import { expect, test } from './support/test.ts';

test('the page makes requests, gets pushes and reads refusals, also after a reload', async ({ app }) => {
  await app.launch();
  await app.reload();
  expect(await app.call((api) => api.settings.set('display.theme', 'dark'))).toMatchObject({ 'display.theme': 'dark' });

  const pushed = await app.call(
    (api) =>
      new Promise((resolve) => {
        api.updates.onStatus(resolve);
        void api.updates.check();
      }),
  );
  expect(pushed).toMatchObject({ phase: 'unsupported' });

  await expect(app.call((api) => api.shell.openExternal('file:///etc/passwd'))).rejects.toThrow(
    'Refusing to open non-http(s) URL: file:',
  );
});

test('a spent launch address admits no other browser, and a second launch ends quietly', async ({ app, request }) => {
  const address = await app.launch();
  expect((await request.get(address)).status()).toBe(403);
  expect(await new Program(app.userDataDir).exited).toBe(0);
  expect(await app.call((api) => api.pilot.get())).toBeNull();
});

test('a lost socket fails what was pending, and the page finds its way back', async ({ app, page }) => {
  let cutLink = () => {};
  await page.routeWebSocket('**/socket', (socket) => {
    socket.connectToServer();
    cutLink = () => void socket.close();
  });
  await app.launch();
  const pending = app.call((api) => api.careers.inspectImport());
  const chooser = page.getByRole('dialog').filter({ has: page.getByLabel('File name') });
  await expect(chooser).toBeVisible();

  cutLink();
  await expect(pending).rejects.toThrow('lost its link');
  await expect(() => app.call((api) => api.pilot.get())).toPass();
  await chooser.getByRole('button', { name: 'Cancel' }).click();
  await expect(chooser).toBeHidden();
});

test('closing the window and a stop signal both shut the program down in good order', async ({ app, page }) => {
  // SQLite removes it when its last connection is closed properly.
  const writeAheadLog = join(app.userDataDir, 'velantra.db-wal');
  await app.launch();
  await expect(page.getByRole('button', { name: 'Get started' })).toBeVisible();
  await page.evaluate(() => void window.api.window.close().catch(() => 'the socket closes with the program'));
  expect(await app.exited).toBe(0);
  expect(existsSync(writeAheadLog)).toBe(false);

  await app.restart();
  expect(existsSync(writeAheadLog)).toBe(true);
  await app.stop();
  expect(await app.exited).toBe(0);
  expect(existsSync(writeAheadLog)).toBe(false);
});
