/*
 * Draws jet engines, propellers and their nacelles as SVG strings, in metres with y pointing up.
 * The outlines are unit shapes that placed moves and scales, so one outline serves engines of
 * different sizes. Each drawing function joins its fills and lines from back to front, and the
 * details on a cowl go through within under the caller's id. A propeller engine on the wing or fin
 * takes two calls: drawNacelle for the body, then drawPropeller, whose spinner has to lie on top.
 */
import { fill, line, within } from '../pen.ts';
import { type Airframe, type Jet, type Pose, type Propeller, station } from './airframe.ts';
import { type Hull, underside } from './fuselage.ts';
import { oval, PAINT, placed } from './ink.ts';

// Each shape is one engine long and one diameter deep, about the engine's axis.
const POD = 'M0 .36Q.02 .48 .25 .5C.55 .52 .75 .44 .93 .3L.93 -.3C.75 -.44 .55 -.52 .25 -.5Q.02 -.48 0 -.36Z';
/**
 * The chevron cowl is made by searching this string for 'L.72 -.38'. If that corner is edited here
 * alone, the replacement finds nothing and chevronFan turns into a plain fan.
 */
const FAN = 'M0 .4Q.02 .49 .24 .5Q.52 .51 .72 .38L.72 -.38Q.52 -.51 .26 -.5Q.05 -.49 .025 -.4Z';
/**
 * The dorsal and sDuct outlines reach below -.5, past the engine's own diameter, because the
 * fuselage is painted after them and covers the part that overlaps it.
 */
const COWLS: Record<Jet[0], string> = {
  fan: FAN,
  chevronFan: FAN.replace('L.72 -.38', 'L.67 .29L.73 .2L.67 .1L.73 0L.67 -.1L.73 -.2L.67 -.29L.72 -.38'),
  flatFan: 'M0 .4Q.02 .49 .24 .5Q.52 .51 .74 .38L.74 -.34Q.6 -.44 .4 -.44L.14 -.44Q.04 -.43 .025 -.34Z',
  ductedFan: POD,
  rearPod: POD,
  overWing: POD,
  dorsal: 'M0 .36Q.02 .5 .25 .5C.55 .48 .8 .15 .95 -.2L.95 -.65L.7 -1L.05 -.7Z',
  finDuct: 'M0 .42Q.01 .5 .1 .5L.7 .5Q.85 .48 .94 .32L.94 -.32Q.85 -.5 .7 -.5L.1 -.5Q.01 -.5 0 -.42Z',
  sDuct: 'M0 .4Q.01 .5 .15 .5C.5 .5 .75 .2 1 -.75L.25 -.75Q.2 -.52 .08 -.5Q.01 -.5 0 -.4Z',
  box: 'M0 .5L.95 .42L.95 -.42L.5 -.5L.09 -.42Z',
};
/**
 * Starts at .6, well inside the fan cowls that end at .72 or .74. The cowl is painted later and
 * hides the front of it.
 */
const CORE = 'M.6 .32Q.8 .3 .9 .18L.9 -.18Q.8 -.3 .6 -.32Z';
const PLUG = 'M.85 .13L1.03 0L.85 -.13Z';
const NOZZLE = 'M.85 .3L1 .23L1 -.23L.85 -.3Z';
const WING_PYLON = 'M.2 .45Q.45 .68 .8 .7L1.45 .68L1.3 .45L.85 .15Z';
const PYLONS: Partial<Record<Jet[0], string>> = {
  fan: WING_PYLON,
  chevronFan: WING_PYLON,
  flatFan: WING_PYLON,
  ductedFan: 'M.15 .45Q.4 .72 .7 .8L1.35 .75L1.2 .5L.85 .2Z',
  overWing: 'M.25 -.3L-.15 -1.5L.3 -1.55L.8 -.3Z',
};
const NACELLE = 'M.1 .22Q.14 .42 .35 .46C.6 .5 .85 .36 1 .14C.85 -.25 .6 -.6 .35 -.58Q.14 -.56 .11 -.34Z';
const SPINNER = 'M0 0Q.25 .46 1 .5L1 -.5Q.25 -.46 0 0Z';
const BLADE = 'M-.2 0C-.7 .4 -.6 .85 0 1C.6 .85 .6 .4 .2 0C.7 -.4 .6 -.85 0 -1C-.6 -.85 -.6 -.4 -.2 0Z';
const BLADE_TIPS = 'M-.36 .86L0 1L.36 .86ZM.36 -.86L0 -1L-.36 -.86Z';

/**
 * Membership decides what the offset in a jet's row means: these forms pass it through station,
 * the others add it to the wing's x. Moving a form in or out shifts the engines already in the
 * tables.
 */
const ON_TAIL: readonly Jet[0][] = ['rearPod', 'finDuct', 'sDuct', 'dorsal'];
/** Engines that stand against the livery's dark tail. */
const WHITE_COWLS: readonly Jet[0][] = ['rearPod', 'finDuct', 'sDuct', 'overWing', 'box'];

