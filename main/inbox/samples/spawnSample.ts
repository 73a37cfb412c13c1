import type { InboxItem } from '#shared/inbox/inboxItem.ts';
import type { Mailroom } from '../delivery/Mailroom.ts';
import { INBOX_TEMPLATES_BY_ID } from '../templates/registry.ts';
import { HAND_WRITTEN_IDS } from '../templates/templateIds.ts';
import { CAREER_SAMPLES, type SampleCareer } from './careerSamples.ts';
import { FIXED_SAMPLES } from './fixedSamples.ts';

/** For development builds: a real delivery, effects and all, that passes every gate. Null without a pilot. */
export function spawnSample(mailroom: Mailroom, templateId: string): InboxItem | null {
  const { repos, now } = mailroom;
  const template = INBOX_TEMPLATES_BY_ID.get(templateId);
  if (!template) throw new Error(`Unknown template: ${templateId}`);
  const pilot = repos.pilot.get();
  const ctx = pilot && mailroom.context(sampleMetaFor(templateId, { repos, pilot, now }));
  return ctx && mailroom.deliver(template, ctx);
}

/** What the career holds, where it holds anything, so that the sample reads like the mail it would receive. */
function sampleMetaFor(templateId: string, career: SampleCareer): object {
  const id = HAND_WRITTEN_IDS.find((known) => known === templateId);
  return (id && (CAREER_SAMPLES[id]?.(career) ?? FIXED_SAMPLES[id])) ?? {};
}
