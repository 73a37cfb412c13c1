import { UserRound } from 'lucide-react';
import { appIcon } from '#renderer/app/appIcon.ts';
import { crewPortraitByStem } from '#renderer/ui/art/crewPortraits.ts';
import { staffPortrait } from '#renderer/ui/art/staffPortraits.ts';
import { Avatar } from '#renderer/ui/people/Avatar.tsx';
import { APP_SENDER_ORG } from '#shared/inbox/appSender.ts';
import type { InboxItem } from '#shared/inbox/inboxItem.ts';

function portraitOf({ senderOrg, senderPortrait, senderRegion, senderPerson }: InboxItem): string | null {
  if (senderOrg === APP_SENDER_ORG) return appIcon;
  return (senderPortrait && crewPortraitByStem(senderPortrait)) || staffPortrait(senderRegion, senderPerson);
}

export function SenderPortrait({ item, className }: { item: InboxItem; className?: string }) {
  return (
    <Avatar src={portraitOf(item)} fallback={<UserRound className="size-1/2" />} size="md" className={className} />
  );
}
