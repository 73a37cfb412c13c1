import { onTestFinished, vi } from 'vitest';
import { seedRandom } from '#main/career/testing/seedRandom.ts';
import { installMemoryShell, type MemoryShellOptions } from '#main/platform/memory/MemoryShell.ts';
import { SimManager } from '#main/sim/SimManager.ts';
import { ScriptedProvider } from '#main/sim/testing/ScriptedProvider.ts';
import { plantSeededCareer } from '#main/store/testing/testCareer.ts';
import { startHost } from '../startHost.ts';

const TEST_START = Date.UTC(2026, 2, 14, 9);

export type TestApp = Awaited<ReturnType<typeof startTestApp>>;

/**
 * The whole main process on a temporary folder, under a fake clock and seeded chance, with no network and a scripted
 * simulator. It shuts down when the test ends. To restart it, call `shell.terminate()` and start another on
 * `shell.userDataDir`.
 */
export async function startTestApp(options: MemoryShellOptions = {}) {
  if (!vi.isFakeTimers()) vi.useFakeTimers({ now: TEST_START });
  if (!vi.isMockFunction(Math.random)) seedRandom();
  const shell = installMemoryShell(options);
  if (!options.userDataDir) plantSeededCareer();
  const simulator = new ScriptedProvider();
  const services = await startHost(shell, () => new SimManager(simulator.managerOptions));
  onTestFinished(() => {
    shell.terminate();
    vi.useRealTimers();
    vi.restoreAllMocks();
  });
  if (!services) throw new Error(`The program did not start: ${shell.errorBoxes[0]?.text}`);
  // The page loads and the simulator connects.
  await vi.advanceTimersByTimeAsync(0);
  return { ...services, shell, simulator, request: shell.request };
}
