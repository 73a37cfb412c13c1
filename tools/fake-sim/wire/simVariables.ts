import { KG_TO_LB } from '#shared/math/mass.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';

const JET_FUEL_LBS_PER_GALLON = 6.7;

/**
 * A frame as MSFS would give it, by simulation variable and unit. The names are spelt out here, not taken from the
 * application's data definition, so that a slip in the definition shows.
 */
export function simVariables(frame: SimSnapshot): Record<string, number | boolean | string | null> {
  return {
    'PLANE LATITUDE, degrees': frame.latitude,
    'PLANE LONGITUDE, degrees': frame.longitude,
    'PLANE ALTITUDE, feet': frame.altitudeFt,
    'INDICATED ALTITUDE, feet': frame.indicatedAltitudeFt,
    'PLANE ALT ABOVE GROUND, feet': frame.altitudeAglFt,
    'AIRSPEED INDICATED, knots': frame.indicatedAirspeedKts,
    'GROUND VELOCITY, knots': frame.groundSpeedKts,
    'VERTICAL SPEED, feet per minute': frame.verticalSpeedFpm,
    'PLANE HEADING DEGREES TRUE, degrees': frame.headingTrue,
    'PLANE HEADING DEGREES MAGNETIC, degrees': frame.headingMagnetic,
    'G FORCE, gforce': frame.gForce,
    'FUEL TOTAL QUANTITY, gallons': ((frame.fuelTotalKg ?? 0) * KG_TO_LB) / JET_FUEL_LBS_PER_GALLON,
    'FUEL WEIGHT PER GALLON, pounds': frame.fuelTotalKg === null ? 0 : JET_FUEL_LBS_PER_GALLON,
    'PLANE TOUCHDOWN NORMAL VELOCITY, feet per second': -(frame.touchdownVerticalSpeedFpm ?? 0) / 60,
    'SIM ON GROUND, bool': frame.onGround,
    // The right engine alone, and strobes without a beacon, are the cases that a reader is likeliest to miss.
    'ENG COMBUSTION:2, bool': frame.enginesRunning,
    'LIGHT STROBE, bool': frame.beaconLight,
    'BRAKE PARKING POSITION, bool': frame.parkingBrake,
    'GEAR HANDLE POSITION, bool': frame.gearDown,
    'FLAPS HANDLE INDEX, number': frame.flapsPosition,
    // For all its name, the up position is not counted.
    'FLAPS NUM HANDLE POSITIONS, number': (frame.flapsHandlePositions ?? 1) - 1,
    'OVERSPEED WARNING, bool': frame.overspeedWarning,
    'STALL WARNING, bool': frame.stallWarning,
    'CABIN SEATBELTS ALERT SWITCH, bool': frame.seatbeltSign,
    'APU SWITCH, bool': frame.apuRunning,
    'TITLE, ': frame.aircraftTitle,
  };
}
