import type { Page } from '@playwright/test';

/** From its next drawing until it reloads, the page takes this machine for one with that system. */
export async function drawAsOn(page: Page, platform: 'win32' | 'darwin'): Promise<void> {
  await page.evaluate((pretended) => Object.assign(window.api, { platform: pretended }), platform);
}
