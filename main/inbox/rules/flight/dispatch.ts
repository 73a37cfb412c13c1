/*
 * Mails the pilot the flight plan filed for the active flight. The flight is read from the store
 * rather than passed in, and its plan is copied field by field into the mail, so the mail holds
 * its own figures. Nothing is sent while there is no active flight or no plan on it.
 */
import type { Mailroom } from '#main/inbox/delivery/Mailroom.ts';
import type { MetaOf } from '#main/inbox/templates/templateMeta.ts';
import type { Repositories } from '#main/store/repositories.ts';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import type { FiledPlan } from '#shared/inbox/attachments.ts';
import { cityOf } from '../lookups.ts';

/** One mail for a flight: a corrected plan sends no other, so it keeps the figures as first filed. */
export function maybeDeliverDispatch(mailroom: Mailroom): void {
  const meta = simbriefMeta(mailroom.repos);
  if (meta) mailroom.deliverOnce('mail-simbrief-briefing', meta);
}

/** Null unless the active flight has a plan. */
export function simbriefMeta(repos: Repositories): MetaOf<'mail-simbrief-briefing'> | null {
  const flight = repos.activeFlight.get();
  // The route text stands for the whole plan: null means none was filed. The check also has to
  // come before filedPlan, which passes the route on as it is.
  if (!flight || flight.routeText === null) return null;
  const { contractId, departureIcao: dep, arrivalIcao: arr, callsign, aircraftCode } = flight;
  // The contract id serves as the id of the active flight, which ties the mail to the contract.
  return { activeFlightId: contractId, dep, arr, callsign, aircraftCode, ofp: filedPlan(repos, flight) };
}

function filedPlan(repos: Repositories, flight: ActiveFlight): FiledPlan {
  // The weights can be missing even when there is a plan. Each figure then becomes null, while a
  // real zero, such as a flight without passengers, is kept as 0.
  const weights = flight.simbriefWeights;
  return {
    depIcao: flight.departureIcao,
    arrIcao: flight.arrivalIcao,
    depCity: cityOf(repos, flight.departureIcao),
    arrCity: cityOf(repos, flight.arrivalIcao),
    alternateIcao: flight.alternateIcao,
    callsign: flight.callsign,
    aircraftCode: flight.aircraftCode,
    cruiseFl: flight.cruiseAltitudeFl,
    costIndex: flight.cruiseCostIndex,
    fuelBlockKg: flight.fuelBlockKg,
    fuelTripKg: flight.fuelTripKg,
    fuelTaxiKg: flight.fuelTaxiKg,
    fuelAlternateKg: flight.fuelAlternateKg,
    paxCount: weights?.paxCount ?? null,
    payloadKg: weights?.payloadKg ?? null,
    zfwKg: weights?.estZfwKg ?? null,
    towKg: weights?.estTowKg ?? null,
    landingKg: weights?.estLwKg ?? null,
    maxZfwKg: weights?.maxZfwKg ?? null,
    maxTowKg: weights?.maxTowKg ?? null,
    sidIdent: flight.sidIdent,
    starIdent: flight.starIdent,
    depRwy: flight.departureRwy,
    arrRwy: flight.arrivalRwy,
    airac: flight.airac,
    windComponentKt: flight.avgWindComp,
    routeText: flight.routeText,
    pdfUrl: flight.pdfUrl,
  };
}
