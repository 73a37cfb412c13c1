/*
 * Opens the main window and ties its life to the exit guard, the shutdown tasks and the simulator
 * link. A loaded page gives the simulator manager a recipient and starts a connection; a closed
 * window takes the recipient away again.
 */
import { broadcast } from '#main/platform/broadcast.ts';
import { safeExternalUrl } from '#main/platform/externalLinks.ts';
import { desktop } from '#main/platform/shell.ts';
import { errorMessage } from '#shared/errorMessage.ts';
import type { ExitGuard } from './exitGuard.ts';
import type { ShutdownTasks } from './ShutdownTasks.ts';
import type { Services } from './services.ts';
import { reconnectSimulator } from './simConfig.ts';

export function openMainWindow(
  { repos, simManager, analytics }: Services,
  guard: ExitGuard,
  shutdown: ShutdownTasks,
): void {
  guard.reset();
  desktop().openWindow({
    // Once shutdown is under way the guard is no longer asked, so it cannot hold the window open.
    mayClose: async () => shutdown.shuttingDown || guard.mayExit(),
    loaded() {
      // Set before connecting, so that the connection's first reports already have a recipient.
      simManager.setRecipient(broadcast);
      reconnectSimulator(repos, simManager, '[sim] first connection failed:');
    },
    closed: () => simManager.setRecipient(null),
    pageGone(reason) {
      if (shutdown.shuttingDown) return;
      console.error('[renderer] process gone:', reason);
      analytics.trackCrash('render-gone');
    },
    linkFollowed: (address, how) => void openOutside(address, how),
  });
}

/**
 * Catches both a refused address and a failed opening, which is why the caller can drop the
 * promise.
 */
async function openOutside(address: string, how: string): Promise<void> {
  try {
    await desktop().openExternal(safeExternalUrl(address).href);
  } catch (error) {
    console.warn(`[${how}] refused:`, errorMessage(error));
  }
}
