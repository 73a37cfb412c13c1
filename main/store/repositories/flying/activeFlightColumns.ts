/*
 * Sorts the stored fields of an active flight into groups and joins them into one wide set. That
 * set is spread from each group's `fields`, so a field added to a group joins it without a second
 * edit; three of its fields belong to no group and are named in it directly.
 */
import { Columns } from '#main/store/sqlite/Columns.ts';
import { JOB_TERM_FIELDS } from '../jobTermFields.ts';

/**
 * Two fields whose column names differ from their own. The map goes to both PLAN and
 * ACTIVE_FLIGHT, because spreading `PLAN.fields` carries over the field names alone.
 */
const RENAMED = { cruiseCostIndex: 'cost_index', simbriefWeights: 'simbrief_weights_blob' };

/**
 * A term added to the shared job list also lands here and in ACTIVE_FLIGHT, so the flight's table
 * then needs a column for it.
 */
export const ACCEPTED_JOB = new Columns([
  'contractId',
  'airlineId',
  'airlineIcao',
  'airlineName',
  'aircraftCode',
  ...JOB_TERM_FIELDS,
  'callsign',
  'flightNumber',
  'registration',
  'ownedAircraftId',
  'status',
  'acceptedAt',
]);

export const PLAN = new Columns(
  [
    'scheduledDepartureAt',
    'scheduledArrivalAt',
    'cruiseAltitudeFl',
    'cruiseCostIndex',
    'fuelBlockKg',
    'fuelAlternateKg',
    'fuelTaxiKg',
    'fuelTripKg',
    'alternateIcao',
    'pdfUrl',
    'routeText',
    'routeWaypoints',
    'simbriefWeights',
    'simbriefFetchedAt',
    'sidIdent',
    'starIdent',
    'departureRwy',
    'arrivalRwy',
    'airac',
    'avgWindDir',
    'avgWindSpd',
    'avgWindComp',
    'avgTempDev',
    'avgTropopauseFt',
    'isEtops',
  ],
  RENAMED,
);

export const WARNINGS = new Columns(['overspeedSec', 'stallSec']);

export const DISCIPLINE = new Columns([
  'seatbeltViolationSec',
  'beaconViolationSec',
  'taxiOverspeedSec',
  'apuViolationSec',
  'flapsViolationSec',
]);

export const RESTRICTIONS = new Columns(['apuRestricted', 'flapsRestricted', 'flapsMaxIndex']);

/** Leaves out the track, which grows to hundreds of kilobytes and has readers of its own. */
export const ACTIVE_FLIGHT = new Columns(
  [
    ...ACCEPTED_JOB.fields,
    ...PLAN.fields,
    'startFuelKg',
    'landingRateFpm',
    ...WARNINGS.fields,
    ...DISCIPLINE.fields,
    ...RESTRICTIONS.fields,
    'checkrideGroupKey',
  ],
  RENAMED,
);
