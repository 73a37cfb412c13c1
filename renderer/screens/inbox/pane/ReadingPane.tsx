/*
 * Lays out one letter as a card: the head, body and attachments share a scroll area, while the
 * actions sit below it and stay in view however long the letter is. Both the head and the foot
 * receive the same `now`, so they judge expiry at the same moment.
 */
import type { Navigate } from '#renderer/data/navigation.ts';
import { PinnedFoot } from '#renderer/ui/PinnedFoot.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { ScrollArea } from '#renderer/ui/ScrollArea.tsx';
import type { InboxItem } from '#shared/inbox/inboxItem.ts';
import { MailAttachments } from '../attachments/MailAttachments.tsx';
import { readAttachments } from '../attachments/readAttachments.ts';
import { LetterHead } from './LetterHead.tsx';
import { MailActions } from './MailActions.tsx';

export function ReadingPane({ item, now, navigate }: { item: InboxItem; now: number; navigate: Navigate }) {
  // Read once and used twice: the whole set goes to the attachment list, and its `job` goes to the
  // foot, so the terms beside the button describe the same offer as the slip.
  const attachments = readAttachments(item);
  return (
    <Card
      padding="none"
      aria-label="Open message"
      data-tour="inbox-reading"
      className="@container flex min-h-0 flex-col overflow-hidden"
    >
      <ScrollArea label="Letter" className="flex-1 rounded-t-2xl">
        <LetterHead item={item} now={now} />
        <div className="grid animate-fade-in items-start gap-x-10 gap-y-6 p-5 @2xl:px-8 @2xl:py-7 @5xl:grid-cols-[minmax(0,1fr)_auto] low:py-3">
          <p className="max-w-[68ch] text-sm leading-relaxed wrap-break-word whitespace-pre-wrap @2xl:text-lead @2xl:leading-relaxed low:leading-normal">
            {item.body}
          </p>
          <MailAttachments attachments={attachments} className="max-w-2xl @5xl:w-116" />
        </div>
        <PinnedFoot />
      </ScrollArea>
      <MailActions item={item} job={attachments.job} now={now} navigate={navigate} />
    </Card>
  );
}
