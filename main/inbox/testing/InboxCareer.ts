/*
 * Sets up a running test program with one pilot, and gives inbox tests short ways to act on it and
 * read the outcome. `startInboxCareer` is the way in: it lets the first mail arrive, then empties
 * the feed and the record of pushes, so a test sees just what it causes itself. After that, time
 * moves through `syncAfter` and `logFlight`, which set the mocked clock.
 */
import { vi } from 'vitest';
import { requirePilot } from '#main/career/pilot/currentPilot.ts';
import { startTestApp, type TestApp } from '#main/host/testing/testApp.ts';
import { createTestPilot } from '#main/store/testing/testCareer.ts';
import type { FlightLogInsert } from '#shared/flights/flightLog.ts';
import type { InboxItem } from '#shared/inbox/inboxItem.ts';
import { HOUR_MS, MINUTE_MS } from '#shared/math/durations.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { INBOX_TEMPLATES_BY_ID } from '../templates/registry.ts';
import type { InboxTemplate } from '../templates/template.ts';
import type { TemplateId } from '../templates/templateIds.ts';

/** The whole program with a solvent pilot at London who has had the welcome mail, and a seeded random source. */
export async function startInboxCareer(pilot: Parameters<typeof createTestPilot>[1] = {}): Promise<InboxCareer> {
  const app = await startTestApp();
  // The spread comes last, so a test that passes its own `money` replaces the default.
  createTestPilot(app.repos, { money: 20_000, ...pilot });
  const career = new InboxCareer(app);
  await career.syncAfter(0);
  app.inbox.clear();
  // Empties the array in place, so whoever already holds a reference to it sees it emptied too.
  app.shell.pushes.length = 0;
  return career;
}

export class InboxCareer {
  readonly app: TestApp;
  readonly repos: TestApp['repos'];
  readonly request: TestApp['request'];

  constructor(app: TestApp) {
    this.app = app;
    this.repos = app.repos;
    this.request = app.request;
  }

  /**
   * Read from the store on each use, so it reflects a new employer or level at once.
   */
  get pilot(): Pilot {
    return requirePilot(this.repos);
  }

  /** The template's items in the feed, oldest first. */
  items(templateId: TemplateId): InboxItem[] {
    return this.app.inbox
      .list()
      .filter((item) => item.templateId === templateId)
      .reverse();
  }

  newest(templateId: TemplateId): InboxItem {
    // `items` puts the oldest first, so the last one is the newest.
    const item = this.items(templateId).at(-1);
    if (!item) throw new Error(`No ${templateId} is in the feed.`);
    return item;
  }

  /** The meta of the template's waiting mail, oldest first. */
  queued(templateId: TemplateId): Record<string, unknown>[] {
    return this.repos.inbox
      .listPending()
      .filter((pending) => pending.templateId === templateId)
      .map(({ meta }) => meta);
  }

  spawn(templateId: TemplateId): InboxItem {
    this.app.inbox.spawnFromTemplate(templateId);
    return this.newest(templateId);
  }

  /**
   * The clock has to move before the request, so that the sync sees the new time. Advancing the
   * timers by 0 then runs what is already due and lets pending promises settle, without moving
   * time further. This needs fake timers to be on.
   */
  async syncAfter(ms: number): Promise<void> {
    vi.setSystemTime(Date.now() + ms);
    await this.request('inbox:sync');
    await vi.advanceTimersByTimeAsync(0);
  }

  /** Employs the pilot without the inbox hearing of it. */
  employ(icao = 'KLM'): number {
    const airline = this.repos.airlines.findByIcao(icao);
    if (!airline) throw new Error(`The world data has no ${icao}.`);
    // Writes to the store directly and raises no game event.
    this.repos.pilot.signWithAirline(airline.id, null);
    return airline.id;
  }

  /** Logs an unremarkable flight, and reports its completion twice: no rule may answer it a second time. */
  logFlight(flight: Partial<FlightLogInsert> = {}): void {
    // A minute passes first, so flights logged one after another have different arrival times.
    vi.setSystemTime(Date.now() + MINUTE_MS);
    const { id: pilotId, currentAirlineId: airlineId, level } = this.pilot;
    this.repos.flightLog.insert({
      pilotId,
      airlineId,
      departureIcao: 'EGLL',
      arrivalIcao: 'EHAM',
      aircraftCode: 'C172',
      actualDepartureAt: Date.now() - HOUR_MS,
      actualArrivalAt: Date.now(),
      blockMinutes: 60,
      scoreTotal: 75,
      landingRateFpm: -250,
      payout: 900,
      pilotLevelAtCompletion: level,
      ...flight,
    });
    this.app.inbox.onGameEvent('flightCompleted');
    this.app.inbox.onGameEvent('flightCompleted');
  }
}

/**
 * Throws for an unregistered id, so a test stops there instead of failing later on undefined.
 */
export function templateOf(templateId: TemplateId): InboxTemplate {
  const template = INBOX_TEMPLATES_BY_ID.get(templateId);
  if (!template) throw new Error(`${templateId} is not registered.`);
  return template;
}

/**
 * Stands in for a dependency that breaks. The return type `never` lets it replace a function of
 * any return type.
 */
export function fail(): never {
  throw new Error('broken');
}
