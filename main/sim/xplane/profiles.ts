export interface SwitchSource {
  dataref: string;
  /** Element of an array dataref; 0 when absent. */
  index?: number;
  /** The switch is on from this value up; when absent, at any value but 0. */
  onAtLeast?: number;
}

export interface FlapSource {
  dataref: string;
  index?: number;
  /** The lever's value at each position, from flaps up onwards. */
  stops: readonly number[];
}

/** Where an add-on that leaves the standard datarefs unset or misleading really keeps its switches. */
export interface XPlaneProfile {
  id: string;
  match: readonly RegExp[];
  seatbelt?: SwitchSource;
  beacon?: SwitchSource;
  strobe?: SwitchSource;
  apu?: SwitchSource;
  flaps?: FlapSource;
  /** Ground contact is read from tyre deflection, because the gear force cannot be trusted. */
  groundByStrut?: boolean;
}

const eighths = [0, 0.125, 0.25, 0.375, 0.5, 0.625, 0.75, 0.875, 1];
const quarters = [0, 0.25, 0.5, 0.75, 1];

/** The first profile that matches wins. */
const XPLANE_PROFILES: readonly XPlaneProfile[] = [
  {
    id: 'zibo-737',
    // By folder: X-Plane's own 737 has the same file name.
    match: [/b737-800x/i, /zibo/i],
    // Position 1 is automatic, which lights the sign with the gear.
    seatbelt: { dataref: 'laminar/B738/toggle_switch/seatbelt_sign_pos', onAtLeast: 1 },
    apu: { dataref: 'laminar/B738/electrical/apu_bus_enable' },
    flaps: { dataref: 'laminar/B738/flt_ctrls/flap_lever', stops: eighths },
  },
  {
    id: 'toliss-airbus',
    // By studio: a type pattern would also catch X-Plane's own A330.
    match: [/toliss/i],
    beacon: { dataref: 'AirbusFBW/OHPLightSwitches', index: 0 },
    strobe: { dataref: 'AirbusFBW/OHPLightSwitches', index: 7, onAtLeast: 1 },
    seatbelt: { dataref: 'AirbusFBW/OHPLightSwitches', index: 11 },
    apu: { dataref: 'AirbusFBW/APUAvail' },
    flaps: { dataref: 'AirbusFBW/FlapLeverRatio', stops: quarters },
    groundByStrut: true,
  },
  {
    // Its flap detents are undocumented and it leaves the standard lever at zero, so its flaps always read up.
    id: 'rotate-md11',
    match: [/rotate-md-11/i, /\bmd-?11\b/i],
    seatbelt: { dataref: 'Rotate/aircraft/controls/seatbelts_lts' },
    beacon: { dataref: 'Rotate/aircraft/controls/beacon_lts' },
    strobe: { dataref: 'Rotate/aircraft/controls/strobe_lts' },
    apu: { dataref: 'Rotate/aircraft/systems/elec_apu_on_lt' },
  },
  {
    id: 'inibuilds-a300',
    match: [/inibuilds.*a3[01]0/i, /\ba310\b/i, /\ba300\b/i],
    beacon: { dataref: 'A300/lights/beacon_light_switch' },
    strobe: { dataref: 'A300/lights/strobe_light_on' },
    apu: { dataref: 'A300/APU/master_switch_button' },
  },
  {
    id: 'flyjsim-732',
    match: [/flyjsim.*732/i, /\b732\b.*twinjet/i],
    seatbelt: { dataref: 'FJS/732/lights/FastenBeltsSwitch' },
    beacon: { dataref: 'FJS/732/lights/AntiColLightSwitch' },
    strobe: { dataref: 'FJS/732/lights/StrobeLightSwitch' },
    apu: { dataref: 'FJS/732/Elec/APUStartSwitch' },
  },
  {
    id: 'hotstart-cl650',
    match: [/cl650/i, /challenger\s*650/i],
    beacon: { dataref: 'CL650/overhead/ext_lts/beacon' },
    flaps: { dataref: 'abus/CL650/ARINC429/L-DCU-7/words/FCTL/0/FLAPS_LVR', stops: [0, 1, 2, 3] },
  },
];

/** The path is tried against every profile before the UI name is tried at all. */
export function profileFor(relativePath: string, uiName: string, profiles = XPLANE_PROFILES): XPlaneProfile | null {
  const matching = (candidate: string) =>
    candidate === '' ? undefined : profiles.find(({ match }) => match.some((pattern) => pattern.test(candidate)));
  return matching(relativePath.replaceAll('\\', '/')) ?? matching(uiName) ?? null;
}

export function profileDatarefs({ seatbelt, beacon, strobe, apu, flaps }: XPlaneProfile): string[] {
  return [...new Set([seatbelt, beacon, strobe, apu, flaps].flatMap((source) => source?.dataref ?? []))];
}
