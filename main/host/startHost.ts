/*
 * Brings the main process up in a fixed order: databases, services, power events, then the window
 * with its request handlers and its way out. The repositories opened first are passed to
 * everything after them, and one shutdown list collects the closing tasks along the way. A failure
 * while opening the databases or setting up the window is reported through `fatal` and gives null,
 * which tells the caller to do no further work.
 */
import { setupPilot } from '#main/career/pilot/setupPilot.ts';
import type { Shell } from '#main/platform/shell.ts';
import { SimManager } from '#main/sim/SimManager.ts';
import { useUnpackedRegeditScripts } from '#main/sim/simconnect/regeditScripts.ts';
import { closeDatabase } from '#main/store/careerFile.ts';
import { initDatabaseWithRecovery } from '#main/store/initDatabase.ts';
import { closeAppDatabase } from '#main/store/installation/appDatabase.ts';
import type { Repositories } from '#main/store/repositories.ts';
import { CareerService } from '#main/store/slots/CareerService.ts';
import { careerHooks } from './careerHooks.ts';
import { createExitGuard } from './exitGuard.ts';
import { fatal, markShellReady } from './fatal.ts';
import { registerFeatureIpc } from './featureIpc.ts';
import { openMainWindow } from './mainWindow.ts';
import {
  announceLostSettings,
  announcePassedOverCareer,
  announceRestoredCareer,
  backupHint,
} from './restoredCareer.ts';
import { ShutdownTasks } from './ShutdownTasks.ts';
import { type Services, startServices } from './services.ts';
import { UpdateService } from './updates/UpdateService.ts';
import { registerWindowIpc } from './windowIpc.ts';

/**
 * Starts the main process on a shell that is installed and ready. Nothing here waits, so no request or timer can
 * come between two steps. Gives the running services, or none when start-up failed and the process is ending.
 */
export async function startHost(shell: Shell, createSimManager = () => new SimManager()): Promise<Services | null> {
  // Comes before the first step that can end in `fatal`.
  markShellReady();
  useUnpackedRegeditScripts();
  shell.setAboutPanel('Velantra', shell.appVersion);

  let repos: Repositories;
  try {
    repos = openDatabases();
  } catch (error) {
    // The hint names the newest backup, or is null when there is none or the list cannot be read.
    await fatal('Database initialisation', error, backupHint());
    return null;
  }

  const shutdown = new ShutdownTasks();
  const services = startServices(repos, createSimManager(), shutdown);
  reconnectOnWake(shell, services.simManager);
  try {
    serveWindow(shell, services, shutdown);
  } catch (error) {
    await fatal('IPC / window setup', error);
    return null;
  }
  return services;
}

function openDatabases(): Repositories {
  // The three outcomes are tested separately, so one start can show more than one notice.
  const { repos, restoredFrom, passedOver, lostSettings } = initDatabaseWithRecovery();
  if (lostSettings) announceLostSettings();
  if (passedOver) announcePassedOverCareer(passedOver);
  if (restoredFrom) announceRestoredCareer(restoredFrom);
  return repos;
}

/**
 * Waking and unlocking both nudge the link, so a wake that ends at a lock screen can do it twice.
 */
function reconnectOnWake(shell: Shell, simManager: SimManager): void {
  shell.onPower('resume', () => {
    console.log('[power] resume, nudging sim provider to reconnect');
    simManager.handleResume();
  });
  shell.onPower('unlock-screen', () => simManager.handleResume());
}

function serveWindow(shell: Shell, services: Services, shutdown: ShutdownTasks): void {
  const careers = new CareerService(services.repos, careerHooks(services), setupPilot);
  const updates = new UpdateService();
  // Handlers are registered before the window opens, so that the page's first requests find them.
  registerWindowIpc();
  registerFeatureIpc(services, careers, updates);

  const guard = createExitGuard(services.repos);
  // Last of all: the tasks before these still write.
  shutdown.add(closeDatabase);
  // Both databases close after the services' own stop tasks, which were added while the services
  // started.
  shutdown.add(closeAppDatabase);
  // `mayExit` is handed over without its object, so it must not depend on `this`.
  shell.onQuit(guard.mayExit, () => shutdown.run());

  openMainWindow(services, guard, shutdown);
  shell.onActivate(() => {
    // Activation can come when the window is closed but the program still runs, as is usual on
    // macOS. The new window shares the guard, which `openMainWindow` resets first; with a window
    // present nothing happens.
    if (!shell.window) openMainWindow(services, guard, shutdown);
  });
  // Reached only when the handlers and the window were set up without an exception.
  updates.start();
}
