const TICK_MS = 5_000;
const SLEPT_MS = 30_000;

/** Node gets no notice of a system sleep, but its timers stand still through one while the clock goes on. */
export function watchForResume(onResume: () => void): void {
  let lastTick = Date.now();
  setInterval(() => {
    const slept = Date.now() - lastTick > SLEPT_MS;
    lastTick = Date.now();
    if (slept) onResume();
  }, TICK_MS).unref();
}
