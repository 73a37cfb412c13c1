/*
 * Starts each shipped career in a fresh test app and holds it against its catalogue entry and its
 * cast listing: first the pilot, the mail and the ledger, then the logbook, and last the briefed
 * flight, flown to its debrief. That flight has to come last, since it changes the pilot's money.
 * The settings are imported first so that they apply before the other modules load.
 */
import '#tools/build/applySettings.ts';
import { expect, test } from 'vitest';
import { startTestApp } from '#main/host/testing/testApp.ts';
import { flyHeldLeg } from '#main/monitoring/testing/flyHeldLeg.ts';
import { CAREER_DOSSIER_TEMPLATE_ID } from '#shared/careers/careerDossier.ts';
import { DAY_MS } from '#shared/math/durations.ts';
import { insigniaForLevel } from '#shared/pilot/ranks.ts';
import { CAST } from './cast/cast.ts';

test.each(CAST)('the career of $name starts as listed, and its briefed flight can be flown', async ({ id, past }) => {
  const app = await startTestApp();
  const entry = (await app.request('career-library:catalog')).careers.find((career) => career.id === id);
  if (!entry) throw new Error('The catalogue does not list it.');
  expect(entry.portraitSrc?.split(';')[0]).toBe('data:image/svg+xml');
  // The stories name ranks, so the logbook's flights must not have earned the next one.
  expect(entry.rank).toBe(insigniaForLevel(past.level, entry.employer ? 'airline' : 'charter').title);

  // The import refuses a ledger that does not add up.
  await app.request('career-library:start', { careerId: id, slot: 'open', tutorialSeen: [] });
  const { money, level, next } = entry;
  expect(await app.request('pilot:get')).toMatchObject({
    money,
    level,
    currentLocationIcao: next.from,
    portrait: expect.stringContaining('svg'),
  });
  expect((await app.request('inbox:list', 'mail'))[0]?.templateId).toBe(CAREER_DOSSIER_TEMPLATE_ID);

  expect(entry.hours).toBe(Math.round((await app.request('pilot:flight-minutes')) / 60));
  const ledger = await app.request('transactions:list', {});
  // A single such entry, the savings, shows that the money used to stage the past left no row
  // behind.
  expect(ledger.filter(({ category }) => category === 'starting_funds')).toMatchObject([{ amount: past.savings }]);

  // Starting a career must not set off letters about anniversaries, deadlines or a welcome when
  // the mail is next synced.
  await app.request('inbox:sync');
  const delivered = app.shell.pushed('inbox:delivered').map(([item]) => item.templateId);
  expect(delivered.filter((templateId) => /anniversary|deadline|welcome/.test(templateId))).toEqual([]);

  const logbook = await app.request('logbook:list');
  // At least three different scores, so that the flights are not all alike.
  expect(new Set(logbook.map(({ scoreTotal }) => scoreTotal)).size).toBeGreaterThan(2);
  for (const flight of logbook) {
    expect(flight.actualArrivalAt).toBeLessThan(Date.now());
    expect(flight.actualArrivalAt).toBeGreaterThan(Date.now() - 30 * DAY_MS);
    // Guards against frames thinned so far that hardly any track is left.
    expect((await app.request('logbook:get', flight.id))?.track.length).toBeGreaterThan(50);
  }

  const debrief = await flyHeldLeg(app, { speed: 60 });
  expect(debrief).toMatchObject({ departureIcao: next.from, arrivalIcao: next.to });
  expect(debrief.pilot.money).toBeGreaterThan(money);
});
