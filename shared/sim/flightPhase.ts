/**
 * Names the stages of a flight, listed from preflight to shutdown.
 */
export type FlightPhase =
  'preflight' | 'taxi' | 'takeoff' | 'climb' | 'cruise' | 'descent' | 'approach' | 'landing' | 'taxi-in' | 'shutdown';
