/*
 * Turns exact figures into coarse bands. The label functions test their bounds in ascending order
 * and the first match decides, so reordering the tests would change results. Flight counts include
 * their upper bound, while distance, money and hours exclude it: 5 flights fall in 1-5, but 10
 * hours fall in 10-50.
 */
import { clamp } from '#shared/math/rounding.ts';

// Analytics never carries an exact figure, only the band that it falls in.

export function flightCountBucket(count: number): string {
  if (count <= 0) return '0';
  if (count <= 5) return '1-5';
  if (count <= 10) return '6-10';
  if (count <= 25) return '11-25';
  return count <= 50 ? '26-50' : '51+';
}

export function distanceBand(distanceNm: number): string {
  if (distanceNm < 300) return 'short';
  return distanceNm < 1_500 ? 'medium' : 'long';
}

/**
 * Gives the lower edge of a ten-point band: 87 becomes 80. Only 100 and above reach band 100.
 */
export function scoreBand(score: number): number {
  return Math.floor(clamp(score, 0, 100) / 10) * 10;
}

export function reputationBand(reputation: number): number {
  return scoreBand(reputation);
}

export function moneyBand(balance: number): string {
  if (balance < 0) return 'overdrawn';
  if (balance < 10_000) return '0-10k';
  if (balance < 50_000) return '10k-50k';
  if (balance < 250_000) return '50k-250k';
  return balance < 1_000_000 ? '250k-1m' : '1m+';
}

export function hoursBand(hours: number): string {
  if (hours < 10) return '0-10';
  if (hours < 50) return '10-50';
  if (hours < 200) return '50-200';
  return hours < 1_000 ? '200-1000' : '1000+';
}

export function fleetBand(ownedAircraft: number): string {
  if (ownedAircraft <= 0) return '0';
  if (ownedAircraft === 1) return '1';
  return ownedAircraft <= 3 ? '2-3' : '4+';
}
