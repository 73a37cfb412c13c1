/*
 * Warns, before signing, of what a switch of employer costs and of the requirements still unmet.
 * The full notices go on the paper, and a one-line sum goes in the action bar. Both take their
 * figures from the same leavingCost call on the same inputs, so paper and bar agree. The
 * eligibility result is passed in and only put into words here.
 */
import { TriangleAlert } from 'lucide-react';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { useFormat } from '#renderer/format/useFormat.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import { type AirlineEligibility, tierLabelList } from '#shared/airlines/eligibility.ts';
import { CANCEL_REPUTATION_HIT_AIRLINE } from '#shared/balancing/penalties.ts';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { CancelledLeg } from '../resign/CancelledLeg.tsx';
import { leavingCost } from '../resign/leavingCost.ts';
import { PaperNotice } from './typesetting.tsx';

interface SwitchNoticesProps {
  pilot: Pilot;
  employer: Airline;
  /**
   * Null when no leg is held; the notice about the cancelled flight is then left out.
   */
  heldLeg: ActiveFlight | null;
}

/** What it costs to leave the present employer for this one. */
export function SwitchNotices({ pilot, employer, heldLeg }: SwitchNoticesProps) {
  const { currency } = useFormat();
  // The total covers severance and bond; grandTotal adds the cancelled leg. With 10,000 severance,
  // a 42,000 bond and 1,251 for the leg, the first notice says 52,000 and the second 53,251.
  const { total, severance, bond, cancelMoney, grandTotal, reputationHit } = leavingCost(
    pilot,
    employer,
    useWorldData().aircraftByCode,
    heldLeg,
  );
  // The split into severance and bond is printed only when there is a bond, as otherwise the total
  // is the severance. The reputation in the first notice is for leaving; the leg's own loss stands
  // in the second.
  return (
    <>
      <PaperNotice tone="danger">
        You’re currently employed at <b>{employer.name}</b>. Signing ends that and charges <b>{currency(total)}</b>
        {bond > 0
          ? ` (${currency(severance)} severance + ${currency(bond)} unamortized training bond).`
          : ' severance.'}
        {reputationHit > 0 && ` Leaving this early also costs ${reputationHit} reputation.`}
      </PaperNotice>
      {heldLeg && (
        <PaperNotice tone="danger">
          <b className="block text-danger">Active flight will be cancelled</b>
          <CancelledLeg flight={heldLeg} act="Signing" /> That is <b>{currency(cancelMoney)}</b> and{' '}
          {CANCEL_REPUTATION_HIT_AIRLINE} reputation, for a total charge of <b>{currency(grandTotal)}</b>.
        </PaperNotice>
      )}
    </>
  );
}

/** The sum of those notices, which lie far down the paper, for the bar that holds the button. */
export function SwitchCost({ pilot, employer, heldLeg }: SwitchNoticesProps) {
  const { currency } = useFormat();
  const { grandTotal, reputationHit } = leavingCost(pilot, employer, useWorldData().aircraftByCode, heldLeg);
  // reputationHit does not include the loss for the cancelled leg, so that is added here. With a
  // hit of 3 and no leg held, the sum stays 3.
  const reputation = reputationHit + (heldLeg ? CANCEL_REPUTATION_HIT_AIRLINE : 0);
  // The cash on hand is mentioned only when it falls short. The test for a cost above 0 matters
  // for a pilot in debt: without it, a cost of 0 would exceed a balance of -500 and bring up the
  // remark for nothing.
  return (
    <p className="flex w-full gap-2.5 border-b border-dashed border-tear pb-3 text-warning">
      <TriangleAlert size={16} />
      <span>
        Leaving {employer.name} {heldLeg && `cancels ${heldLeg.callsign} and `}costs <b>{currency(grandTotal)}</b>
        {reputation > 0 && ` and ${reputation} reputation`}.
        {grandTotal > 0 && grandTotal > pilot.money && ` You have ${currency(pilot.money)} on hand.`}
      </span>
    </p>
  );
}

interface EligibilityNoticesProps {
  airline: Airline;
  pilot: Pilot;
  eligibility: AirlineEligibility;
}

/** A level that falls short is the only thing said: the rest can wait until it is reached. */
export function EligibilityNotices({ airline, pilot, eligibility }: EligibilityNoticesProps) {
  const { levelMet, reputationMet, requiredReputation, missingTiers } = eligibility;
  // Returning here also makes the wording below true, which tells the pilot that the experience
  // requirement is met.
  if (!levelMet) {
    return (
      <PaperNotice tone="danger">
        {airline.name} requires <b>level {airline.minPilotLevel}</b>, and you’re currently <b>level {pilot.level}</b>.
      </PaperNotice>
    );
  }
  // Reputation and ratings are independent, so both notices can appear together. When everything
  // is met nothing is rendered, and the wrapper around the notices can collapse.
  return (
    <>
      {!reputationMet && (
        <PaperNotice tone="danger">
          {airline.name} hires on record as well as hours. They expect a reputation of <b>{requiredReputation}</b>, and
          yours stands at <b>{pilot.reputation}</b>. Fly a clean run and it comes back.
        </PaperNotice>
      )}
      {missingTiers.length > 0 && (
        <PaperNotice tone="warn">
          You meet the experience requirement, but their cadet programme needs the underlying ratings first:{' '}
          <b>{tierLabelList(missingTiers)}</b>. Earn them in Training.
        </PaperNotice>
      )}
    </>
  );
}
