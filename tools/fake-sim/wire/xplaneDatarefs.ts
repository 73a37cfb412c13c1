/*
 * Translates one frame into dataref values, keyed by the names that the application itself reads.
 * Heights go from feet to metres and ground speed from knots to metres per second, while indicated
 * airspeed stays in knots. Flags become 0 or 1, and readings that may be null get a fallback.
 */
import { DR } from '#main/sim/xplane/datarefs.ts';
import { FEET_TO_METRES } from '#shared/math/length.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';

/**
 * A nautical mile is 1,852 m and an hour 3,600 s, so 100 knots come to about 51.4 m/s.
 */
const MPS_PER_KNOT = 1852 / 3600;

export type Datarefs = Record<string, number | number[] | string>;

/** A frame as X-Plane would publish it. The touchdown rate is left for the client to reconstruct. */
export function xplaneDatarefs(frame: SimSnapshot): Datarefs {
  // The up position is not counted. Five handle positions make 4 detents, and position 2 then puts
  // the handle at 2 / 4 = 0.5. An unknown number makes 0, for which the handle ratio below avoids
  // dividing.
  const detents = (frame.flapsHandlePositions ?? 1) - 1;
  // Fills the first two of the eight engine slots; the others stay at 0.
  const engine = Number(frame.enginesRunning);
  // Goes to all three tyres, so that their deflection agrees with the on-ground flag and the gear
  // force.
  const tyre = frame.onGround ? 0.2 : 0;
  return {
    [DR.latitude]: frame.latitude,
    [DR.longitude]: frame.longitude,
    [DR.elevation]: frame.altitudeFt * FEET_TO_METRES,
    [DR.heightAgl]: (frame.altitudeAglFt ?? frame.altitudeFt) * FEET_TO_METRES,
    [DR.altitudePilot]: frame.indicatedAltitudeFt ?? frame.altitudeFt,
    [DR.iasPilot]: frame.indicatedAirspeedKts,
    [DR.groundspeed]: frame.groundSpeedKts * MPS_PER_KNOT,
    [DR.verticalSpeed]: frame.verticalSpeedFpm,
    [DR.headingTrue]: frame.headingTrue,
    [DR.headingMagnetic]: frame.headingMagnetic,
    [DR.gForce]: frame.gForce,
    [DR.fuelKg]: frame.fuelTotalKg ?? 0,
    [DR.onGroundAny]: Number(frame.onGround),
    [DR.gearForce]: frame.onGround ? 600_000 : 0,
    [DR.tyreDeflection]: [tyre, tyre, tyre],
    [DR.localVy]: (frame.verticalSpeedFpm * FEET_TO_METRES) / 60,
    [DR.pitch]: 0,
    [DR.engineRunning]: [engine, engine, 0, 0, 0, 0, 0, 0],
    // An aircraft that traps its brake pressure with the valve, the case that a reader is likeliest to miss.
    [DR.parkingBrake]: 0,
    [DR.parkingBrakeValve]: Number(frame.parkingBrake),
    [DR.gearHandleDown]: Number(frame.gearDown),
    [DR.flapHandle]: detents > 0 ? (frame.flapsPosition ?? 0) / detents : 0,
    [DR.flapDetents]: detents,
    [DR.overVne]: Number(frame.overspeedWarning),
    [DR.overVfe]: 0,
    [DR.overVle]: 0,
    [DR.stallWarning]: Number(frame.stallWarning),
    [DR.seatbelts]: Number(frame.seatbeltSign),
    [DR.beacon]: Number(frame.beaconLight),
    [DR.strobe]: 0,
    [DR.apuRunning]: Number(frame.apuRunning),
    [DR.paused]: Number(frame.paused),
    [DR.inReplay]: 0,
    [DR.flightTime]: frame.timestamp / 1000,
    [DR.icao]: frame.aircraftIcao ?? '',
    [DR.uiName]: frame.aircraftTitle,
    [DR.description]: frame.aircraftTitle,
    [DR.relativePath]: `Aircraft/${frame.aircraftTitle}/aircraft.acf`,
  };
}
