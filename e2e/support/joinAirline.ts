import type { App } from './test.ts';

/** Signs the pilot with an airline that will have them, based at its first hub, and reloads the page. */
export async function joinAirline(app: App, icao: string): Promise<void> {
  await app.call(async (api, wanted) => {
    const airline = (await api.airlines.list()).find((each) => each.icao === wanted);
    if (!airline) throw new Error(`No airline ${wanted}`);
    await api.pilot.applyToAirline(airline.id, airline.hubIcaos[0] ?? null);
  }, icao);
  await app.reload();
}
