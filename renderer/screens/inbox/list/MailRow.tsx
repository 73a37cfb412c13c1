import { Archive, ArchiveRestore, Pin, PinOff, Trash2 } from 'lucide-react';
import { useEffect, useRef } from 'react';
import { formatRelativePast } from '#renderer/format/durations.ts';
import { Chip } from '#renderer/ui/Chip.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { IconButton } from '#renderer/ui/IconButton.tsx';
import { StatusDot } from '#renderer/ui/status/StatusDot.tsx';
import { ListRow } from '#renderer/ui/table/ListRow.tsx';
import { hasExpired } from '#shared/inbox/answering.ts';
import type { InboxItem } from '#shared/inbox/inboxItem.ts';
import { needsDecision, offersReward } from '../mailStanding.ts';
import { SenderPortrait } from '../SenderPortrait.tsx';

interface RowCommands {
  onPin: (pinned: boolean) => void;
  onFile: () => void;
  onRestore: () => void;
  onDelete: () => void;
}

interface MailRowProps extends RowCommands {
  item: InboxItem;
  selected: boolean;
  now: number;
  onOpen: () => void;
}

export function MailRow({ item, selected, now, onOpen, ...commands }: MailRowProps) {
  const unread = item.status === 'unread';
  const expired = hasExpired(item, now);
  const rowRef = useRef<HTMLLIElement>(null);
  useEffect(() => {
    if (selected) rowRef.current?.scrollIntoView({ block: 'nearest' });
  }, [selected]);

  return (
    <li ref={rowRef} className="group [contain-intrinsic-size:auto_5.25rem] [content-visibility:auto]">
      <ListRow
        label={`${unread ? 'Unread: ' : ''}${item.subject}, from ${item.sender}`}
        selected={selected}
        onSelect={onOpen}
        className="items-start gap-3 rounded-none border-0 pt-3 pr-3 pb-1.5 pl-5"
      >
        {unread && <StatusDot tone="accent" className="absolute top-7 left-1.5" />}
        <SenderPortrait item={item} className={cx(expired && 'opacity-60 grayscale')} />
        <div className="min-w-0 flex-1">
          <div className="flex items-center gap-2 text-xs">
            <span className={cx('flex-1 truncate', unread ? 'font-semibold text-strong' : 'text-subtle')}>
              {item.sender}
            </span>
            {item.pinnedAt !== null && (
              <Pin role="img" aria-label="Pinned" className="size-3 fill-current text-braid" />
            )}
            <span className="figure text-2xs text-subtle">{formatRelativePast(now - item.createdAt)}</span>
          </div>
          <div
            title={item.subject}
            className={cx(
              'mt-0.5 truncate text-note',
              unread ? 'font-bold text-strong' : 'font-medium',
              expired && 'font-normal text-subtle',
            )}
          >
            {item.subject}
          </div>
          <div className="flex h-7 items-center justify-between">
            <RowTag item={item} now={now} />
            <RowButtons item={item} visible={selected} {...commands} />
          </div>
        </div>
      </ListRow>
    </li>
  );
}

function RowTag({ item, now }: { item: InboxItem; now: number }) {
  if (hasExpired(item, now)) return <Chip>Expired</Chip>;
  if (!needsDecision(item, now)) return <Eyebrow className="truncate text-subtle">{item.category}</Eyebrow>;
  return offersReward(item) ? <Chip tone="cash">Reward</Chip> : <Chip tone="warning">Decision</Chip>;
}

function RowButtons({
  item,
  visible,
  onPin,
  onFile,
  onRestore,
  onDelete,
}: RowCommands & { item: InboxItem; visible: boolean }) {
  const pinned = item.pinnedAt !== null;
  return (
    <div
      className={cx(
        'relative z-2 -mr-1.5 flex',
        !visible && 'opacity-0 group-focus-within:opacity-100 group-hover:opacity-100',
      )}
    >
      {item.archivedAt === null ? (
        <>
          <IconButton
            size="sm"
            label={pinned ? 'Unpin' : 'Pin'}
            icon={pinned ? <PinOff /> : <Pin />}
            onClick={() => onPin(!pinned)}
          />
          <IconButton size="sm" label="File under Archive" icon={<Archive />} onClick={onFile} />
        </>
      ) : (
        <IconButton size="sm" label="Restore to inbox" icon={<ArchiveRestore />} onClick={onRestore} />
      )}
      <IconButton size="sm" label="Delete" icon={<Trash2 />} onClick={onDelete} />
    </div>
  );
}
