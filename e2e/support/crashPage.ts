import { type App, expect } from './test.ts';

/** Makes the page of a development build fail while drawing, with "unreadable" in the error. */
export async function crashPage(app: App): Promise<void> {
  await app.call(async (api) => {
    const pilot = await api.pilot.get();
    api.pilot.get = async () => Object.defineProperty(pilot, 'name', { get: () => JSON.parse('unreadable') });
    await api.pilot.adjustMoney(-1);
  });
  await expect(app.page.getByRole('heading', { name: 'Velantra has to restart' })).toBeVisible();
}
