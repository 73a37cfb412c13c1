import { UserRound } from 'lucide-react';
import { appIcon } from '#renderer/ui/art/appIcon.ts';
import { crewPortraitByStem } from '#renderer/ui/art/crewPortraits.ts';
import { staffPortrait } from '#renderer/ui/art/staffPortraits.ts';
import { Avatar } from '#renderer/ui/people/Avatar.tsx';
import { APP_SENDER_ORG } from '#shared/inbox/appSender.ts';
import type { InboxItem } from '#shared/inbox/inboxItem.ts';

function portraitOf({ senderOrg, senderPortrait, senderRegion, senderPerson }: InboxItem): string | null {
  if (senderOrg === APP_SENDER_ORG) return appIcon;
  return (senderPortrait && crewPortraitByStem(senderPortrait)) || staffPortrait(senderRegion, senderPerson);
}

/** As many rows as a tall window shows. */
const FIRST_ROWS = 14;
/** The browser keeps a picture for as long as an image holds it. */
const preloaded: HTMLImageElement[] = [];

/** Each portrait is a document for the browser to read, which a first visit need not wait for. */
export function preloadPortraits(mail: readonly InboxItem[]): void {
  for (const src of new Set(mail.slice(0, FIRST_ROWS).map(portraitOf))) {
    if (src) preloaded.push(Object.assign(new Image(), { src }));
  }
}

export function SenderPortrait({ item, className }: { item: InboxItem; className?: string }) {
  return (
    <Avatar src={portraitOf(item)} fallback={<UserRound className="size-1/2" />} size="md" className={className} />
  );
}
