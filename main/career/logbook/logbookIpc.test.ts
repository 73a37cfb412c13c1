/*
 * Tests the logbook requests on one flight that `beforeEach` flies afresh from EHAM to EBBR. The
 * export tests go through `exported`, which queues a path for the save dialog, sends the request
 * and reads the written file back. The others cover cancelling, deleting, clearing and replaying,
 * where the answer itself is checked.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { beforeEach, expect, it } from 'vitest';
import { getDatabase } from '#main/store/careerFile.ts';
import { worldType } from '#shared/aircraft/testing/worldTypes.ts';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import type { FlightCompletionResult } from '#shared/flights/flightEndings.ts';
import type { LogbookExportFormat } from '#shared/flights/flightLog.ts';
import { CareerHarness } from '../testing/CareerHarness.ts';
import { postCharter } from '../testing/sampleJobs.ts';

/**
 * Contains a comma, quotes and a line break, each of which forces quoting in CSV. The break is a
 * bare \n, so splitting the file at \r\n leaves the row in one piece.
 */
const NOTES = 'Gusty, "sporty"\nfinal';

let career: CareerHarness;
let flight: ActiveFlight;
let completion: FlightCompletionResult;

beforeEach(async () => {
  career = new CareerHarness();
  await career.createPilot();
  flight = await career.request('active-flight:accept', {
    contractId: postCharter(career.repos),
    travelConsent: false,
  });
  // The CSV shows these as 12:05 (725 = 12 × 60 + 5), -183 and 1.23.
  completion = await career.fly({ minutes: 725, touchdown: { fpm: -182.6, gForce: 1.2345 } });
  // The added spaces must be gone when the exports are compared with `NOTES`.
  await career.request('logbook:update-notes', completion.flightLogId, ` ${NOTES} `);
});

async function exported(format: LogbookExportFormat): Promise<string> {
  const path = join(career.shell.userDataDir, 'logbook');
  // Has to be queued before the request, since the dialog takes its answer from here. With nothing
  // queued it counts as cancelled.
  career.shell.pickedPaths.push(path);
  expect(await career.request('logbook:export', format)).toBe(path);
  expect(career.shell.fileDialogs.at(-1)?.defaultPath).toBe(`velantra-logbook-2026-03-14.${format}`);
  return readFileSync(path, 'utf8');
}

it('exports CSV in the fixed columns, quoting only what needs it', async () => {
  // One flight gives three parts: the header, the row and the empty text after the final line
  // break.
  const [header, row, end] = (await exported('csv')).split('\r\n');
  expect(header?.split(',')).toHaveLength(27);
  expect(row).toBe(
    [
      `2026-03-14,${flight.callsign},,C172,${worldType('C172').name},${flight.registration}`,
      `EHAM,AMS,${career.airport('EHAM').name},EBBR,BRU,${career.airport('EBBR').name},,`,
      '2026-03-14T09:00:00Z,2026-03-14T21:05:00Z,,,12:05,725,85,-183,1.23,',
      `${completion.scoreTotal},1250,"Gusty, ""sporty""\nfinal"`,
    ].join(','),
  );
  expect(end).toBe('');
});

it('keeps a spreadsheet from running text as a formula, and leaves negative figures alone', async () => {
  for (const start of ['=', '+', '-', '@', '\t', '\r']) {
    // Writing to the table directly keeps a leading tab or return, which the trimming of
    // `logbook:update-notes` could remove. The negative g-force is set along with it for the
    // second check.
    getDatabase().prepare('UPDATE flight_log SET notes = ?, landing_g_force = -0.5').run(`${start}HYPERLINK(A1)`);
    const csv = await exported('csv');
    expect(csv).toContain(`'${start}HYPERLINK(A1)`);
    // Both figures start with a minus sign, yet must not get the apostrophe that text gets.
    expect(csv).toContain(',-183,-0.50,');
  }
});

it('exports JSON with missing times as empty text and other gaps as null', async () => {
  expect(JSON.parse(await exported('json'))).toMatchObject({
    source: 'Velantra',
    exportedAt: '2026-03-14T21:05:00Z',
    flightCount: 1,
    flights: [
      {
        from: { icao: 'EHAM', iata: 'AMS' },
        airline: null,
        scheduledArrivalUtc: '',
        landingGForce: 1.2345,
        notes: NOTES,
      },
    ],
  });
});

it('exports nothing when the player cancels or has no flights', async () => {
  // No path was queued here, so this is the cancelled case, with a flight in the logbook.
  expect(await career.request('logbook:export', 'csv')).toBeNull();
  expect(await career.request('logbook:delete', completion.flightLogId)).toBe(true);
  // Notes for a deleted flight are answered with null, not with an error.
  expect(await career.request('logbook:update-notes', completion.flightLogId, 'gone')).toBeNull();
  await expect(career.request('logbook:export', 'csv')).rejects.toThrow('Your logbook is empty, nothing to export.');
});

it('replays the last debrief without its rewards', async () => {
  expect(await career.request('logbook:replay-completion')).toBe(true);
  // The replay reads the logbook, which holds the landing rate as a whole number, so -183 replaces
  // the -182.6 that was flown.
  expect(career.shell.pushed('flight-completed').at(-1)).toEqual([
    { ...completion, xpReward: 0, reputationDelta: 0, landingRateFpm: -183 },
  ]);
  expect(await career.request('logbook:clear')).toBe(1);
  expect(await career.request('logbook:replay-completion')).toBe(false);
});
