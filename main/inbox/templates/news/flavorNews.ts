import { INBOX_DEFAULT_COOLDOWN_MS, INBOX_NEWS_DEFAULT_TTL_MS } from '#shared/balancing/inbox/pacing.ts';
import type { InboxEffect } from '#shared/inbox/inboxAction.ts';
import type { InboxTemplate } from '../template.ts';
import type { TemplateContext } from '../templateContext.ts';
import { personalise } from './personalise.ts';

/** Fixed or derived at delivery; either kind may hold the tokens of `personalise`. */
type NewsText = string | ((ctx: TemplateContext) => string);

/** A story written as data. Unless it says otherwise: about the world, always eligible, the default cooldown. */
export interface FlavorNewsSpec
  extends Pick<InboxTemplate, 'id' | 'category'>,
    Partial<Pick<InboxTemplate, 'audience' | 'isEligible' | 'cooldownMs' | 'triggers'>> {
  sender: string;
  subject: NewsText;
  body: NewsText;
  /** Applied on arrival. */
  effects?: InboxEffect[];
}

function txt(text: NewsText, ctx: TemplateContext): string {
  return typeof text === 'string' ? text : text(ctx);
}

export function flavorNews({ sender, subject, body, effects, ...delivery }: FlavorNewsSpec): InboxTemplate {
  return {
    channel: 'news',
    priority: 'routine',
    audience: 'world',
    ttlMs: INBOX_NEWS_DEFAULT_TTL_MS,
    cooldownMs: INBOX_DEFAULT_COOLDOWN_MS,
    isEligible: () => true,
    ...delivery,
    build: (ctx) => ({
      sender,
      subject: personalise(txt(subject, ctx), ctx),
      body: personalise(txt(body, ctx), ctx),
      actions: [],
      ...(effects && { effectsOnArrival: effects }),
    }),
  };
}
