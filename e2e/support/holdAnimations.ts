import type { Page } from '@playwright/test';

/**
 * Turns motion on and stops the page's clock, so that an animation moves only as far as `page.clock` is run, however
 * slow the machine. Gives the way back to a running clock and reduced motion.
 */
export async function holdAnimations(page: Page): Promise<() => Promise<void>> {
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  await page.clock.install();
  await page.clock.pauseAt(Date.now() + 60_000);
  return async () => {
    await page.clock.resume();
    await page.emulateMedia({ reducedMotion: 'reduce' });
  };
}
