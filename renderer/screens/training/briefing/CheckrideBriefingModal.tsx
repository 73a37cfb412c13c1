/*
 * Asks useCheckridePlan for a proposal, lays it out for the player, and files it when the start
 * button is pressed. Until there is a proposal the body shows a spinner or the reason for the
 * failure; after that the proposal stays on show, with its controls disabled, while another is
 * loading. Filing sends the plan through licensesApi and then awaits onFiled. A conflict with the
 * active flight adds a warning whose box must be ticked before the start button works.
 */
import { useState } from 'react';
import { licensesApi } from '#renderer/data/clients.ts';
import { useAction } from '#renderer/data/useAction.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { DialogBody } from '#renderer/ui/dialog/DialogBody.tsx';
import { DialogFooter } from '#renderer/ui/dialog/DialogFooter.tsx';
import { Modal } from '#renderer/ui/dialog/Modal.tsx';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { Counter, Counters } from '#renderer/ui/figures/Counters.tsx';
import { Figure } from '#renderer/ui/figures/Figure.tsx';
import { Checkbox } from '#renderer/ui/form/Checkbox.tsx';
import { PassportBand } from '#renderer/ui/page/PassportBand.tsx';
import { ActionErrorBanner } from '#renderer/ui/status/ActionErrorBanner.tsx';
import { CenteredMessage } from '#renderer/ui/status/CenteredMessage.tsx';
import { Notice } from '#renderer/ui/status/Notice.tsx';
import { Spinner } from '#renderer/ui/status/Spinner.tsx';
import { type CheckrideConflict, type CheckridePlan, REPOSITION_ADVICE } from '#shared/ratings/checkridePlan.ts';
import { formatBlockMinutes } from '#shared/text/blockTime.ts';
import { plural } from '#shared/text/plural.ts';
import { EntryRequirements } from './EntryRequirements.tsx';
import { GradedAreas } from './GradedAreas.tsx';
import { CheckrideAircraftCard, CheckrideRouteCard } from './PlanCards.tsx';
import { attemptFigure, conflictSentence, levelOf } from './planWording.ts';
import { useCheckridePlan } from './useCheckridePlan.ts';

interface CheckrideBriefingModalProps {
  /**
   * TrainingPage uses the same value as the modal's key, so another rating starts with a fresh
   * modal and an unticked consent.
   */
  groupKey: string;
  onClose: () => void;
  /**
   * Runs once the ride has been accepted. The filing action does not end until this promise
   * settles.
   */
  onFiled: () => Promise<void>;
  onGoToCharter: () => void;
}

/** Shows what a check ride will be, and files it as the active flight. */
export function CheckrideBriefingModal({ groupKey, onClose, onFiled, onGoToCharter }: CheckrideBriefingModalProps) {
  // Loading can be true while a proposal is present, as when another route has been asked for, so
  // the two are checked separately below.
  const { proposal, loading, error: planError, askForAnother, chooseAircraft } = useCheckridePlan(groupKey);
  // Matters only when the proposal has a conflict; without one the start button ignores it.
  const [dropConsent, setDropConsent] = useState(false);
  // The plan comes in as an argument from the button, so what is filed is the proposal that was on
  // screen when it was pressed.
  const filing = useAction(async ({ aircraftCode, arrivalIcao, conflict }: CheckridePlan) => {
    // The flag follows the conflict, not the tick: no conflict sends false, a conflict sends true.
    // It agrees with the player's consent because the button stays disabled for a conflict until
    // the box is ticked.
    await licensesApi.acceptCheckride({ groupKey, aircraftCode, arrivalIcao, dropActiveFlight: conflict !== null });
    // Not reached if the acceptance is rejected, so the modal stays open for another try.
    await onFiled();
  });
  // A failed filing is shown ahead of a planning error. The charter notice below tests planError
  // itself and appears only when the text ends with REPOSITION_ADVICE, so anything added after
  // that advice in the message would hide the notice.
  const error = filing.error ?? planError;

  // While a filing is under way the request to close is swallowed, since the busy flag
  // short-circuits the call. The "Not yet" button is disabled for the same time.
  return (
    <Modal open size="2xl" onClose={() => filing.busy || onClose()}>
      <BriefingBand plan={proposal} />
      {!proposal && (
        <DialogBody>
          {loading ? (
            <CenteredMessage className="h-80">
              <Spinner label="Planning the check ride" />
            </CenteredMessage>
          ) : (
            <ActionErrorBanner message={error || 'The school could not file a check ride.'} />
          )}
          {!loading && planError?.endsWith(REPOSITION_ADVICE) && (
            <Notice title="Fly a charter out" action={<Button onClick={onGoToCharter}>Open charter board</Button>}>
              A check ride starts where you stand. Take a job towards busier country, and book again once you have
              landed.
            </Notice>
          )}
        </DialogBody>
      )}
      {proposal && (
        <>
          <DialogBody className="gap-5">
            <EntryRequirements requirements={proposal.requirements} />
            <div className="grid grid-cols-[1.35fr_1fr] gap-4">
              <CheckrideRouteCard proposal={proposal} loading={loading} onReroll={() => askForAnother(proposal)} />
              <CheckrideAircraftCard proposal={proposal} disabled={loading || filing.busy} onSelect={chooseAircraft} />
            </div>
            <GradedAreas plan={proposal} />
          </DialogBody>
          <DialogFooter
            aside={<CourseFee plan={proposal} />}
            notices={
              proposal.conflict && (
                <ConflictNote conflict={proposal.conflict} confirmed={dropConsent} onToggle={setDropConsent} />
              )
            }
            error={error}
            className="py-3"
          >
            <span className="mr-2 text-xs text-subtle">
              {proposal.isEnrolment
                ? 'Covers three attempts'
                : `${plural(proposal.enrolment.attemptsRemaining, 'attempt')} left`}
            </span>
            <Button disabled={filing.busy} onClick={onClose}>
              Not yet
            </Button>
            <Button
              variant="primary"
              busy={filing.busy}
              disabled={loading || (proposal.conflict !== null && !dropConsent)}
              onClick={() => filing.run(proposal)}
            >
              {filing.busy ? 'Filing...' : 'Start check flight'}
            </Button>
          </DialogFooter>
        </>
      )}
    </Modal>
  );
}

