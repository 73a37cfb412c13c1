/*
 * Opens a page with the drawn probe already in it, then asks that probe when a view has been
 * painted. `open` must register the probe before it navigates, as `whenDrawn` calls the global
 * that the probe defines.
 */
import { join } from 'node:path';
import { chromium, type Page } from '@playwright/test';
import { findBrowser } from '#main/platform/browser/findBrowser.ts';
import type { ViewId } from '#shared/navigation.ts';

interface Drawn {
  /** Epoch milliseconds. */
  at: number;
  /**
   * Counts from the page's time origin until there has been a click, as the probe's click time
   * starts at 0.
   */
  sinceClickMs: number;
}

/** The installed browser, headless, at the size of the program's window. Like that window it keeps its profile. */
export class BenchBrowser {
  readonly page: Page;

  static async open(userDataDir: string, address: string): Promise<BenchBrowser> {
    const context = await chromium.launchPersistentContext(join(userDataDir, 'browser-profile'), {
      executablePath: findBrowser() ?? undefined,
      viewport: { width: 1920, height: 1080 },
    });
    await context.addInitScript({ path: join(import.meta.dirname, '../probes/drawnProbe.mjs') });
    const page = context.pages()[0] ?? (await context.newPage());
    // Returns as soon as the navigation commits, so that `whenDrawn` can be waiting while the page
    // still loads.
    await page.goto(address, { waitUntil: 'commit' });
    return new BenchBrowser(page);
  }

  private constructor(page: Page) {
    this.page = page;
  }

  async whenDrawn(view: ViewId): Promise<Drawn> {
    const drawn = await this.page.waitForFunction<Drawn>(`window.whenDrawn('${view}')`);
    return drawn.jsonValue();
  }

  [Symbol.asyncDispose](): Promise<void> {
    return this.page.context().close();
  }
}
