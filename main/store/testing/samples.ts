/*
 * Supplies sample records for tests of the store. The builders for a charter, a logged flight and
 * a letter spread their overrides last, so these win over the defaults, and they leave storing to
 * the caller. Only accepting a charter goes through the repositories.
 */
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import type { CharterContract } from '#shared/flights/flightContract.ts';
import type { FlightLogInsert } from '#shared/flights/flightLog.ts';
import type { InboxItem } from '#shared/inbox/inboxItem.ts';
import { sampleItem } from '#shared/inbox/testing/sampleItem.ts';
import type { Repositories } from '../repositories.ts';

/** A moment inside the range that counts as a time when a career is shifted. */
export const NOON = Date.UTC(2025, 4, 1, 12);

/**
 * Min and max go by the size of the descent, not by sign: -50 is the min and -400 the max.
 */
export function charterJob(overrides: Partial<CharterContract> = {}): CharterContract {
  return {
    id: 'CHT-EGLL-EHAM-1',
    departureIcao: 'EGLL',
    arrivalIcao: 'EHAM',
    aircraftCode: 'C172',
    distanceNm: 200,
    payout: 900,
    xpReward: 80,
    deadlineAt: NOON,
    minLandingRateFpm: -50,
    maxLandingRateFpm: -400,
    earlyWindowMin: 10,
    lateWindowMin: 15,
    generatedAt: 1,
    ...overrides,
  };
}

export function acceptCharter(repos: Repositories): ActiveFlight {
  const contract = {
    ...charterJob(),
    airlineId: null,
    airlineIcao: null,
    airlineName: null,
    status: 'available' as const,
  };
  return repos.activeFlight.accept({ contract, callsign: 'GABCD', flightNumber: 'CH1', registration: 'G-ABCD' });
}

/**
 * The two times lie one millisecond apart whatever the block minutes say, so a test that relates
 * them must override both.
 */
export function loggedFlight(overrides: Partial<FlightLogInsert> = {}): FlightLogInsert {
  return {
    pilotId: 1,
    departureIcao: 'EGLL',
    arrivalIcao: 'EHAM',
    aircraftCode: 'C172',
    actualDepartureAt: NOON - 1,
    actualArrivalAt: NOON,
    blockMinutes: 63,
    scoreTotal: 90,
    payout: 900,
    pilotLevelAtCompletion: 1,
    ...overrides,
  };
}

/**
 * The id is 'a' unless overridden, so a test with two letters has to give them different ones.
 */
export function mail(overrides: Partial<InboxItem> = {}): InboxItem {
  return sampleItem({ id: 'a', templateId: 'mail-reward', createdAt: NOON, status: 'unread', ...overrides });
}
