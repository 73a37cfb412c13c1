import { ArrowRight, CircleCheck, CircleSlash, ExternalLink } from 'lucide-react';
import type { ReactNode } from 'react';
import type { Navigate } from '#renderer/app/routing/navigation.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { ActionErrorBanner } from '#renderer/ui/status/ActionErrorBanner.tsx';
import { TONE_TEXT } from '#renderer/ui/tone.ts';
import type { InboxActionKind } from '#shared/inbox/inboxAction.ts';
import type { InboxItem } from '#shared/inbox/inboxItem.ts';
import { availableActions, isDecision, type Outcome, outcomeOf } from '../mailStanding.ts';
import { HandBackModal } from './HandBackModal.tsx';
import { useAnswer } from './useAnswer.ts';

const LINK_ICONS: Partial<Record<InboxActionKind, ReactNode>> = {
  deeplink: <ArrowRight />,
  external: <ExternalLink />,
};

/** The foot of a letter: its answers and links, or what became of them. */
export function MailActions({ item, now, navigate }: { item: InboxItem; now: number; navigate: Navigate }) {
  const answer = useAnswer(item, navigate);
  const actions = availableActions(item, now);
  const outcome = outcomeOf(item, now);
  const leading = actions.find(isDecision);
  if (actions.length === 0 && !outcome && !answer.refusal) return null;

  return (
    <footer className="flex shrink-0 flex-wrap items-center gap-x-3 gap-y-2 border-t border-dashed border-tear bg-raised/40 px-5 py-4 short:py-2.5 @2xl:px-8">
      {answer.refusal && <ActionErrorBanner message={answer.refusal} className="w-full" />}
      {outcome && <OutcomeLine outcome={outcome} />}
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
