/*
 * Settings for the browser tests under `e2e`, which share a fixed window size, language and time
 * zone so that screens come out alike.
 */
import { defineConfig } from '@playwright/test';
import { findBrowser } from '#main/platform/browser/findBrowser.ts';

/**
 * Playwright empties `outputDir` when a run starts, so overlapping runs need different `TEST_RUN`
 * names.
 */
export default defineConfig({
  testDir: 'e2e',
  outputDir: `test-results/${process.env.TEST_RUN ?? 'journeys'}`,
  fullyParallel: true,
  workers: '50%',
  forbidOnly: Boolean(process.env.CI),
  reporter: 'list',
  timeout: 300_000,
  expect: { timeout: 20_000 },
  use: {
    viewport: { width: 1600, height: 1000 },
    locale: 'en-US',
    timezoneId: 'UTC',
    reducedMotion: 'reduce',
    actionTimeout: 20_000,
    // Scrollbars take room on Windows, and Playwright hides them unless told not to.
    launchOptions: { executablePath: findBrowser() ?? undefined, ignoreDefaultArgs: ['--hide-scrollbars'] },
  },
});
