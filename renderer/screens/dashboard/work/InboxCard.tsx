/*
 * Shows the unread tallies for mail and news above the first few mails. Counts and mails come from
 * two separate hooks, so either part can fill in before the other. The card keeps no state: a
 * click on a tally, a row or the header goes out through the callbacks in its props.
 */
import { Inbox, Mail, Newspaper } from 'lucide-react';
import type { ReactNode } from 'react';
import { useInbox, useUnreadCounts } from '#renderer/data/inbox/useInbox.ts';
import { formatRelativePast } from '#renderer/format/durations.ts';
import { cx } from '#renderer/ui/cx.ts';
import { StatusDot } from '#renderer/ui/status/StatusDot.tsx';
import { TONE_TINT } from '#renderer/ui/tone.ts';
import type { InboxItem } from '#shared/inbox/inboxItem.ts';
import { CardEmpty } from '../frame/CardEmpty.tsx';
import { DashCard } from '../frame/DashCard.tsx';
import { DashList, DashRow } from '../frame/DashRow.tsx';

/**
 * Caps the rows on the card; the mail tally above them comes from its own count and can be higher.
 */
const SHOWN = 4;

interface InboxCardProps {
  /**
   * One clock reading from the caller, so that the ages in the rows are measured from the same
   * moment.
   */
  nowMs: number;
  onOpenInbox: () => void;
  onOpenMail: (id: string) => void;
  onOpenNews: () => void;
}

export function InboxCard({ nowMs, onOpenInbox, onOpenMail, onOpenNews }: InboxCardProps) {
  const counts = useUnreadCounts().data;
  // Undefined until the mail is loaded. The message for an empty tray tests for a length of
  // exactly 0, so it does not flash up while loading; an empty list stands there instead.
  const items = useInbox('mail').data?.slice(0, SHOWN);
  return (
    <DashCard marker={<Mail />} label="Inbox" action={{ label: 'Open mail', onClick: onOpenInbox }}>
      <div className="mb-2 grid grid-cols-2 gap-2">
        <Tally icon={<Mail />} count={counts?.mail} label="unread mail" onClick={onOpenInbox} />
        <Tally icon={<Newspaper />} count={counts?.news} label="new stories" onClick={onOpenNews} />
      </div>
      {items?.length === 0 ? (
        <CardEmpty icon={<Inbox />}>Nothing in the tray. Fly a leg and the desk will find you.</CardEmpty>
      ) : (
        <DashList>
          {items?.map((item) => (
            <Row key={item.id} item={item} nowMs={nowMs} onOpen={onOpenMail} />
          ))}
        </DashList>
      )}
    </DashCard>
  );
}

/**
 * One count as a button. A count of 0 and an unknown count share the muted look, but the text
 * tells them apart: `??` lets 0 through and puts the dash in for undefined.
 */
function Tally({
  icon,
  count,
  label,
  onClick,
}: {
  icon: ReactNode;
  /** A dash until it is known. */
  count: number | undefined;
  label: string;
  onClick: () => void;
}) {
  return (
    <button
      type="button"
      onClick={onClick}
      className={cx(
        'flex h-11 items-center gap-1.5 rounded-xl px-2.5 text-xs whitespace-nowrap transition-colors @sm:gap-2 @sm:px-3.5 [&_svg]:size-4 [&_svg]:shrink-0',
        count ? cx(TONE_TINT.accent, 'hover:bg-accent/16') : 'bg-raised text-faint hover:text-strong',
      )}
    >
      {icon}
      <span className="figure text-base font-bold">{count ?? '-'}</span> <span className="truncate">{label}</span>
    </button>
  );
}

function Row({ item, nowMs, onOpen }: { item: InboxItem; nowMs: number; onOpen: (id: string) => void }) {
  // A mail without a read time is unread. For a read one the dot turns invisible but keeps its
  // width, so the subjects stay aligned down the list.
  const unread = !item.readAt;
  return (
    <DashRow label={`Open the mail: ${item.subject}`} onClick={() => onOpen(item.id)} className="h-13.5">
      <StatusDot tone="accent" className={cx('size-1.5', !unread && 'invisible')} />
      <span className="min-w-0 flex-1">
        <span className={cx('block truncate text-note', unread ? 'font-semibold text-strong' : 'text-muted')}>
          {item.subject}
        </span>
        <span className="figure block truncate text-2xs text-faint">{item.sender}</span>
      </span>
      <span className="figure shrink-0 text-2xs text-faint">{formatRelativePast(nowMs - item.createdAt)}</span>
    </DashRow>
  );
}
