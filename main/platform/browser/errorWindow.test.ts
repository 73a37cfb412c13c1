import { expect, it, vi } from 'vitest';
import { openErrorWindow } from './errorWindow.ts';
import { launchDetached } from './systemOpener.ts';

vi.mock('./systemOpener.ts');

it('shows a long failure as plain text, with its last lines, on a command line that Windows accepts', async () => {
  await openErrorWindow('browser', 'data', 'Failed', `at <anonymous>${'€'.repeat(50_000)}Support can restore from it.`);
  const args = vi.mocked(launchDetached).mock.lastCall?.[1] ?? [];
  expect(args.join(' ').length).toBeLessThan(32_767);
  const html = Buffer.from(args[0]?.split('base64,')[1] ?? '', 'base64').toString();
  expect(html).toMatch(/at &lt;anonymous>.*Support can restore from it\.$/s);
});
