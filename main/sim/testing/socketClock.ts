import { afterEach, beforeEach, vi } from 'vitest';

/** Fakes the clock and the timers for a file's tests, and leaves running what real sockets need. */
export function fakeClockOverRealSockets(): void {
  beforeEach(() => {
    vi.useFakeTimers({ toFake: ['Date', 'setTimeout', 'clearTimeout', 'setInterval', 'clearInterval'] });
  });
  afterEach(() => {
    vi.useRealTimers();
    vi.restoreAllMocks();
  });
}
