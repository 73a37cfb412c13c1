/*
 * Checks the facts that templates are filled from, using a test career and a mocked random source.
 * One test pins the recruiter draw at both ends of its range, the other reads recent airports back
 * from logged flights.
 */
import { expect, it, vi } from 'vitest';
import { airlinesOpenTo } from '../rules/onboarding.ts';
import { startInboxCareer } from '../testing/InboxCareer.ts';
import { buildContext } from './buildContext.ts';

it('draws the recruiter from the most demanding third of the other airlines that would take the pilot', async () => {
  const career = await startInboxCareer({ level: 14, reputation: 80 });
  // With every type rated, no airline drops out for want of a licence.
  for (const { code } of career.repos.aircraft.listAll()) {
    if (!career.pilot.licenses.includes(code)) career.repos.pilot.addLicense(career.pilot.id, code);
  }
  const employerId = career.employ();
  const willing = airlinesOpenTo(career.repos, career.pilot)
    .filter(({ id }) => id !== employerId)
    .sort((a, b) => b.minPilotLevel - a.minPilotLevel);
  const recruiterOn = (draw: number) => {
    vi.mocked(Math.random).mockReturnValue(draw);
    return buildContext(career.repos, 0)?.recruitingAirline?.id;
  };

  expect(willing.length).toBeGreaterThan(3);
  // A draw of 0 must give the first of the top third and 0.9999 its last: with 10 willing
  // airlines, index 0 and index 3.
  expect([0, 0.9999].map(recruiterOn)).toEqual([willing[0]?.id, willing[Math.ceil(willing.length / 3) - 1]?.id]);
  expect(buildContext(career.repos, 0)?.newsCarriers).not.toContain(career.repos.airlines.findById(employerId)?.name);
});

it('lists the airports of the last 25 arrivals once each, newest first', async () => {
  const career = await startInboxCareer();
  // These are 26 flights, one more than the scan covers, so EDDF, the oldest, drops out and no DE
  // is expected.
  const arrivals = ['EDDF', 'LFPG', ...Array<string>(22).fill('EHAM'), 'EGLL', 'EGLL'];
  for (const arrivalIcao of arrivals) career.logFlight({ arrivalIcao });
  const ctx = buildContext(career.repos, 0);
  expect(ctx?.recentAirports.map(({ country }) => country)).toEqual(['GB', 'NL', 'FR']);
  expect(ctx?.flightCount).toBe(26);
});
