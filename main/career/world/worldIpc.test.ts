/*
 * Runs the route channels through a fresh career harness, from request to stored row and back. The
 * add helper supplies a route that is accepted as it stands, with stray spaces and mixed case, so
 * each test overrides just the field it is about.
 */
import { beforeEach, expect, it } from 'vitest';
import type { CustomRouteInput } from '#shared/airlines/customRoute.ts';
import { CareerHarness } from '../testing/CareerHarness.ts';

let career: CareerHarness;

beforeEach(() => {
  career = new CareerHarness();
});

function add(route: Partial<CustomRouteInput> = {}) {
  return career.request('routes:add-custom', {
    airlineIcao: 'klm',
    flightNumber: ' kl9007 ',
    departureIcao: ' ehaM ',
    arrivalIcao: 'egll',
    departureTime: '  ',
    arrivalTime: '23:59',
    ...route,
  });
}

it("lists a custom route after the airline's own until it is deleted", async () => {
  const shipped = await career.request('airlines:routes', 'kl');
  const { id } = await add();
  // The placeholder string makes the comparison fail if no shipped routes were found, instead of
  // letting an empty list pass.
  expect((await career.request('airlines:routes', 'KL'))?.routes).toEqual([
    ...(shipped?.routes ?? ['the shipped file']),
    { fl: 'KL9007', dep: 'AMS', arr: 'LHR', depT: null, arrT: '23:59' },
  ]);
  // Only the arrival time differs from the stored route, which shows that a new time does not make
  // it another route.
  await expect(add({ arrivalTime: '10:00' })).rejects.toThrow('KL9007 EHAM–EGLL is already on the list.');

  // The array's elements are awaited in order, so the second delete finds the row already gone.
  expect([await career.request('routes:delete-custom', id), await career.request('routes:delete-custom', id)]).toEqual([
    true,
    false,
  ]);
  expect(await career.request('airlines:routes', 'KL')).toEqual(shipped);
});

it('refuses a route with its first problem', async () => {
  // The code must have four letters, so that the missing IATA code is what gets the route refused
  // and not the form of the ICAO code.
  const uncoded = (await career.request('airports:list')).find(
    ({ icao, iata }) => !iata && /^[A-Z]{4}$/.test(icao),
  )?.icao;
  // The first row breaks two rules at once and expects only the message about the flight number.
  const refusals: [Partial<CustomRouteInput>, string][] = [
    [{ flightNumber: 'KL', arrivalIcao: '' }, 'Use an airline code plus a number, like KL1007.'],
    [{ departureIcao: 'AMS' }, 'Pick a departure airport.'],
    [{ arrivalIcao: 'EHAM' }, 'Departure and arrival have to differ.'],
    [{ departureTime: '9:30' }, 'Use 24-hour HH:MM.'],
    [{ arrivalTime: '24:00' }, 'Use 24-hour HH:MM.'],
    [{ airlineIcao: 'zzz' }, 'Unknown airline: ZZZ'],
    [{ arrivalIcao: 'ZZZZ' }, 'Unknown arrival airport: ZZZZ'],
    [{ arrivalIcao: uncoded }, `${uncoded} has no IATA code, so it can't be scheduled.`],
  ];
  for (const [route, message] of refusals) await expect(add(route)).rejects.toThrow(message);
  expect(await career.request('routes:list-custom', 'KLM')).toEqual([]);
});

it('reads no file for what is not an airline code', async () => {
  for (const code of ['../routes/KL', 'KLMX']) expect(await career.request('airlines:routes', code)).toBeNull();
});
