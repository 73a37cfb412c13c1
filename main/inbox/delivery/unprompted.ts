import { z } from 'zod';
import type { Repositories } from '#main/store/repositories.ts';
import {
  INBOX_AMBIENT_MAX_PER_DAY,
  INBOX_AMBIENT_MAX_SPACING_MS,
  INBOX_AMBIENT_MIN_SPACING_MS,
} from '#shared/balancing/inbox/pacing.ts';
import { DAY_MS } from '#shared/math/durations.ts';
import { isWaiting } from '#shared/math/isWaiting.ts';
import { pickRandom, randomBetween } from '#shared/random/Rng.ts';
import { ambientTemplates, isAmbientTemplate, triggeredTemplates } from '../templates/registry.ts';
import type { InboxTemplate, TriggerEvent } from '../templates/template.ts';
import type { Mailroom } from './Mailroom.ts';
import { readStoredSetting } from './storedSetting.ts';

const paceSchema = z.object({ lastAt: z.number().catch(0), gapMs: z.number().catch(INBOX_AMBIENT_MIN_SPACING_MS) });

/** Lets one piece of background news through, when the gap since the last one and the daily ceiling allow. */
export function maybeGenerateAmbient(mailroom: Mailroom): void {
  const { repos, now } = mailroom;
  const pace = readAmbientPace(repos);
  if (pace && isWaiting(pace.lastAt, pace.gapMs, now)) return;
  if (ambientCountToday(mailroom) < INBOX_AMBIENT_MAX_PER_DAY) generateAmbient(mailroom);
}

export function generateAmbient(mailroom: Mailroom): boolean {
  if (!deliverOneOf(mailroom, ambientTemplates())) return false;
  writeAmbientPace(mailroom.repos, mailroom.now);
  return true;
}

function readAmbientPace(repos: Repositories) {
  return readStoredSetting(repos, 'inbox.ambient_pace', paceSchema);
}

/** The next gap is drawn now and stored, so that a restart keeps the rhythm. */
function writeAmbientPace(repos: Repositories, now: number): void {
  const gapMs = randomBetween(INBOX_AMBIENT_MIN_SPACING_MS, INBOX_AMBIENT_MAX_SPACING_MS);
  repos.settings.set('inbox.ambient_pace', JSON.stringify({ lastAt: now, gapMs }));
}

/** Deleted stories count, and so do those that an event triggered. */
function ambientCountToday({ repos, now }: Mailroom): number {
  return repos.inbox.templatesDeliveredBetween(now - DAY_MS, now).filter(isAmbientTemplate).length;
}

/** At most one story for an event. It skips the ambient pacing, but not its own cooldown. */
export function deliverTriggered(mailroom: Mailroom, event: TriggerEvent): void {
  const lucky = triggeredTemplates(event).filter(({ triggers }) => {
    const chance = triggers?.find((trigger) => trigger.event === event)?.chance;
    return chance === undefined || Math.random() < chance;
  });
  if (lucky.length > 0) deliverOneOf(mailroom, lucky);
}

function deliverOneOf(mailroom: Mailroom, templates: readonly InboxTemplate[]): boolean {
  const ctx = mailroom.context();
  if (!ctx) return false;
  const template = pickRandom(
    templates.filter((each) => each.isEligible(ctx) && !mailroom.withinCooldown(each.id, each.cooldownMs)),
  );
  if (template) mailroom.deliver(template, ctx);
  return template !== undefined;
}
