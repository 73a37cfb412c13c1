/*
 * Lists the kinds of violation that can earn strikes, with the seconds needed and the wording for
 * the letter. The escalation rule walks the table once per flight, reads the seconds under key and
 * keeps the level under type. A new row needs nothing more to be counted.
 */
import { FOQA_GRACE_SEC } from '#shared/balancing/flightRules.ts';
import { INBOX_FOQA_STRIKE_MIN_SEC } from '#shared/balancing/inbox/thresholds.ts';

/**
 * Seconds are rounded before they are compared, and reaching thresholdSec is enough. It has to
 * stay above zero, since a missing reading counts as 0 and would otherwise be an offence.
 */
export interface FoqaViolation {
  /**
   * Strikes are stored under this name, so renaming it makes the pilot start from zero for that
   * kind.
   */
  type: string;
  /** Where the score breakdown's extras keep its seconds. */
  key: string;
  /** Seconds that make a strike. */
  thresholdSec: number;
  label: string;
  blurb: string;
}

/** Of two equal offences, the earlier row is the one written about. */
export const FOQA_VIOLATIONS: readonly FoqaViolation[] = [
  {
    type: 'stall',
    key: 'stallSec',
    thresholdSec: INBOX_FOQA_STRIKE_MIN_SEC,
    label: 'Stall warning',
    blurb: 'A stall warning was active in flight, which points to an unstable or mishandled profile.',
  },
  {
    type: 'overspeed',
    key: 'overspeedSec',
    thresholdSec: INBOX_FOQA_STRIKE_MIN_SEC,
    label: 'Overspeed',
    blurb: 'The aircraft was flown past its Vmo/Mmo limit.',
  },
  {
    type: 'taxi',
    key: 'taxiOverspeedSec',
    thresholdSec: FOQA_GRACE_SEC.taxi,
    label: 'Taxi speed',
    blurb: 'You taxied above the safe ground-speed limit.',
  },
  {
    type: 'flaps',
    key: 'flapsSec',
    thresholdSec: FOQA_GRACE_SEC.flaps,
    label: 'Flap restriction',
    blurb: 'A restricted flap setting was used while a restriction was in force.',
  },
  {
    type: 'apu',
    key: 'apuSec',
    thresholdSec: FOQA_GRACE_SEC.apu,
    label: 'APU restriction',
    blurb: 'The APU was run while a restriction was in force.',
  },
  {
    type: 'beacon',
    key: 'beaconSec',
    thresholdSec: FOQA_GRACE_SEC.beacon,
    label: 'Beacon discipline',
    blurb: 'The anti-collision beacon was off while an engine was running.',
  },
  {
    type: 'seatbelt',
    key: 'seatbeltSec',
    thresholdSec: FOQA_GRACE_SEC.seatbelt,
    label: 'Seatbelt sign discipline',
    blurb: 'The cabin seatbelt sign was off during a phase it should have been on.',
  },
];
