/*
 * Draws how many passengers a flight carries and divides them between business and economy. The
 * load factor is rolled first, and its result feeds the total where no booking or special
 * operation decides it. The division uses no random numbers, so the same total and flight give the
 * same cabins.
 */
import { cabinSplit } from '#shared/aircraft/reference.ts';
import { clamp, roundToDecimals } from '#shared/math/rounding.ts';
import type { Rng } from '#shared/random/Rng.ts';
import type { PassengerLoad } from '../roster.ts';
import { bookedPax, type PaxFlight } from './paxFlight.ts';
import { BUSINESS_DEMAND, LOAD_FACTOR_RANGES } from './paxTables.ts';

const FERRY_MAX_PAX = 5;
const VIP_MAX_PAX = 6;

export function rollLoadFactor(rng: Rng, airlineType: PaxFlight['airlineType']): number {
  const [low, high] = LOAD_FACTOR_RANGES[airlineType ?? 'none'];
  return roundToDecimals(rng.between(low, high), 2);
}

export function rollTotalPax(rng: Rng, loadFactor: number, flight: PaxFlight): number {
  const capacity = flight.aircraft.paxTypical;
  const booked = bookedPax(flight);
  // A booked count takes precedence over the operation and takes nothing from the generator.
  if (booked !== null) return clamp(booked, 0, capacity);
  switch (flight.operation) {
    case 'checkride':
      return 0;
    case 'ferry':
      return rng.int(0, Math.min(FERRY_MAX_PAX, capacity));
    case 'vip':
      // The inner clamp keeps the upper bound at 1 or more, so the range stays valid even for a
      // capacity of 0.
      return rng.int(1, clamp(capacity, 1, VIP_MAX_PAX));
    case null:
      return Math.max(0, Math.round(capacity * loadFactor));
  }
}

/** Seats the load in the type's cabins. */
export function sellByCabin(total: number, flight: PaxFlight): PassengerLoad['cabins'] {
  const { businessSeats, economySeats } = cabinSplit(flight.aircraft);
  const business = businessSold(total, businessSeats, economySeats, flight);
  return {
    business: { seats: businessSeats, sold: business },
    economy: { seats: economySeats, sold: total - business },
  };
}

/**
 * The caller gives economy whatever is left, so the result must never exceed the total.
 */
function businessSold(total: number, businessSeats: number, economySeats: number, flight: PaxFlight): number {
  if (businessSeats === 0) return 0;
  if (economySeats === 0) return total;
  if (flight.operation === 'vip') return Math.min(total, businessSeats);
  const beyondEconomy = Math.max(0, total - economySeats);
  if (flight.operation === 'ferry' || bookedPax(flight) !== null) return beyondEconomy;

  const load = total / Math.max(1, flight.aircraft.paxTypical);
  const demand = BUSINESS_DEMAND[flight.airlineType ?? 'none'];
  const wanted = clamp(Math.round(businessSeats * Math.min(1, load * demand)), 0, total);
  // Overflow from economy beats weak demand. With 20 business seats, 150 economy seats, a
  // paxTypical of 170 and a demand of 0.55, 165 passengers want 11 business seats, but 15 do not
  // fit in economy, so 15 are sold.
  return Math.min(businessSeats, Math.max(wanted, beyondEconomy));
}
