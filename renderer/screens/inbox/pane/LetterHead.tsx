/*
 * Renders the top of an open letter: who sent it, its category and creation time, then the
 * subject. The current time comes in as a prop rather than being read here, so the expiry wording
 * moves on only when the parent passes a new `now`.
 */
import { Hourglass } from 'lucide-react';
import { formatRelativeFuture } from '#renderer/format/durations.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { Chip } from '#renderer/ui/Chip.tsx';
import type { InboxItem } from '#shared/inbox/inboxItem.ts';
import { needsDecision } from '../mailStanding.ts';
import { SenderPortrait } from '../SenderPortrait.tsx';

/**
 * `now` is on the same clock and in the same unit as `expiresAt`, since their difference is what
 * gets formatted as the time left.
 */
export function LetterHead({ item, now }: { item: InboxItem; now: number }) {
  const format = useFormat();
  // The organisation line is left out when it is empty or repeats the sender's name. The expiry
  // chip needs both a non-null `expiresAt` and a decision still pending at `now`, so an answered
  // letter shows no countdown.
  const { sender, senderOrg, priority, expiresAt } = item;
  return (
    <header className="border-b border-dashed border-tear p-5 short:py-4 low:py-2.5 @2xl:px-8">
      <div className="flex items-center gap-3.5">
        <SenderPortrait item={item} className="size-14 rounded-2xl short:size-11 short:rounded-xl low:size-9" />
        <div className="min-w-0 flex-1">
          <div className="truncate text-lead font-semibold text-strong">{sender}</div>
          {senderOrg && senderOrg !== sender && <div className="truncate text-note text-subtle">{senderOrg}</div>}
        </div>
        <div className="flex flex-col items-end gap-1.5 low:gap-0.5">
          <div className="flex gap-1.5">
            {priority === 'urgent' && <Chip tone="danger">Urgent</Chip>}
            <Chip tone="accent">{item.category}</Chip>
          </div>
          <span className="figure text-mini text-faint">{format.dateTimeCompact(item.createdAt)}</span>
        </div>
      </div>
      <div className="mt-4 flex flex-wrap items-center justify-between gap-x-4 gap-y-1.5 short:mt-3 low:mt-2">
        <h2 className="text-lg leading-snug font-bold tracking-tight @2xl:text-2xl low:text-base low:@2xl:text-lg">
          {item.subject}
        </h2>
        {expiresAt !== null && needsDecision(item, now) && (
          <Chip tone="warning" icon={<Hourglass />}>
            Expires {formatRelativeFuture(expiresAt - now)}
          </Chip>
        )}
      </div>
    </header>
  );
}
