/*
 * Lists the desk messages of the watched flight and lets the pilot acknowledge them or follow
 * their action. An acknowledgement goes to the occ API and then runs the caller's reload, so a row
 * changes when new messages arrive as props and not through local state. Following an action is
 * left to the caller.
 */
import { ArrowRight, Check, CircleCheck, Pin } from 'lucide-react';
import { occApi } from '#renderer/data/clients.ts';
import { thenReload } from '#renderer/data/thenReload.ts';
import { useAction } from '#renderer/data/useAction.ts';
import { formatTimeZulu } from '#renderer/format/dates.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { Chip } from '#renderer/ui/Chip.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { ActionErrorBanner } from '#renderer/ui/status/ActionErrorBanner.tsx';
import { SEVERITY_LOOK } from '#renderer/ui/status/consoleLook.ts';
import { EmptyState } from '#renderer/ui/status/EmptyState.tsx';
import { TONE_FILL } from '#renderer/ui/tone.ts';
import type { OccAction, OccMessage } from '#shared/occ/occSnapshot.ts';

interface MessageLogProps {
  messages: readonly OccMessage[];
  onFollow: (action: OccAction) => void;
  /**
   * Has to bring in fresh messages, because this list does not mark a row as acknowledged by
   * itself.
   */
  onAcknowledged: () => Promise<void>;
}

export function MessageLog({ messages, onFollow, onAcknowledged }: MessageLogProps) {
  // One action serves every row, so a failed acknowledgement appears in the single banner above
  // the list, not on the row that was clicked.
  const acknowledge = useAction(thenReload(occApi.acknowledge, onAcknowledged));
  // Standing messages count as open while they are unread, though they offer no button. Two unread
  // messages, one of them standing, read "2 open".
  const open = messages.filter(({ status }) => status === 'unread').length;
  return (
    <Card title="Messages" subtitle={`${open} open`} className="pb-2" headerClassName="mb-1">
      {acknowledge.error && (
        <ActionErrorBanner message={acknowledge.error} onDismiss={acknowledge.clearError} className="my-3" />
      )}
      {messages.length === 0 ? (
        <EmptyState
          icon={<CircleCheck />}
          tone="success"
          title="Nothing to report"
          body="Every desk is content with this flight."
          className="border-0"
        />
      ) : (
        <ol aria-label="Messages" className="divide-y">
          {messages.map((message) => (
            <MessageRow
              key={message.id}
              message={message}
              onFollow={onFollow}
              onAcknowledge={() => acknowledge.run(message.id)}
            />
          ))}
        </ol>
      )}
    </Card>
  );
}

interface MessageRowProps {
  message: OccMessage;
  onFollow: (action: OccAction) => void;
  onAcknowledge: () => void;
}

/**
 * Lays out one message. On a narrow page the colour bar and the time span two rows, with the
 * buttons under the text; on a wide one the buttons get a fourth column.
 */
function MessageRow({ message, onFollow, onAcknowledge }: MessageRowProps) {
  const { action } = message;
  const { label, icon: Icon, tone: severityTone } = SEVERITY_LOOK[message.severity];
  const open = message.status === 'unread';
  // An acknowledged message loses its severity colour but keeps the severity label and icon, so
  // the log still tells how serious it was.
  const tone = open ? severityTone : 'neutral';
  // React would write a false data attribute out as the text "false", and a selector that only
  // asks for the attribute would still match. `open || undefined` leaves it off closed rows
  // altogether.
  return (
    <li className="grid grid-cols-[auto_8.5rem_minmax(0,1fr)] gap-x-4 gap-y-2.5 py-4 @4xl:grid-cols-[auto_10rem_minmax(0,1fr)_auto]">
      <span
        aria-hidden
        className={cx('row-span-2 w-1 rounded-full @4xl:row-span-1', TONE_FILL[tone], !open && 'opacity-40')}
      />
      <div className="row-span-2 @4xl:row-span-1">
        <div className={cx('figure text-lead font-bold', open ? 'text-strong' : 'text-subtle')}>
          {formatTimeZulu(message.occurredAt)}
        </div>
        <Eyebrow className="mt-1">{message.desk}</Eyebrow>
      </div>
      <div>
        <div className="flex flex-wrap items-center gap-x-3 gap-y-1">
          <h3 className={cx('text-lead font-semibold', !open && 'text-subtle')}>{message.title}</h3>
          <Chip tone={tone} icon={<Icon />}>
            {label}
          </Chip>
        </div>
        <p className={cx('figure mt-1 max-w-[96ch] text-xs leading-relaxed', !open && 'text-subtle')}>{message.body}</p>
      </div>
      <div data-clear-of-toasts={open || undefined} className="flex items-center gap-2 self-center">
        {action && (
          <Button size="sm" variant="soft" iconAfter={<ArrowRight />} onClick={() => onFollow(action)}>
            {action.label}
          </Button>
        )}
        <Acknowledgement message={message} onAcknowledge={onAcknowledge} />
      </div>
    </li>
  );
}

/**
 * Ends the row with either a button or a note of the same width, so the column does not shift when
 * a message is acknowledged.
 */
function Acknowledgement({ message, onAcknowledge }: Omit<MessageRowProps, 'onFollow'>) {
  // A standing message never gets the button, whatever its status, and shows "Whole flight"
  // instead. Any other message shows the button while unread and "Acknowledged" after that.
  if (!message.standing && message.status === 'unread') {
    return (
      <Button size="sm" icon={<Check />} className="w-32" onClick={onAcknowledge}>
        Acknowledge
      </Button>
    );
  }
  return (
    <Eyebrow icon={message.standing ? <Pin /> : <Check />} className="w-32 justify-center tracking-widest">
      {message.standing ? 'Whole flight' : 'Acknowledged'}
    </Eyebrow>
  );
}
