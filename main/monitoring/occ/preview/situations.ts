/*
 * Lists departures from the sample leg, each with values picked to push one or more rules past a
 * threshold. The preview console reads only the values, runs each through sampleInput and the
 * derivation, and keeps the first message for an id, so moving an entry can change the catalogue.
 */
import { HOUR_MS, MINUTE_MS } from '#shared/math/durations.ts';
import { SAMPLE_FLEET, type Situation } from './samples.ts';

/**
 * The breached case puts the flap lever at 4, one above the index of 3 allowed here.
 */
const RESTRICTED = { apuRestricted: true, flapsRestricted: true, flapsMaxIndex: 3 };

/** Where two situations raise the same message, the catalogue shows it as the earlier one words it. */
export function situations(now: number): Record<string, Situation> {
  const [a320] = SAMPLE_FLEET;
  // The numbers depend on the sample's defaults and the rules' limits. In thinAndUnderFuelled,
  // 4,450 less 4,400 leaves 50 kg, under the 105 kg reserve, and 4,100 loaded is under 97% of the
  // block, 4,316.5. In tooSlowForTheWindow, 205 NM at 400 knots takes 30.75 minutes against 30
  // left.
  return {
    noPlan: { flight: { simbriefFetchedAt: null } },
    planFromThisMorning: { flight: { simbriefFetchedAt: now - 8 * HOUR_MS } },
    blockBelowRequirement: { flight: { fuelBlockKg: 4_000 } },
    thinAndUnderFuelled: { flight: { fuelBlockKg: 4_450, startFuelKg: 4_100 } },
    instrumentsAndWind: {
      metars: { EHAM: { fltCat: 'IFR' }, EGLL: { fltCat: 'IFR', windDirDeg: 250, windSpeedKt: 31 } },
    },
    minimaWithoutAlternate: { flight: { alternateIcao: null }, metars: { EGLL: { fltCat: 'LIFR' } } },
    minimaAtDeparture: { metars: { EHAM: { fltCat: 'LIFR' } } },
    noLink: { simConnected: false },
    farFromDeparture: { distanceToDepartureNm: 18.6 },
    warningsRecorded: { flight: { status: 'in_flight', overspeedSec: 44, stallSec: 3 } },
    lateOffBlocks: { flight: { scheduledDepartureAt: now - 40 * MINUTE_MS } },
    deadlineClose: { flight: { deadlineAt: now + 90 * MINUTE_MS } },
    alternateOnInstruments: { metars: { EGLL: { fltCat: 'IFR' }, EGKK: { fltCat: 'IFR' } } },
    belowAlternateFuel: { flight: { status: 'in_flight' }, fuelOnBoardKg: 420 },
    wrongType: { aircraft: a320, aircraftCatalogue: SAMPLE_FLEET, simAircraftTitle: 'Boeing 737-800 Asobo' },
    restrictions: { flight: RESTRICTED },
    restrictionsBreached: { flight: RESTRICTED, apuRunning: true, flapsPosition: 4, flapsHandlePositions: 5 },
    checkride: { flight: { checkrideGroupKey: 'family:a320', apuRestricted: true }, aircraft: a320 },
    everyDisciplineFinding: {
      flight: {
        ...RESTRICTED,
        status: 'in_flight',
        seatbeltViolationSec: 95,
        beaconViolationSec: 44,
        taxiOverspeedSec: 26,
        apuViolationSec: 130,
        flapsViolationSec: 60,
      },
    },
    stallWarning: { flight: { status: 'in_flight', stallSec: 18 } },
    tooSlowForTheWindow: {
      flight: { status: 'in_flight', scheduledArrivalAt: now + 15 * MINUTE_MS },
      distanceToArrivalNm: 205,
      groundSpeedKts: 400,
      phase: 'cruise',
      altitudeFt: 35_000,
    },
  };
}
