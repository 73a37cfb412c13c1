import { FOQA_GRACE_SEC } from '#shared/balancing/flightRules.ts';
import { round } from '#shared/math/rounding.ts';
import type { FoqaType } from './score.ts';

export const FOQA_TYPES: readonly FoqaType[] = ['seatbelt', 'beacon', 'taxi', 'apu', 'flaps'];

const FINDINGS = {
  seatbelt: { field: 'seatbeltViolationSec', label: 'Seatbelt sign off', extrasKey: 'seatbeltSec' },
  beacon: { field: 'beaconViolationSec', label: 'Beacon off with engines running', extrasKey: 'beaconSec' },
  taxi: { field: 'taxiOverspeedSec', label: 'Fast taxi', extrasKey: 'taxiOverspeedSec' },
  apu: { field: 'apuViolationSec', label: 'APU while restricted', extrasKey: 'apuSec' },
  flaps: { field: 'flapsViolationSec', label: 'Flaps beyond the restriction', extrasKey: 'flapsSec' },
} as const;

type FindingRule = (typeof FINDINGS)[FoqaType];

export interface FoqaFinding {
  type: FoqaType;
  seconds: number;
  label: string;
  /** Where a logged flight keeps these seconds among its score extras. */
  extrasKey: FindingRule['extrasKey'];
}

/** The events that lasted at least their grace. Any record with the five counters serves, such as the active flight. */
export function foqaFindings(totals: Readonly<Record<FindingRule['field'], number>>): FoqaFinding[] {
  return FOQA_TYPES.flatMap((type) => {
    const { field, label, extrasKey } = FINDINGS[type];
    const seconds = totals[field];
    if (!Number.isFinite(seconds) || seconds < FOQA_GRACE_SEC[type]) return [];
    return [{ type, seconds: round(seconds), label, extrasKey }];
  });
}
