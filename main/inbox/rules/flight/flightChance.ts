const SALTS = { fanmail: 0, complaint: 1, scheduleSwap: 2 };

/** From 0 to 1, and fixed by the flight: hearing of one completion twice is not a second roll. */
export function flightChance(flightLogId: number, draw: keyof typeof SALTS): number {
  return (Math.imul((flightLogId ^ 0x9e37_79b9) + SALTS[draw], 0x9e37_79b1) >>> 0) / 0xffff_ffff;
}
