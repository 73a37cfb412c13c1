/*
 * Turns a template and the message built from it into a complete, unread inbox item. The template
 * supplies the fixed traits, the message the text and actions, and the casting whatever the
 * message leaves open about the sender. Nothing is saved here.
 */
import { randomUUID } from 'node:crypto';
import type { InboxItem } from '#shared/inbox/inboxItem.ts';
import { castSender } from '../casting/castSender.ts';
import { signOffFor } from '../templates/signOff.ts';
import type { BuiltMessage, InboxTemplate } from '../templates/template.ts';
import type { TemplateContext } from '../templates/templateContext.ts';

/** The item as it is stored: cast, signed and dated. It is never rebuilt. */
export function composeItem(template: InboxTemplate, built: BuiltMessage, ctx: TemplateContext): InboxItem {
  const cast = castSender(built, ctx, template.id);
  // Stays falsy without a sign-off or a sender name, and the body then goes out unsigned.
  const closing = built.signOff && cast.name && signOffFor(built.signOff, built.signOffKey ?? template.id, cast.name);
  // Expiry counts from the context's time, not the clock; a null lifetime means that the item
  // never expires.
  return {
    id: randomUUID(),
    channel: template.channel,
    templateId: template.id,
    sender: cast.name,
    senderPerson: cast.person,
    senderRegion: cast.region,
    senderPortrait: built.senderPortrait ?? null,
    senderOrg: built.senderOrg ?? cast.desk,
    subject: built.subject,
    body: closing ? `${built.body}\n\n${closing}` : built.body,
    category: template.category,
    priority: template.priority,
    createdAt: ctx.now,
    expiresAt: template.ttlMs === null ? null : ctx.now + template.ttlMs,
    readAt: null,
    status: 'unread',
    pinnedAt: null,
    archivedAt: null,
    actions: built.actions,
    responseChosen: null,
    meta: built.meta ?? {},
  };
}
