import { defineConfig } from 'vitest/config';

export default defineConfig({
  test: {
    include: ['{shared,api,main,renderer,tools}/**/*.test.{ts,tsx}'],
    globalSetup: ['tools/build/testSetup.ts'],
    // Console output is shown for failing tests only.
    silent: 'passed-only',
    testTimeout: 180_000,
    hookTimeout: 180_000,
    expect: { poll: { timeout: 60_000 } },
  },
});
