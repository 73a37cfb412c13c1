// Everything is in metres: x runs aft from the nose and y up from the ground. Paths use absolute M, L, Q and C only.

/** A nose in units of the fuselage's depth, with y = 0 at the belly and 1 at the crown. */
export interface Nose {
  /** From the belly, round the tip, to the crown. */
  outline: string;
  /** May overshoot the outline, which trims it. */
  glazing: string;
  posts: string;
}

/** A fuselage of constant section between a nose and a tail cone. */
export interface Tube {
  nose: Nose;
  depth: number;
  belly: number;
  /** `top` and `bottom` are the cone's end as shares of the depth; `overhang` is how far the tail reaches past it. */
  cone: readonly [length: number, top: number, bottom: number, overhang: number];
}

/** A fuselage drawn whole. It is stretched to the length of the type that uses it. */
export interface Shell {
  drawnLength: number;
  outline: string;
  glazing: string;
  /** Window posts, painted over the glazing. */
  posts?: string;
  seams: string;
  /** Heights of the belly and the roof at the cabin, and of the livery's stripe. */
  levels: readonly [belly: number, stripe: number, roof: number];
  /** Heights of the underside and the top where the fin stands. */
  tail: readonly [bottom: number, top: number];
}

/** `setback` and `rise` lead from the root's leading edge to the tip's. */
export type Surface = readonly [x: number, y: number, chord: number, setback: number, rise: number, tipChord: number];

type Wingtip = readonly [form: 'blade' | 'fence' | 'split' | 'tank', size: number];

/** `root` and `tip` are leading edges, measured forward from the aircraft's aftmost point. */
type Fin = readonly [root: number, chord: number, tip: number, tipChord: number, dorsalFillet: number];

type JetForm = 'fan' | 'chevronFan' | 'flatFan' | 'ductedFan' | 'overWing' | 'box';
type TailJetForm = 'rearPod' | 'finDuct' | 'sDuct' | 'dorsal';

/** x is the intake or the spinner: from the wing root's leading edge for wing engines, else a station. */
export type Jet = readonly [form: JetForm | TailJetForm, x: number, y: number, length: number, diameter: number];
export type Propeller = readonly [
  form: 'nose' | 'nacelle' | 'finNacelle',
  x: number,
  y: number,
  length: number,
  depth: number,
  diameter: number,
];

/** `main` is measured from the wing root's leading edge. `other` is the station of the nose or tail wheel. */
type Gear = readonly [
  form: 'retractable' | 'sponson' | 'nacelle' | 'fixed' | 'fixedToWing' | 'spats' | 'tailwheel',
  other: number,
  main: number,
  wheel: number,
  axles?: number,
];

export type WindowRow = readonly [from: number, to: number, y: number, pitch: number, width: number, height: number];

/** A station is an x that counts forward from the aftmost point when negative, so that a stretch leaves it in place. */
export interface Airframe {
  length: number;
  height: number;
  body: Tube | Shell;
  /** A raised forward deck, which ends at this x. */
  humpEnd?: number;
  wing: Surface;
  wingtip?: Wingtip;
  /** Where the wing's strut meets the fuselage. */
  strut?: readonly [x: number, y: number];
  /** A slender delta's outline, drawn in place of the wing's. */
  delta?: string;
  fin: Fin;
  twinFins?: true;
  /** Its x is a station. `vee` makes the fin one half of a V-tail. */
  tailplane: Surface | 'vee' | null;
  /** A fin or pod under the fuselage, as a path whose x are stations. */
  ventral?: string;
  jets?: readonly Jet[];
  propellers?: readonly Propeller[];
  gear: Gear;
  /** Between two stations. */
  windows?: readonly WindowRow[];
  /** Stations of the doors on the first row of windows. */
  doors?: readonly number[];
  /** Overwing exits, from the wing root's leading edge. */
  exits?: readonly number[];
}

export type Pose = 'parked' | 'flying';

/** The share of a fuselage plug that goes in ahead of the wing. */
const FORWARD_PLUG = 0.55;

/** A longer or shorter member of a family. */
export function stretched(base: Airframe, length: number, changes: Partial<Airframe> = {}): Airframe {
  const [x, ...rest] = base.wing;
  return { ...base, length, wing: [x + (length - base.length) * FORWARD_PLUG, ...rest], ...changes };
}

export function station(frame: Airframe, x: number): number {
  return x < 0 ? frame.length + x : x;
}
