/*
 * Draws an aircraft's wheels, legs, gear doors and fairings as SVG strings in two layers, one to
 * go behind the fuselage and one before it. drawGear picks the parts by gear form and pose, and
 * the helpers below each return markup for one part. Heights count up from the ground at 0, so a
 * wheel's centre lies at half its diameter, and x grows towards the tail.
 */
import { toRad } from '#shared/geo/distance.ts';
import { fill, line } from '../pen.ts';
import { type Airframe, type Pose, station } from './airframe.ts';
import type { Hull } from './fuselage.ts';
import { oval, PAINT, path, placed } from './ink.ts';

const SPAT = 'M-.95 .55C-.9 1 -.3 1.12 .1 1.1C.6 1.08 1.1 .85 1.45 .72L1.4 .45Q.6 .26 0 .28Q-.9 .28 -.95 .55Z';
const SPONSON = 'M-1 .3C-.7 .9 -.3 1 0 1C.4 1 .8 .8 1.1 .3C.7 -.2 .4 -.35 0 -.35C-.4 -.35 -.7 -.2 -1 .3Z';

/** How far a tail-wheel aircraft sits back on the ground. */
export const TAIL_DOWN_DEGREES = 9;

/**
 * The main gear is stored relative to the wing. Both the legs and the tail wheel's height depend
 * on this sum, so they stay in step when a wing moves.
 */
export function mainGearX({ wing, gear }: Airframe): number {
  return wing[0] + gear[2];
}

/** The legs and wheels, in the layers behind and before the fuselage. */
export function drawGear(frame: Airframe, hull: Hull, pose: Pose): { behind: string; before: string } {
  const [form, , , wheel] = frame.gear;
  const x = mainGearX(frame);
  const bulge = placed(SPONSON, x, hull.levels[0] + hull.depth * 0.03, hull.depth * 0.85, hull.depth * 0.2);
  const sponson = form === 'sponson' ? fill(bulge, PAINT.metal) + line(bulge, PAINT.steel, hull.hairline) : '';
  // Gear that folds away leaves nothing in flight except the sponson fairing, which is part of the
  // body's shape. The other forms fall through and are drawn in both poses.
  if (pose === 'flying' && ['retractable', 'sponson', 'nacelle'].includes(form)) return { behind: '', before: sponson };

  const other = form === 'tailwheel' ? drawTailWheel(frame, hull) : drawNoseGear(frame, hull);
  if (form === 'retractable' || form === 'sponson') {
    return { behind: other + drawLeg(x, wheel, hull.levels[1]) + drawBogie(frame), before: sponson };
  }
  // These legs hang from the wing, so they go before the fuselage and stop 0.3 below the wing's
  // height instead of running up into the hull.
  if (form === 'nacelle' || form === 'fixedToWing') {
    return { behind: other, before: drawLeg(x, wheel, frame.wing[1] - 0.3) + drawBogie(frame) };
  }
  // The spring runs from the wheel's centre to 0.08 above the hull's lowest level, an overlap that
  // leaves no gap at the belly.
  const spring = placed(path`M-.1 0L.1 0L.05 1L-.4 1Z`, x, wheel / 2, wheel, hull.levels[0] + 0.08 - wheel / 2);
  const leg = fill(spring, PAINT.metal) + line(spring, PAINT.steel, hull.hairline);
  return { behind: other, before: leg + drawBogie(frame) + (form === 'spats' ? drawSpat(x, wheel, hull) : '') };
}

function drawNoseGear({ gear: [form, x, , mainWheel] }: Airframe, hull: Hull): string {
  // Nose wheels are smaller than main wheels, but less so on small aircraft: 1.17 gives about
  // 0.87, while 0.52 gives 0.46.
  const wheel = mainWheel * (mainWheel > 0.7 ? 0.74 : 0.88);
  const door = placed('M.2 1L.25 -.3L1.3 -.3L1.4 1Z', x, hull.levels[0], wheel, Math.min(wheel, hull.levels[0] * 0.6));
  return [
    ['retractable', 'sponson', 'nacelle'].includes(form) ? fill(door, PAINT.wing) : '',
    drawLeg(x, wheel, hull.levels[1]),
    drawWheel(x, wheel / 2, wheel),
    form === 'spats' ? drawSpat(x, wheel, hull) : '',
  ].join('');
}

function drawTailWheel(frame: Airframe, hull: Hull): string {
  const x = station(frame, frame.gear[1]);
  const wheel = frame.gear[3] * 0.45;
  // The ground line rises 9 degrees behind the main wheels while the body is drawn level, so the
  // tail wheel is lifted to meet it. At 7 behind them that is about 1.11, plus half the wheel.
  const y = wheel / 2 + (x - mainGearX(frame)) * Math.tan(toRad(TAIL_DOWN_DEGREES));
  return line(path`M${x} ${y}L${x - 0.3} ${hull.tail[0] + 0.1}`, PAINT.steel, 0.08) + drawWheel(x, y, wheel);
}

function drawLeg(x: number, wheel: number, top: number): string {
  // The cap keeps the knee from rising above the top of a short leg. With a wheel of 1 and a top
  // of 2, the knee is at 1.25 and the brace leans 0.3 forward.
  const knee = Math.min(wheel * 1.25, top);
  return (
    line(path`M${x} ${knee}L${x - (top - knee) * 0.4} ${top}`, PAINT.dark, wheel * 0.08) +
    line(path`M${x} ${wheel / 2}L${x} ${top}`, PAINT.dark, wheel * 0.13) +
    line(path`M${x} ${knee}L${x} ${top}`, PAINT.dark, wheel * 0.22)
  );
}

function drawBogie(frame: Airframe): string {
  const [, , , wheel, axles = 1] = frame.gear;
  // More than three axles are two bogies, the wing's ahead of the body's.
  const gap = (axle: number) => (axles > 3 ? Math.sign(axle - 1.5) * 0.25 : 0);
  // Axles are centred on the main gear position, 1.14 wheel diameters apart. Four axles give
  // -1.96, -0.82, 0.82 and 1.96 diameters; five give -2.53, -1.39, 0.25, 1.39 and 2.53.
  const xs = Array.from(
    { length: axles },
    (_, n) => mainGearX(frame) + ((n - (axles - 1) / 2) * 1.14 + gap(n)) * wheel,
  );
  const beam = line(path`M${Math.min(...xs)} ${wheel / 2}H${Math.max(...xs)}`, PAINT.steel, wheel * 0.2);
  return beam + xs.map((x) => drawWheel(x, wheel / 2, wheel)).join('');
}

function drawWheel(x: number, y: number, diameter: number): string {
  const disc = (share: number, colour: string) => fill(oval(x, y, diameter * share, diameter * share), colour);
  return disc(0.5, PAINT.tyre) + disc(0.25, PAINT.wing) + disc(0.09, PAINT.dark);
}

function drawSpat(x: number, wheel: number, { hairline }: Hull): string {
  const outline = placed(SPAT, x, 0, wheel, wheel);
  return fill(outline, PAINT.white) + line(outline, PAINT.steel, hairline);
}
