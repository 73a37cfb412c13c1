/*
 * Feeds short frame sequences to a fresh finder and compares the touchdowns it answers. A row in
 * `found` holds the time of the frame that settled the touchdown, then the rate and the peak g.
 */
import { expect, it } from 'vitest';
import { sampleSnapshot } from '#main/sim/testing/sampleSnapshot.ts';
import { TouchdownFinder } from './TouchdownFinder.ts';

/**
 * The rate held over from before lift-off. The finder notes it on the first airborne frame and
 * takes a later equal reading for stale.
 */
const STALE = -90;

/**
 * At 130 kts the aircraft is plainly flying, so its vertical speed can serve as the fallback rate;
 * -240.5 is answered as -240.
 */
const air = (timestamp: number, held: number | null = STALE) =>
  sampleSnapshot({
    timestamp,
    onGround: false,
    groundSpeedKts: 130,
    verticalSpeedFpm: -240.5,
    touchdownVerticalSpeedFpm: held,
  });
const ground = (timestamp: number, held: number | null, gForce = 1) =>
  sampleSnapshot({ timestamp, touchdownVerticalSpeedFpm: held, gForce });

// The times sit on the finder's limits. In the bounce, the paused frame moves the lift-off from
// 300 to 20,300, so the contact at 23,300 comes after 3 s in the air, under the 15 s limit. The
// touch-and-go stays up from 300 to 15,300, exactly 15 s, and is a landing of its own. Its gaps of
// 5000 ms are still continuous, while 5001 ms counts as lost sight.
it.each([
  {
    name: 'the peak g of the first 300 ms',
    frames: [air(0), ground(100, -180, 1.31), ground(220, -180, 1.424), ground(500, -180, 1.9)],
    found: [[500, -180, 1.42]],
  },
  {
    name: 'a rate that arrives late',
    frames: [air(0), ground(100, STALE), ground(500, STALE), ground(900, -170)],
    found: [[900, -170, 1]],
  },
  {
    name: 'a rate published before the contact',
    frames: [air(0), air(100, -170), ground(200, -170), ground(500, -170)],
    found: [[500, -170, 1]],
  },
  {
    name: 'the last airborne vertical speed when the rate stays stale for a second',
    frames: [air(0), ground(100, STALE), ground(1000, STALE), ground(1100, STALE)],
    found: [[1100, -240, 1]],
  },
  {
    name: 'the same without waiting when the simulator reports no rate',
    frames: [air(0, null), ground(100, null), ground(400, null)],
    found: [[400, -240, 1]],
  },
  {
    name: 'only the first contact of a bounce, even with a pause in it',
    frames: [
      air(0),
      ground(100, -400, 1.8),
      air(300, -400),
      { ...air(20_300, -400), paused: true },
      ground(23_300, -60),
      ground(25_000, -60),
    ],
    found: [[300, -400, 1.8]],
  },
  {
    name: 'both landings of a touch-and-go',
    frames: [
      air(0),
      ground(100, -400),
      ...[300, 5300, 10_300].map((at) => air(at, -400)),
      ground(15_300, -60),
      ground(15_600, -60),
    ],
    found: [
      [300, -400, 1],
      [15_600, -60, 1],
    ],
  },
  {
    name: 'after a gap of over 5 s, only a rate that the simulator has measured',
    frames: [
      air(0),
      ground(5001, STALE),
      air(5100),
      ground(10_101, 0),
      air(10_200, 0),
      ground(15_201, -300, 1.2),
      ground(15_501, -300),
    ],
    found: [[15_501, -300, null]],
  },
  {
    name: 'a contact after a pause in which frames kept coming',
    frames: [air(0), { ...air(5000), paused: true }, ground(10_000, STALE), ground(11_000, STALE)],
    found: [[11_000, -240, 1]],
  },
  {
    name: 'a landing out of the hover, if the simulator measures it',
    frames: [
      ...[0, 30_000].map((at) => ({ ...air(at), groundSpeedKts: 0 })),
      ground(30_100, STALE),
      ground(31_200, STALE),
      { ...air(31_300), groundSpeedKts: 0 },
      ground(31_400, STALE),
      ground(31_800, -60, 1.1),
    ],
    found: [[31_800, -60, 1]],
  },
  { name: 'nothing before a flight', frames: [ground(0, STALE), ground(2000, -50)], found: [] },
])('finds $name', ({ frames, found }) => {
  const finder = new TouchdownFinder();
  // The frames must pass in order through one finder, because it compares each with the one
  // before; frames that settle nothing are dropped from the result.
  const touchdowns = frames.flatMap((frame) => {
    const touchdown = finder.observe(frame);
    return touchdown ? [[frame.timestamp, touchdown.rateFpm, touchdown.gForce]] : [];
  });
  expect(touchdowns).toEqual(found);
});