export function isOnCentreLine([form]: Jet): boolean {
  return form === 'sDuct' || form === 'finDuct' || form === 'dorsal';
}

export function drawJet(id: string, frame: Airframe, hull: Hull, jet: Jet, colour: string): string {
  const [form, offset, y, length, diameter] = jet;
  const onTail = ON_TAIL.includes(form);
  // A wing-relative example is an overWing jet with offset 1.7 on a wing at 5.5, whose front lands
  // at x = 7.2.
  const x = onTail ? station(frame, offset) : frame.wing[0] + offset;
  const fit = (outline: string) => placed(outline, x, y, length, diameter);
  const cowl = fit(COWLS[form]);
  const pylon = fit(PYLONS[form] ?? '');
  const showsCore = form === 'fan' || form === 'chevronFan' || form === 'flatFan';
  const exhaust = showsCore
    ? fill(fit(PLUG), PAINT.dark) + fill(fit(CORE), PAINT.steel)
    : fill(fit(NOZZLE), PAINT.steel);
  const white = WHITE_COWLS.includes(form);
  // Multiplied by length again below, so the lip is 0.13 of the diameter deep however long the
  // engine is. At 1.9 by 0.78 m it is 0.101 m, not 0.247 m.
  const lip = (diameter / length) * 0.13;
  return [
    fill(pylon, PAINT.metal),
    line(pylon, PAINT.steel, hull.hairline),
    form === 'sDuct' || form === 'dorsal' ? '' : exhaust,
    fill(cowl, white ? PAINT.white : colour),
    within(
      id,
      cowl,
      fill(placed('M0 1L1 1L1.4 -1L0 -1Z', x, y, length * lip, diameter), white ? PAINT.wing : PAINT.metal),
      line(fit('M.2 .6Q.23 0 .21 -.8'), PAINT.gold, hull.hairline * 2.5),
      fill(fit('M.1 .3Q.35 .42 .7 .25Q.35 .26 .1 .22Z'), PAINT.white, 0.22),
      underside(cowl, diameter * 0.25, 0.18),
    ),
    line(cowl, white ? PAINT.steel : PAINT.metal, hull.hairline, 0.8),
  ].join('');
}

function spinnerX(frame: Airframe, [form, x]: Propeller): number {
  // A nacelle on a wing at 2.6 with x = -1.45 has its spinner tip at 1.15. The nose and finNacelle
  // forms go through station instead.
  return form === 'nacelle' ? frame.wing[0] + x : station(frame, x);
}

export function drawPropeller(frame: Airframe, hull: Hull, engine: Propeller, pose: Pose): string {
  const [form, , y, length, depth, diameter] = engine;
  const x = spinnerX(frame, engine);
  // A nose engine's length is that of its spinner alone, while a nacelle's length covers the whole
  // body, hence the eighth: 2.8 m gives a spinner of 0.35 m.
  const spinnerLength = form === 'nose' ? length : length * 0.125;
  const hub = x + spinnerLength * 0.7;
  // The blade outline runs from -1 to 1, so it is scaled by the radius, not the diameter.
  const blade = (outline: string) => placed(outline, hub, y, diameter * 0.045, diameter / 2);
  const spinner = placed(SPINNER, x, y, spinnerLength, form === 'nose' ? depth : depth * 0.46);
  return [
    fill(oval(hub, y, diameter * 0.055, diameter / 2), PAINT.dark, pose === 'flying' ? 0.28 : 0.1),
    pose === 'flying' ? '' : fill(blade(BLADE), PAINT.tyre) + fill(blade(BLADE_TIPS), PAINT.gold),
    fill(spinner, PAINT.metal),
    line(spinner, PAINT.steel, hull.hairline),
  ].join('');
}

export function drawNacelle(id: string, frame: Airframe, hull: Hull, engine: Propeller, colour: string): string {
  const [form, , y, length, depth] = engine;
  // A nose engine has no body of its own to draw; drawPropeller still adds its spinner and blades.
  if (form === 'nose') return '';
  const fit = (outline: string) => placed(outline, spinnerX(frame, engine), y, length, depth);
  const cowl = fit(NACELLE);
  // The white line goes under the fill, so only its outer half stays visible as a rim.
  return [
    line(cowl, PAINT.white, hull.hairline * 3),
    fill(cowl, colour),
    within(
      id,
      cowl,
      line(fit('M.2 .5Q.22 0 .2 -.6'), PAINT.gold, hull.hairline * 3),
      fill(fit('M.14 .22Q.4 .42 .8 .24Q.4 .22 .14 .14Z'), PAINT.white, 0.22),
      fill(fit('M.1 -.22L.15 -.24L.16 -.42L.1 -.44Z'), PAINT.tyre),
      underside(cowl, depth * 0.3, 0.3),
    ),
  ].join('');
}
