/*
 * Pins down the functions behind the flight report without rendering anything: the events and
 * figures taken from a track, the chart geometry, the replay and the wording. The track cases
 * spread STANDING and override only the fields under test. With trackAt, a sample's place in the
 * list is also its minute, and its ground speed is 100 plus that minute, so expected values can be
 * read straight off the list of altitudes.
 */
import { describe, expect, it } from 'vitest';
import type { OfpSnapshot } from '#shared/flights/flightPlan.ts';
import type { TrackPoint } from '#shared/flights/track.ts';
import { lineGeometry, profileGeometry, profileSeries } from './charts/chartGeometry.ts';
import { crewDetailLine, crewTag } from './people/peopleWording.ts';
import { formatElapsed, indexAtElapsed, plotTrack, sampleReadout } from './player/replay.ts';
import { filedPlanRows, scheduleVarianceLabel } from './reportWording.ts';
import { deriveEvents, deriveTrackStats } from './trackAnalysis.ts';

const MINUTE = 60_000;
const STANDING: TrackPoint = { ts: 0, lat: 0, lon: 0, altFt: 0, iasKt: 0, gsKt: 0, hdgDeg: 0, vsFpm: 0 };

/** A sample a minute, each a knot faster than the last. */
const trackAt = (...altitudes: number[]) =>
  altitudes.map((altFt, minute) => ({ ...STANDING, ts: minute * MINUTE, altFt, gsKt: 100 + minute }));

// The numbers in the expected texts are minutes. On blocks is passed in as minute 9, later than
// the last sample of every case, so it can't be mistaken for a time from the track.
describe('the timeline', () => {
  // In the whole flight 150 ft is not yet a takeoff but 151 ft is, and 201 ft is still airborne
  // while 200 ft is the touchdown. The climb ends and the descent begins at 4700 ft, short of the
  // 5000 ft peak. The short tracks show which events are left out, and the late block-out shows
  // that events are listed by time and not by kind.
  it.each<[string, number[], number, string]>([
    [
      'a whole flight',
      [0, 150, 151, 4700, 5000, 4700, 201, 200, 0],
      0,
      'Out 0, Takeoff 2, Top of climb 3, Top of descent 5, Touchdown 7, On blocks 9',
    ],
    ['three samples', [0, 5000, 0], 0, 'Out 0, On blocks 9'],
    [
      'a cruise of only a minute',
      [0, 200, 5000, 5000, 0],
      0,
      'Out 0, Takeoff 1, Top of climb 2, Touchdown 4, On blocks 9',
    ],
    [
      'a takeoff straight into the cruise',
      [0, 900, 900, 900, 0],
      0,
      'Out 0, Takeoff 1, Top of descent 3, Touchdown 4, On blocks 9',
    ],
    ['a late block-out', [0, 200, 5000, 0], 2.5, 'Top of climb 2, Out 2.5, Touchdown 3, On blocks 9'],
  ])('of %s', (_, altitudes, outMinute, timeline) => {
    const events = deriveEvents(trackAt(...altitudes), outMinute * MINUTE, 9 * MINUTE);
    expect(events.map(({ label, ts }) => `${label} ${ts / MINUTE}`).join(', ')).toBe(timeline);
  });
});

describe('the figures of a track', () => {
  it('take the touch speed at the touchdown, not at the stand', () => {
    // The track is back at 0 ft from minute 3, hence 103 kt. Speed goes on rising to 105 kt at the
    // last sample, so a reading taken at the stand would show up.
    expect(deriveTrackStats(trackAt(0, 3000, 500, 0, 0, 0))).toMatchObject({ touchGs: 103, topGs: 105, peakAlt: 3000 });
  });

  // A track that stays down, one of only three samples and a hop to 250 ft. The extra brackets are
  // needed because it.each spreads an array into separate arguments.
  it.each([[[0, 0, 0, 0]], [[0, 3000, 0]], [[0, 250, 0, 0]]])(
    'have no touch speed without a touchdown: %j',
    (altitudes) => {
      // Both functions are checked, so that the timeline and the figures agree that there was no
      // touchdown.
      expect(deriveEvents(trackAt(...altitudes), 0, 9 * MINUTE).map(({ label }) => label)).not.toContain('Touchdown');
      expect(deriveTrackStats(trackAt(...altitudes)).touchGs).toBeNull();
    },
  );

  it('judge a rate before rounding it', () => {
    // 0.4 fpm is a climb although it rounds to 0, so maxClimb is 0 and not null.
    expect(deriveTrackStats([{ ...STANDING, vsFpm: 0.4 }])).toMatchObject({ maxClimb: 0, maxDesc: null });
    // The half rounds upwards, from -2.5 to -2.
    expect(deriveTrackStats([{ ...STANDING, vsFpm: -2.5 }])).toMatchObject({ maxClimb: null, maxDesc: -2 });
    // An empty track leaves all five figures null, not 0 or an infinity.
    expect(Object.values(deriveTrackStats([]))).toEqual([null, null, null, null, null]);
  });
});

