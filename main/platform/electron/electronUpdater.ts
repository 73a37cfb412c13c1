/*
 * Wraps electron-updater as the program's `Updater`, passing its events on as reports. `connect`
 * has to come before `check`, or the outcome is announced to nobody, and it adds its listeners
 * anew at each call.
 */
import { join } from 'node:path';
import { app } from 'electron';
import updates from 'electron-updater';
import type { Updater } from '../updater.ts';

export function createElectronUpdater(): Updater {
  const { autoUpdater } = updates;
  return {
    feedConfigPath: app.isPackaged
      ? join(process.resourcesPath, 'app-update.yml')
      : join(app.getAppPath(), 'dev-app-update.yml'),
    connect(reports, log) {
      autoUpdater.logger = log;
      // An unpackaged program skips the check unless it is forced to read the development feed
      // file.
      autoUpdater.forceDevUpdateConfig = !app.isPackaged;
      autoUpdater.autoDownload = true;
      autoUpdater.autoInstallOnAppQuit = true;
      autoUpdater.on('checking-for-update', () => reports.checking());
      autoUpdater.on('update-available', (update) => reports.available(update));
      autoUpdater.on('update-not-available', () => reports.notAvailable());
      autoUpdater.on('download-progress', ({ percent }) => reports.progress(percent));
      autoUpdater.on('update-downloaded', (update) => reports.downloaded(update));
      autoUpdater.on('error', (error) => reports.error(error));
    },
    async check() {
      // Null when the updater is inactive; `downloadPromise` is there only when a download was
      // started.
      const found = await autoUpdater.checkForUpdates();
      // A failed download also arrives as an "error" report; left unhandled here it would end the program.
      found?.downloadPromise?.catch((error) => autoUpdater.logger?.warn(String(error)));
    },
    // Not silent, so the installer may show itself, and the program starts again afterwards.
    quitAndInstall: () => autoUpdater.quitAndInstall(false, true),
  };
}
