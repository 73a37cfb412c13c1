import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import type { App } from './test.ts';

/** Takes the longest job that leaves from where the pilot is, without going through the board. */
export async function acceptCharter(app: App): Promise<ActiveFlight> {
  const flight = await app.call(async (api) => {
    const [pilot, { contracts }] = await Promise.all([api.pilot.get(), api.contracts.listCharter()]);
    const local = contracts.filter(({ departureIcao }) => departureIcao === pilot?.currentLocationIcao);
    const [job] = [...local.toSorted((a, b) => b.distanceNm - a.distanceNm), ...contracts];
    if (!job) throw new Error('The charter board is empty.');
    return api.activeFlight.accept({ contractId: job.id, travelConsent: true });
  });
  await app.reload();
  return flight;
}