describe('the charts', () => {
  it('scale the profile to its peak and rest negative altitudes on the floor', () => {
    const track = trackAt(-20, 35_000, 0);
    const { rows, altLine } = profileGeometry(profileSeries(track, 'altFt'), profileSeries(track, 'gsKt'), 700);
    // The levels are quarters of the 35,000 ft peak: 8,750 ft reads FL88 and 26,250 ft reads
    // FL263.
    expect(rows.map(({ level }) => level)).toEqual(['FL0', 'FL88', 'FL175', 'FL263', 'FL350']);
    // The -20 ft sample rests at y 184, the same as the one at 0 ft, and the peak lies at y 14.
    expect(altLine).toBe('56.0,184.0 356.0,14.0 656.0,184.0');
  });

  // Both charts must put the same minute at the same x, whatever the width.
  it.each([700, 1500])('share their time axis at a width of %i', (width) => {
    const series = profileSeries(trackAt(0, 35_000, 0), 'altFt');
    const { marks } = profileGeometry(series, series, width);
    expect(marks.map(({ t }) => t)).toEqual([0, 1, 2]);
    expect(lineGeometry(series, width, 4, false).marks).toEqual(marks);
  });

  // From -1200 to 1800 is a span of 3000; a tenth of it on either side gives -1500 to 2100, in
  // four steps of 900. Equal values have no span and get 1 on either side. With the zero floor,
  // 200 to 400 runs from 0 to 440.
  it.each([
    [[-1200, 1800], false, [-1500, -600, 300, 1200, 2100]],
    [[50, 50], false, [49, 49.5, 50, 50.5, 51]],
    [[200, 400], true, [0, 110, 220, 330, 440]],
  ])('pad the axis around %j', (values, zeroFloor, ticks) => {
    const plot = lineGeometry(
      values.map((v, t) => ({ t, v })),
      700,
      4,
      zeroFloor,
    );
    expect(plot.ticks.map(({ value }) => value)).toEqual(ticks);
    // Whatever the values, the area has to close along its base at y 148, from x 656 back to x 56.
    expect(plot.area).toMatch(/^M 56\.00 \S+ L 656\.00 \S+ L 656\.00 148\.00 L 56\.00 148\.00 Z$/);
  });
});

describe('the replay', () => {
  it('shows the last sample that has been reached', () => {
    // The first sample is at 5000, so 9999 ms is still sample 0 and 10,000 ms reaches sample 1.
    // The last two share a time and the later one wins; 99,000 ms is past the end and stays there.
    const track = [5000, 15_000, 25_000, 25_000].map((ts) => ({ ts }));
    expect([0, 9999, 10_000, 20_000, 99_000].map((ms) => indexAtElapsed(track, ms))).toEqual([0, 0, 1, 3, 3]);
  });

  it('words its clock and its readout', () => {
    expect([-1, 309_999, 3_909_000].map(formatElapsed)).toEqual(['00:00', '05:09', '1:05:09']);
    const sample = { ...STANDING, altFt: 950, iasKt: 250.4, gsKt: 431.6, hdgDeg: 5.2, vsFpm: -0.4 };
    // A rate of -0.4 fpm rounds to a plain 0, without a minus sign.
    expect(sampleReadout(sample).join(', ')).toBe('FL10, 250 kt IAS, 432 kt GS, 005°, 0 fpm');
  });

  it('keeps a flight over the date line in one piece, with or without a track', () => {
    // 11 degrees apart across the date line. The bounds list the samples first and the airports
    // last, so the arrival at -172 appears as 188.
    const airports = [
      { latitude: 0, longitude: 177 },
      { latitude: 0, longitude: -172 },
    ] as const;
    const lonsOf = (track: TrackPoint[]) => plotTrack(track, ...airports).bounds.map(([, lon]) => lon);
    expect(lonsOf([178, -179, -173].map((lon) => ({ ...STANDING, lon })))).toEqual([178, 181, 187, 177, 188]);
    expect(lonsOf([])).toEqual([177, 188]);
  });
});

describe('the wording', () => {
  it('rounds the schedule variance towards later', () => {
    // Half a minute late already counts as +1m, while a minute and a half early is only -1m.
    expect([29_000, 30_000, -90_000].map((ms) => scheduleVarianceLabel(0, ms))).toEqual(['On time', '+1m', '-1m']);
  });

  it('tells a plan figure of zero from a missing one', () => {
    // Holds only some of the plan's fields, hence the cast below. The absent weights must come out
    // as a dash. A cruise level of 0 does too, unlike a cost index of 0.
    const plan = {
      cruiseAltitudeFl: 0,
      cruiseCostIndex: 0,
      arrivalRwy: '27L',
      avgWindDir: 0,
      avgWindSpd: null,
      avgTempDev: -0.5,
      isEtops: false,
    };
    expect(Object.fromEntries(filedPlanRows(plan as OfpSnapshot, String))).toMatchObject({
      Cruise: '-',
      'Cost index': '0',
      'Est. ZFW': '-',
      'Dep / Arr RWY': '- / 27L',
      'Avg wind': '000°',
      'ISA dev': '−0.5°C',
      ETOPS: 'No',
    });
  });

  it('tags and describes the crew', () => {
    // The first role proves that "First Officer" is matched within a longer one, the last that
    // other roles end up as "Cabin".
    const roles = ['Senior First Officer', 'Examiner', 'Purser', 'Senior Cabin Crew'];
    expect(roles.map((role) => crewTag(role).tag)).toEqual(['FO', 'Examiner', 'Purser', 'Cabin']);
    expect(crewDetailLine({ role: 'Captain', baseIcao: 'EGLL', totalHoursH: 4200 })).toBe('Captain · EGLL · 4.2kh');
    expect(crewDetailLine({ role: 'Purser', baseIcao: 'KJFK', totalHoursH: null })).toBe('Purser · KJFK');
  });
});
