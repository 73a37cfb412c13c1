/*
 * Draws the foot of a letter from two sources: the mail's standing at `now`, which gives the
 * actions on offer and the outcome, and the state of the answer in progress from `useAnswer`. A
 * click goes to `answer.take`, which either runs the action or sets `displaced`. In that case the
 * hand-back dialog opens here, and its two buttons lead back into the same hook.
 */
import { ArrowRight, CircleCheck, CircleSlash, ExternalLink } from 'lucide-react';
import type { ReactNode } from 'react';
import type { Navigate } from '#renderer/data/navigation.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { ActionErrorBanner } from '#renderer/ui/status/ActionErrorBanner.tsx';
import { TONE_TEXT } from '#renderer/ui/tone.ts';
import type { GeneratedOffer } from '#shared/inbox/attachments.ts';
import type { InboxActionKind } from '#shared/inbox/inboxAction.ts';
import type { InboxItem } from '#shared/inbox/inboxItem.ts';
import { offerSlip } from '../attachments/slips.ts';
import { availableActions, isDecision, type Outcome, outcomeOf } from '../mailStanding.ts';
import { HandBackModal } from './HandBackModal.tsx';
import { useAnswer } from './useAnswer.ts';

/**
 * A kind that is not listed looks up as undefined, which leaves its button without a trailing
 * icon.
 */
const LINK_ICONS: Partial<Record<InboxActionKind, ReactNode>> = {
  deeplink: <ArrowRight />,
  external: <ExternalLink />,
};

interface MailActionsProps {
  /**
   * Also the subject of the answer hook, so the buttons act on the same mail whose standing is
   * shown.
   */
  item: InboxItem;
  /** The job that the letter offers. */
  job: GeneratedOffer | null;
  now: number;
  navigate: Navigate;
}

/** The foot of a letter: its answers and links, or what became of them. */
export function MailActions({ item, job, now, navigate }: MailActionsProps) {
  // One hook serves the whole row: while one action runs, its own button is busy and the others
  // are disabled too, so a second answer cannot be clicked in the meantime.
  const answer = useAnswer(item, navigate);
  const actions = availableActions(item, now);
  const outcome = outcomeOf(item, now);
  // The first decision among the actions gets the primary button. With links alone this is
  // undefined, so each button is secondary and the offer's terms stay hidden even when there is a
  // job.
  const leading = actions.find(isDecision);
  // The refusal counts here because a failed request can leave a letter with no actions and no
  // outcome; without that test the error banner would vanish with the footer. The return has to
  // stay below the hook call, which must run on each render.
  if (actions.length === 0 && !outcome && !answer.refusal) return null;

  return (
    <footer
      data-clear-of-toasts
      className="flex shrink-0 flex-wrap items-center gap-x-3 gap-y-2 border-t border-dashed border-tear bg-raised/40 px-5 py-4 short:py-2.5 @2xl:px-8"
    >
      {answer.refusal && <ActionErrorBanner message={answer.refusal} className="w-full" />}
      {outcome && <OutcomeLine outcome={outcome} />}
      {job && leading && <OfferTerms job={job} />}
      {actions.map((action) => (
        <div key={action.id} className={cx('flex items-center gap-3', action.consequenceText && '@2xl:pr-3')}>
          <Button
            variant={action === leading ? 'primary' : 'secondary'}
            className="short:h-8 short:px-3"
            iconAfter={LINK_ICONS[action.kind]}
            busy={answer.running?.id === action.id}
            disabled={answer.running !== null}
            aria-describedby={action.consequenceText && `consequence-${action.id}`}
            onClick={() => answer.take(action)}
          >
            {action.label}
          </Button>
          {action.consequenceText && (
            <span id={`consequence-${action.id}`} className="text-xs text-subtle">
              {action.consequenceText}
            </span>
          )}
        </div>
      ))}
      {answer.displaced && (
        <HandBackModal flight={answer.displaced} onCancel={answer.withdraw} onConfirm={answer.consent} />
      )}
    </footer>
  );
}

/** What is being accepted, beside the button: the slip that says so may lie far down the letter. */
function OfferTerms({ job }: { job: GeneratedOffer }) {
  // `useFormat` is a hook even when called inside an argument list, so it must stay unconditional.
  // Facts are keyed by label, which requires labels to be distinct within one slip.
  const { from, to, reference, facts } = offerSlip(job, useFormat());
  return (
    <p className="flex w-full flex-wrap items-baseline gap-x-3 text-xs text-subtle">
      <span className="figure text-sm font-bold text-strong">
        {from.icao} → {to.icao}
      </span>
      <span className="figure">{reference}</span>
      {facts.map(({ label, value }) => (
        <span key={label}>
          {label} <b className="figure text-strong">{value}</b>
        </span>
      ))}
    </p>
  );
}

/**
 * One flag picks both icon and colour, so the two cannot disagree: taken gives the check in the
 * success tone, otherwise the slashed circle in the neutral one.
 */
function OutcomeLine({ outcome: { text, taken } }: { outcome: Outcome }) {
  const Icon = taken ? CircleCheck : CircleSlash;
  return (
    <p
      role="status"
      className={cx(
        'mr-auto flex h-9 items-center gap-2 text-note font-semibold',
        TONE_TEXT[taken ? 'success' : 'neutral'],
      )}
    >
      <Icon size={16} />
      {text}
    </p>
  );
}
