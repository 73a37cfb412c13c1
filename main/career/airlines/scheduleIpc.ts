/*
 * Registers the calls through which a roster is read, previewed, accepted and shortened by
 * skipping. A preview must come before an acceptance, because accepting commits the very build
 * held in memory and does not generate another.
 */
import { z } from 'zod';
import { handle } from '#main/platform/handle.ts';
import type { Repositories } from '#main/store/repositories.ts';
import { DEFAULT_SCHEDULE_PREFS } from '#shared/airlines/schedulePrefs.ts';
import type { CareerInbox } from '../ports.ts';
import { type BuiltSchedule, buildScheduleForCurrentAirline, commitSchedule } from './buildSchedule.ts';
import { skipLeg } from './legStates.ts';

/** A preference that is missing or makes no sense takes its default. */
const orElse = <Value extends string | number | null>(schema: z.ZodType<Value, Value>, value: Value) =>
  schema.default(value).catch(value);

/**
 * Each field falls back on its own, so an unknown length takes its default while a valid leg count
 * beside it stands. The leg count is only checked to be a number, not held to a range.
 */
const schedulePrefs = z.object({
  aircraftCode: orElse(z.string().nullable(), DEFAULT_SCHEDULE_PREFS.aircraftCode),
  length: orElse(z.enum(['short', 'medium', 'long', 'mix']), DEFAULT_SCHEDULE_PREFS.length),
  startHubIcao: orElse(z.string().nullable(), DEFAULT_SCHEDULE_PREFS.startHubIcao),
  legCount: orElse(z.number(), DEFAULT_SCHEDULE_PREFS.legCount),
  pattern: orElse(z.enum(['open', 'hub-focused', 'out-and-back']), DEFAULT_SCHEDULE_PREFS.pattern),
});

export function registerScheduleIpc(repos: Repositories, inbox: CareerInbox): void {
  // Every build draws differently, so the block on show is kept here until the player takes it.
  let preview: BuiltSchedule | null = null;

  handle('schedule:get', [], () => repos.airlineSchedule.get());

  handle('schedule:preview', [schedulePrefs], (prefs) => {
    // A build that yields null also replaces the earlier preview, so there is then nothing to
    // accept.
    preview = buildScheduleForCurrentAirline(repos, prefs);
    return preview?.schedule ?? null;
  });

  handle('schedule:accept', [], () => {
    if (!preview) throw new Error('That roster is no longer on the table. Generate a new one and take that.');
    // The pilot may have resigned or changed airline since the preview was made.
    if (repos.pilot.get()?.currentAirlineId !== preview.schedule.airlineId) {
      preview = null;
      throw new Error('You are no longer with the airline that block belongs to.');
    }
    const schedule = commitSchedule(repos, preview);
    // Cleared only once the commit has succeeded, so a commit that throws leaves the preview to be
    // tried again, while a second acceptance is refused.
    preview = null;
    inbox.onGameEvent('scheduleChanged');
    return schedule;
  });

  handle('schedule:skip-leg', [z.number().int()], (legIndex) => skipLeg(repos, legIndex));
}
