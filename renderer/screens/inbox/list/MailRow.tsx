/*
 * Draws one mail as a selectable row with its sender, age, subject, a tag for its standing, and
 * buttons to pin, file, restore or delete it. The portrait and icons wait until the row comes near
 * the view, so a long list stays cheap to draw. The row changes nothing itself: it passes requests
 * to onChange and disposals to onPutAway, and is redrawn from the item it is given.
 */
import { Archive, ArchiveRestore, Pin, PinOff, Trash2 } from 'lucide-react';
import { memo, useEffect, useRef } from 'react';
import { inboxApi } from '#renderer/data/clients.ts';
import { formatRelativePast } from '#renderer/format/durations.ts';
import { Chip } from '#renderer/ui/Chip.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { IconButton } from '#renderer/ui/IconButton.tsx';
import { Avatar } from '#renderer/ui/people/Avatar.tsx';
import { StatusDot } from '#renderer/ui/status/StatusDot.tsx';
import { ListRow } from '#renderer/ui/table/ListRow.tsx';
import { useNearView } from '#renderer/ui/useNearView.ts';
import { hasExpired } from '#shared/inbox/answering.ts';
import type { InboxItem } from '#shared/inbox/inboxItem.ts';
import { needsDecision, offersReward } from '../mailStanding.ts';
import { SenderPortrait } from '../SenderPortrait.tsx';
import type { Disposal } from './disposal.ts';

interface RowCommands {
  /** Sends the request, and shows its failure. */
  onChange: (request: () => Promise<void>) => void;
  /**
   * Separate from onChange because the list may have to ask before anything is sent.
   */
  onPutAway: (item: InboxItem, disposal: Disposal) => void;
}

interface MailRowProps extends RowCommands {
  item: InboxItem;
  selected: boolean;
  /** Further down the list, a row gets its portrait and icons as it comes near the view. */
  startsInView: boolean;
  /**
   * The clock comes from the list, so that rows drawn together agree on age and expiry.
   */
  now: number;
  onOpen: (id: string) => void;
}

/**
 * The memo compares props one by one, so the list must hand down handlers that stay the same
 * between renders, or every row is drawn again. The rest parameter gathers onChange and onPutAway,
 * which go to the buttons untouched.
 */
export const MailRow = memo(function MailRow({ item, selected, startsInView, now, onOpen, ...commands }: MailRowProps) {
  const unread = item.status === 'unread';
  const expired = hasExpired(item, now);
  const rowRef = useRef<HTMLLIElement>(null);
  useEffect(() => {
    // With 'nearest', a row already in full view does not move, and one outside it is scrolled
    // just far enough. It runs on a change of selection, not on each redraw.
    if (selected) rowRef.current?.scrollIntoView({ block: 'nearest' });
  }, [selected]);
  // A row that starts in view has its portrait and icons from the first draw, with no placeholder
  // beforehand.
  const [isNear, watch] = useNearView(startsInView);
  // The ref is filled by the time an effect runs. Whatever watch returns becomes the effect's
  // cleanup, so the arrow must keep returning it.
  useEffect(() => (rowRef.current ? watch(rowRef.current) : undefined), [watch]);

  return (
    <li ref={rowRef} className="group [contain-intrinsic-size:auto_5.25rem] [content-visibility:auto]">
      <ListRow
        label={`${unread ? 'Unread: ' : ''}${item.subject}, from ${item.sender}`}
        selected={selected}
        onSelect={() => onOpen(item.id)}
        className="items-start gap-3 rounded-none border-0 pt-3 pr-3 pb-1.5 pl-5"
      >
        {unread && <StatusDot tone="accent" className="absolute top-7 left-1.5" />}
        {isNear ? (
          <SenderPortrait item={item} className={cx(expired && 'opacity-60 grayscale')} />
        ) : (
          <Avatar src={null} size="md" />
        )}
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
            <RowButtons item={item} visible={selected} withIcons={isNear} {...commands} />
          </div>
        </div>
      </ListRow>
    </li>
  );
});

/**
 * The order of the tests matters. An expired mail no longer needs a decision, so testing that
 * first would show its category and hide the expiry. A reward is picked out last, among mail still
 * waiting, so a claimed one falls back to its category.
 */
function RowTag({ item, now }: { item: InboxItem; now: number }) {
  if (hasExpired(item, now)) return <Chip>Expired</Chip>;
  if (!needsDecision(item, now)) return <Eyebrow className="truncate text-subtle">{item.category}</Eyebrow>;
  return offersReward(item) ? <Chip tone="cash">Reward</Chip> : <Chip tone="warning">Decision</Chip>;
}

/**
 * The buttons of an unselected row are transparent, not removed, so that the keyboard can still
 * reach them, and focus within the row brings them into sight. Without icons they keep their
 * labels and handlers. The archivedAt value picks the set: pin and file for inbox mail, restore
 * for archived mail, and delete for both.
 */
function RowButtons({
  item,
  visible,
  withIcons,
  onChange,
  onPutAway,
}: RowCommands & { item: InboxItem; visible: boolean; withIcons: boolean }) {
  const pinned = item.pinnedAt !== null;
  // Sends the state wanted, not a toggle, so a second press before the item is refreshed asks for
  // the same thing again.
  const togglePin = () => onChange(() => inboxApi.setPinned(item.id, !pinned));
  // Filing and deleting can lose something and take the route that may ask. Pinning and restoring
  // are sent at once.
  const file = () => onPutAway(item, 'file');
  const restore = () => onChange(() => inboxApi.unarchive(item.id));
  const remove = () => onPutAway(item, 'delete');
  return (
    <div
      data-row-extras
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
            icon={withIcons && (pinned ? <PinOff /> : <Pin />)}
            onClick={togglePin}
          />
          <IconButton size="sm" label="File under Archive" icon={withIcons && <Archive />} onClick={file} />
        </>
      ) : (
        <IconButton size="sm" label="Restore to inbox" icon={withIcons && <ArchiveRestore />} onClick={restore} />
      )}
      <IconButton size="sm" label="Delete" icon={withIcons && <Trash2 />} onClick={remove} />
    </div>
  );
}