function BriefingBand({ plan }: { plan: CheckridePlan | null }) {
  // Without a plan the band falls back to a general title and leaves out the counters, so it can
  // head the modal while the planning is still running or has failed.
  return (
    <PassportBand className="py-5 pr-14 pl-6 short:py-3" contentClassName="flex items-end gap-8">
      <div className="min-w-0 flex-1">
        <Eyebrow tone="accent" icon={<span aria-hidden className="h-px w-4 bg-current" />}>
          Type rating check ride · Briefing
        </Eyebrow>
        <h2 className="mt-1.5 text-3xl font-bold tracking-tight short:mt-0.5 short:text-2xl">
          {plan?.groupLabel ?? 'Filing your check ride'}
        </h2>
        <p className="mt-1.5 max-w-2xl text-note text-muted short:mt-0.5 short:text-xs">
          One flight, flown live in the sim. An examiner marks each area below and weights it the way this licence class
          is weighted, which is how every flight you fly on the rating will be scored too.
        </p>
      </div>
      {plan && (
        <Counters>
          <Counter caption="Level">{levelOf(plan)}</Counter>
          <Counter caption="Duration">≈{formatBlockMinutes(plan.estBlockMinutes)}</Counter>
          <Counter caption="Attempt">{attemptFigure(plan)}</Counter>
        </Counters>
      )}
    </PassportBand>
  );
}

function CourseFee({ plan: { isEnrolment, fee } }: { plan: CheckridePlan }) {
  const format = useFormat();
  // The fee is shown with a minus sign only for a ride that opens the enrolment. A later attempt
  // reads as already paid, and its fee value is not looked at.
  return isEnrolment ? (
    <Figure label="Course fee · paid on start" tone="shortfall">
      -{format.currency(fee)}
    </Figure>
  ) : (
    <Figure label="Course fee" tone="success">
      Already paid
    </Figure>
  );
}

interface ConflictNoteProps {
  conflict: CheckrideConflict;
  confirmed: boolean;
  /**
   * Reports to the modal, which owns the consent; the note keeps no copy.
   */
  onToggle: (confirmed: boolean) => void;
}

function ConflictNote({ conflict, confirmed, onToggle }: ConflictNoteProps) {
  const format = useFormat();
  // One penalty above zero is enough to show the cost line, and the line then names both: 0 in
  // money and 5 in reputation still lists the money. With both at zero the line is left out.
  const { moneyPenalty, reputationPenalty } = conflict;
  return (
    <Notice
      tone="warning"
      title="Heads up"
      action={
        <Checkbox checked={confirmed} onChange={onToggle} className="ml-4 font-semibold text-strong">
          Drop it and take the check ride
        </Checkbox>
      }
    >
      {conflictSentence(conflict)}{' '}
      {(moneyPenalty > 0 || reputationPenalty > 0) && (
        <span className="text-danger">
          Costs {format.currency(moneyPenalty)} and {reputationPenalty} reputation.
        </span>
      )}
    </Notice>
  );
}
