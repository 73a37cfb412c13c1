/*
 * Shows the result of a check ride in a dialog, from the verdict at the top down to the buttons
 * that lead on. Everything is derived from the one `outcome` passed in, and its `passed` flag
 * picks between two sets of facts and two sets of buttons. Nothing is stored or booked here: the
 * ways out are callbacks, and the caller has to unmount the dialog in answer to them.
 */
import { formatNumber } from '#renderer/format/numbers.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { DialogBody } from '#renderer/ui/dialog/DialogBody.tsx';
import { DialogFooter } from '#renderer/ui/dialog/DialogFooter.tsx';
import { DialogFrame } from '#renderer/ui/dialog/DialogFrame.tsx';
import { StatCell, StatGrid } from '#renderer/ui/figures/StatGrid.tsx';
import { TONE_TEXT, type Tone } from '#renderer/ui/tone.ts';
import type { CheckrideVerdict } from '#shared/ratings/checkrideVerdict.ts';
import { MarkSheet } from './MarkSheet.tsx';
import { RatingStrip } from './RatingStrip.tsx';
import { VerdictBand } from './VerdictBand.tsx';

interface CheckrideResultModalProps {
  outcome: CheckrideVerdict;
  xpReward: number;
  scoreTotal: number;
  /**
   * Handed back unchanged through onOpenLogbook.
   */
  flightLogId: number;
  onClose: () => void;
  onOpenLogbook: (flightLogId: number) => void;
  onBackToTraining: () => void;
}

/** The examiner's sheet. Only its two buttons put it away. */
export function CheckrideResultModal(props: CheckrideResultModalProps) {
  // The parts above get just the values they show, while WaysOn takes the props whole because it
  // needs the callbacks as well.
  const { outcome, scoreTotal, xpReward } = props;
  return (
    <DialogFrame onClose={null} label="Check ride result" className="max-w-250 overflow-x-hidden overflow-y-auto">
      <VerdictBand outcome={outcome} />
      <RatingStrip outcome={outcome} />
      <DialogBody>
        <MarkSheet outcome={outcome} scoreTotal={scoreTotal} />
        <Facts outcome={outcome} xpReward={xpReward} />
      </DialogBody>
      <WaysOn {...props} />
    </DialogFrame>
  );
}

/**
 * A pass sums up what was gained and paid, a fail what the next try will take. After attempt 1 of
 * 3 the next one is 'Included'; after 3 of 3 the retake fee stands there instead.
 */
function Facts({ outcome, xpReward }: Pick<CheckrideResultModalProps, 'outcome' | 'xpReward'>) {
  const format = useFormat();
  const { feePaid, retakeFee, attemptsUsed, attemptsTotal, attemptsRemaining } = outcome;
  // The minus is put in front of the formatted amount, so the amounts themselves must come in as
  // positive numbers.
  const cost = (amount: number) => `-${format.currency(amount)}`;
  // On a pass a fee of zero is worded as 'Sponsored' and not shown as an amount.
  return outcome.passed ? (
    <StatGrid cols={3}>
      <Fact label="Licence class" value={outcome.tierLabel} />
      <Fact label="Course fee paid" value={feePaid > 0 ? cost(feePaid) : 'Sponsored'} tone="shortfall" />
      <Fact label="Miles earned" value={`+${formatNumber(xpReward)}`} tone="success" />
    </StatGrid>
  ) : (
    <StatGrid cols={3}>
      <Fact label="Attempt" value={`${attemptsUsed} of ${attemptsTotal}`} />
      {attemptsRemaining > 0 ? (
        <Fact label="Next attempt" value="Included" tone="success" />
      ) : (
        <Fact label="Next attempt" value={cost(retakeFee)} tone="shortfall" />
      )}
      <Fact label="Course fee paid" value={cost(feePaid)} />
    </StatGrid>
  );
}

/**
 * Without a tone the value keeps the text colour it inherits.
 */
function Fact({ label, value, tone }: { label: string; value: string; tone?: Tone }) {
  return (
    <StatCell label={label}>
      <span className={cx('text-lg font-bold', tone && TONE_TEXT[tone])}>{value}</span>
    </StatCell>
  );
}

/**
 * After a pass the ways on are the logbook entry and closing the dialog. After a fail both buttons
 * go back to training, and the main one doesn't book by itself: its label tells whether an attempt
 * is left or a re-sit has to be paid for, with the fee. So onClose is called on a pass alone.
 */
function WaysOn({ outcome, flightLogId, onClose, onOpenLogbook, onBackToTraining }: CheckrideResultModalProps) {
  const format = useFormat();
  return outcome.passed ? (
    <DialogFooter className="justify-between">
      <Button onClick={() => onOpenLogbook(flightLogId)}>View logbook entry</Button>
      <Button variant="primary" onClick={onClose}>
        Fly the {outcome.aircraftCode}
      </Button>
    </DialogFooter>
  ) : (
    <DialogFooter className="justify-between">
      <Button onClick={onBackToTraining}>Back to training</Button>
      <Button variant="primary" onClick={onBackToTraining}>
        {outcome.attemptsRemaining > 0
          ? 'Book the next attempt'
          : `Book a re-sit · ${format.currency(outcome.retakeFee)}`}
      </Button>
    </DialogFooter>
  );
}
