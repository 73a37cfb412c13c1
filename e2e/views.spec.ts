import type { ViewId } from '#shared/navigation.ts';
import { expectAccessible } from './support/expectAccessible.ts';
import { hideToasts } from './support/hideToasts.ts';
import { openView } from './support/openView.ts';
import { startLibraryCareer } from './support/startCareer.ts';
import { expect, test } from './support/test.ts';

/** Every view, with a text that it shows only once its data is in. */
const SHOWN_WHEN_LOADED: Record<ViewId, string> = {
  dashboard: 'Recent legs',
  inbox: 'Your career file',
  news: 'ago',
  flights: 'Boarding pass',
  charter: 'contracts available',
  'live-flight': 'Open SimBrief',
  'operations-center': 'No flight plan on file',
  logbook: 'Recent flights',
  contracts: 'Employment pass',
  training: 'Available type ratings',
  fleet: 'Airbus A220-100',
  finance: 'Cash flow',
  career: 'Favourite routes',
  airports: 'Runway layout',
  airlines: 'Fleet composition',
  aircraft: 'First flight',
  careers: 'The career you have open',
  help: 'Your first flight',
  settings: 'Airbus A220-100',
};

test('every view of a seasoned career draws without a console error or an accessibility fault', async ({
  app,
  page,
}) => {
  const errors: string[] = [];
  page.on('console', (message) => {
    if (message.type() === 'error') errors.push(message.text());
  });
  await hideToasts(page);
  await app.launch();
  await startLibraryCareer(app, 'leonor-seixas');

  for (const [view, text] of Object.entries(SHOWN_WHEN_LOADED) as [ViewId, string][]) {
    await test.step(view, async () => {
      await openView(page, view);
      await expect(page.getByRole('main').getByText(text).first()).toBeVisible();
      await expectAccessible(page);
      expect(errors).toEqual([]);
    });
  }
});
