/** The standard datarefs, looked up on every connection. */
export const DR = {
  latitude: 'sim/flightmodel/position/latitude',
  longitude: 'sim/flightmodel/position/longitude',
  elevation: 'sim/flightmodel/position/elevation',
  heightAgl: 'sim/flightmodel/position/y_agl',
  altitudePilot: 'sim/cockpit2/gauges/indicators/altitude_ft_pilot',
  iasPilot: 'sim/cockpit2/gauges/indicators/airspeed_kts_pilot',
  groundspeed: 'sim/flightmodel/position/groundspeed',
  // The true vertical speed; the instrument lags.
  verticalSpeed: 'sim/flightmodel/position/vh_ind_fpm',
  // Not `psi`, which is measured against X-Plane's own grid.
  headingTrue: 'sim/flightmodel/position/true_psi',
  // Not `magpsi`, which X-Plane's documentation calls broken.
  headingMagnetic: 'sim/flightmodel/position/mag_psi',
  gForce: 'sim/flightmodel/forces/g_nrml',
  fuelKg: 'sim/flightmodel/weight/m_fuel_total',
  onGroundAny: 'sim/flightmodel/failures/onground_any',
  // Newtons; marks the moment of contact more sharply than `onground_any`.
  gearForce: 'sim/flightmodel/forces/fnrml_gear',
  tyreDeflection: 'sim/flightmodel2/gear/tire_vertical_deflection_mtr',
  localVy: 'sim/flightmodel/position/local_vy',
  pitch: 'sim/flightmodel/position/true_theta',
  engineRunning: 'sim/flightmodel/engine/ENGN_running',
  parkingBrake: 'sim/cockpit2/controls/parking_brake_ratio',
  // Since 12.2; some aircraft hold the brake with this and leave the ratio at 0.
  parkingBrakeValve: 'sim/cockpit2/controls/park_brake_valve',
  gearHandleDown: 'sim/cockpit2/controls/gear_handle_down',
  flapHandle: 'sim/cockpit2/controls/flap_handle_request_ratio',
  // The up position is not counted.
  flapDetents: 'sim/aircraft/controls/acf_flap_detents',
  overVne: 'sim/flightmodel/failures/over_vne',
  overVfe: 'sim/flightmodel/failures/over_vfe',
  overVle: 'sim/flightmodel/failures/over_vle',
  stallWarning: 'sim/cockpit2/annunciators/stall_warning',
  seatbelts: 'sim/cockpit2/switches/fasten_seat_belts',
  beacon: 'sim/cockpit2/switches/beacon_on',
  strobe: 'sim/cockpit2/switches/strobe_lights_on',
  apuRunning: 'sim/cockpit2/electrical/APU_running',
  paused: 'sim/time/paused',
  inReplay: 'sim/time/is_in_replay',
  // Starts again when a new flight is loaded.
  flightTime: 'sim/time/total_flight_time_sec',
  icao: 'sim/aircraft/view/acf_ICAO',
  uiName: 'sim/aircraft/view/acf_ui_name',
  description: 'sim/aircraft/view/acf_descrip',
  // Empty in X-Plane's main menu; the steadiest way to tell aircraft apart.
  relativePath: 'sim/aircraft/view/acf_relative_path',
} as const;

export const STANDARD_DATAREFS: readonly string[] = Object.values(DR);

/** Without these a flight cannot be followed. */
export const REQUIRED_DATAREFS: readonly string[] = [
  DR.latitude,
  DR.longitude,
  DR.elevation,
  DR.groundspeed,
  DR.verticalSpeed,
  DR.headingTrue,
  DR.onGroundAny,
  DR.paused,
];

export const METERS_TO_FEET = 3.28084;
export const MPS_TO_KNOTS = 1.943844;
export const MPS_TO_FPM = 196.850394;
