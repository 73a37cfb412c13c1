/*
 * Lays out the inbox: a header with counts, the filters, the message list and the message being
 * read. The useMailbox hook holds the mail, the filter and the selection, and this page hands its
 * values and callbacks to the parts. A press in the list goes through select, and the hook’s open
 * item then fills the reading pane. The list and the pane each have their own empty state.
 */
import { Mail } from 'lucide-react';
import type { Navigate } from '#renderer/data/navigation.ts';
import { PageHelpButton } from '#renderer/features/tour/PageHelpButton.tsx';
import { useNow } from '#renderer/format/useNow.ts';
import { cx } from '#renderer/ui/cx.ts';
import { Counter, Counters } from '#renderer/ui/figures/Counters.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { HeaderPlate } from '#renderer/ui/page/HeaderPlate.tsx';
import { Page } from '#renderer/ui/page/Page.tsx';
import { EmptyState } from '#renderer/ui/status/EmptyState.tsx';
import type { InboxItem } from '#shared/inbox/inboxItem.ts';
import { MailFilters } from './list/MailFilters.tsx';
import { MailList } from './list/MailList.tsx';
import { NoMail } from './list/NoMail.tsx';
import { needsDecision } from './mailStanding.ts';
import { ReadingPane } from './pane/ReadingPane.tsx';
import { useMailbox } from './useMailbox.ts';

export function InboxPage({ navigate, initialItemId }: { navigate: Navigate; initialItemId?: string }) {
  // One reading of the time serves the whole page, so the header, the list and the pane judge a
  // message against the same moment.
  const now = useNow();
  const { load, folders, filter, changeFilter, shown, open, select } = useMailbox(initialItemId, now);

  // The header gets the inbox folder whatever folder is chosen, so its counts do not change with
  // the filter. The filter bar gets the chosen folder’s items, while the list gets only those in
  // shown. Keying the reading pane by message id mounts it anew for each message, so no local
  // state passes from one to the next.
  return (
    <Page fill className="gap-4">
      <InboxHeader mail={folders.inbox} now={now} />
      <MailFilters filter={filter} items={folders[filter.folder]} onChange={changeFilter} />
      <div className="grid min-h-0 flex-1 grid-cols-[clamp(17.5rem,31%,26rem)_minmax(0,1fr)] gap-4 short:gap-3">
        <Card
          padding="none"
          aria-label="Messages"
          data-tour="inbox-list"
          className="flex min-h-0 flex-col overflow-hidden"
        >
          {shown.length > 0 ? (
            <MailList items={shown} openId={open?.id ?? null} now={now} onOpen={select} />
          ) : (
            <NoMail load={load} filter={filter} onChange={changeFilter} />
          )}
        </Card>
        {open ? (
          <ReadingPane key={open.id} item={open} now={now} navigate={navigate} />
        ) : (
          <EmptyState icon={<Mail />} title="No message open" className="rounded-2xl" />
        )}
      </div>
    </Page>
  );
}

function InboxHeader({ mail, now }: { mail: readonly InboxItem[]; now: number }) {
  const unread = mail.filter(({ status }) => status === 'unread').length;
  // Counted apart from the unread ones, so an unread message that also needs a decision adds one
  // to both figures. It depends on now, which means the count can change as time passes without
  // any mail arriving.
  const undecided = mail.filter((item) => needsDecision(item, now)).length;
  return (
    <HeaderPlate
      eyebrow="Crew mail"
      title="Inbox"
      description="Offers, briefings and notices, addressed to you."
      helpSlot={<PageHelpButton view="inbox" />}
      rightSlot={
        <Counters>
          <Counter caption="Unread">{unread}</Counter>
          <Counter caption="To decide">
            <span className={cx(undecided > 0 && 'text-braid')}>{undecided}</span>
          </Counter>
        </Counters>
      }
    />
  );
}
