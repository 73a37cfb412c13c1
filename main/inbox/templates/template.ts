import { INBOX_MAIL_DEFAULT_TTL_MS, INBOX_NEWS_DEFAULT_TTL_MS } from '#shared/balancing/inbox/pacing.ts';
import type { GameEvent } from '#shared/inbox/gameEvent.ts';
import type { InboxAction, InboxEffect } from '#shared/inbox/inboxAction.ts';
import type { InboxChannel, InboxPriority } from '#shared/inbox/inboxItem.ts';
import type { StaffRole } from '#shared/inbox/staffRoles.ts';
import type { StaffRegion } from '#shared/people/staffRegion.ts';
import type { Department } from '../casting/departments.ts';
import { causeIn } from './sendOnce.ts';
import type { SignOffTone } from './signOff.ts';
import type { TemplateContext } from './templateContext.ts';
import type { TemplateId } from './templateIds.ts';
import type { MetaOf } from './templateMeta.ts';

/** Who a message is from. */
export interface Sender {
  /** A fixed name. With a department too, it replaces the cast person's name but not the portrait. */
  sender?: string;
  senderDept?: Department;
  /** The context's region by default. */
  senderRegion?: StaffRegion;
  /** Whose staff the person is cast from; the employer by default. */
  senderAirlineId?: number;
  /** Casts this role instead of one of the department's seats. */
  senderPerson?: StaffRole;
  /** Fixes the person of a department that is otherwise drawn for each mail. */
  senderSeed?: number;
  senderOrg?: string;
  /** The portrait of a named colleague. */
  senderPortrait?: string;
}

/** One letter or story as its template wrote it, before a sender is cast and the closing added. */
export interface BuiltMessage extends Sender {
  subject: string;
  /** Plain text, with an empty line between paragraphs. */
  body: string;
  signOff?: SignOffTone;
  /** Picks the closing; the template id by default. */
  signOffKey?: string;
  actions: InboxAction[];
  effectsOnArrival?: InboxEffect[];
  /** What a follow-up or a screen reads later. What a send-once check reads is added to it. */
  meta?: Record<string, unknown>;
}

/** The progression check raises `levelUp` itself. */
export type TriggerEvent = GameEvent | 'levelUp';

interface TemplateTrigger {
  event: TriggerEvent;
  /** Always, when absent. */
  chance?: number;
}

/** One kind of mail or news. It changes the career only through the effects that it declares. */
export interface InboxTemplate<Meta = object> {
  id: string;
  channel: InboxChannel;
  category: string;
  priority: InboxPriority;
  audience: 'player' | 'world';
  /** Null: the item never expires. */
  ttlMs: number | null;
  /** Holds back ambient and triggered deliveries only. */
  cooldownMs: number;
  triggers?: readonly TemplateTrigger[];
  isEligible(ctx: TemplateContext<Meta>): boolean;
  /** Pure: no random draw, no clock but `ctx.now`, no store. */
  build(ctx: TemplateContext<Meta>): BuiltMessage;
}

type Definition<Id extends TemplateId> = { id: Id } & Pick<
  InboxTemplate<MetaOf<Id>>,
  'category' | 'priority' | 'build'
> &
  Partial<Pick<InboxTemplate<MetaOf<Id>>, 'audience' | 'ttlMs' | 'cooldownMs' | 'triggers' | 'isEligible'>>;

const DEFAULTS = { audience: 'player', cooldownMs: 0, isEligible: () => true } as const;

/** Unless it says otherwise: about the player, always eligible, no cooldown, and the default lifetime of mail. */
export function mailTemplate<Id extends TemplateId & `mail-${string}`>(definition: Definition<Id>): InboxTemplate {
  return { ...DEFAULTS, channel: 'mail', ttlMs: INBOX_MAIL_DEFAULT_TTL_MS, ...keepingCause(definition) };
}

/** As `mailTemplate`, with the default lifetime of news. */
export function newsTemplate<Id extends TemplateId & `news-${string}`>(definition: Definition<Id>): InboxTemplate {
  return { ...DEFAULTS, channel: 'news', ttlMs: INBOX_NEWS_DEFAULT_TTL_MS, ...keepingCause(definition) };
}

function keepingCause<Id extends TemplateId>(definition: Definition<Id>): Definition<Id> {
  return {
    ...definition,
    build(ctx) {
      const built = definition.build(ctx);
      return { ...built, meta: { ...built.meta, ...causeIn(definition.id, ctx.followUpMeta) } };
    },
  };
}
