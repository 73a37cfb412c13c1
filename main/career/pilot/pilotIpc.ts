/*
 * Registers the channels through which the pilot is read, created, edited, employed and reset,
 * along with the manual adjusters. Each handler lists the schemas for its arguments and leaves the
 * larger jobs to other modules. Reads answer null, zero or an empty list while there is no pilot.
 * Handlers that adjust an existing pilot read the row again after writing, so the reply shows what
 * is stored.
 */
import { z } from 'zod';
import { handle } from '#main/platform/handle.ts';
import { backUpNewPilot } from '#main/store/backups.ts';
import { SET_UP_KEY } from '#main/store/installation/AppState.ts';
import { recordMoneyChange } from '#main/store/ledger.ts';
import type { Repositories } from '#main/store/repositories.ts';
import { createPilotInputSchema } from '#shared/pilot/createPilotInputSchema.ts';
import { judgeApplication } from '../airlines/application.ts';
import { applyToAirline, changeAirlineBase, resignFromAirline } from '../airlines/employment.ts';
import type { CareerInbox } from '../ports.ts';
import { lifetimeBlockMinutes } from './currentPilot.ts';
import { recordLevelUps } from './progression.ts';
import { resetPilot } from './resetPilot.ts';
import { setupPilot } from './setupPilot.ts';

/**
 * Leaving out `clearPortrait` keeps the portrait, as it defaults to false.
 */
const profileUpdate = z.object({
  name: z.string(),
  avatarId: z.string().nullable(),
  nationality: z.string().nullable(),
  homeBaseIcao: z.string(),
  clearPortrait: z.boolean().default(false),
});

/**
 * Serves airline ids as well as signed changes, so zero and negative numbers pass.
 */
const wholeNumber = z.number().int();

export function registerPilotIpc(repos: Repositories, inbox: CareerInbox): void {
  registerProfileChannels(repos);
  registerEmploymentChannels(repos, inbox);
  registerAdjusters(repos);
}

function registerProfileChannels(repos: Repositories): void {
  handle('pilot:get', [], () => repos.pilot.get());

  handle('pilot:flight-minutes', [], () => {
    const pilot = repos.pilot.get();
    return pilot ? lifetimeBlockMinutes(repos, pilot) : 0;
  });

  handle('pilot:career-events', [], () => {
    const pilot = repos.pilot.get();
    return pilot ? repos.careerEvent.listForPilot(pilot.id) : [];
  });

  handle('pilot:create', [createPilotInputSchema], (input) => {
    // A refused setup throws here, so neither the set-up mark nor the backup follows a failed
    // creation.
    const pilot = setupPilot(input, repos);
    repos.appState.set(SET_UP_KEY, '1');
    backUpNewPilot(repos);
    return pilot;
  });

  handle('pilot:reset', [], () => resetPilot(repos));

  handle('pilot:set-current-location', [z.string().nullable()], (icao) => {
    // Null skips the lookup and is stored as no location.
    if (icao !== null && !repos.airports.findByIcao(icao)) throw new Error(`Unknown airport: ${icao}`);
    repos.pilot.setCurrentLocation(icao);
    return repos.pilot.get();
  });

  handle('pilot:update-profile', [profileUpdate], (update) => {
    // Tested before the first write, so an unknown airport leaves the whole profile as it was.
    if (!repos.airports.findByIcao(update.homeBaseIcao)) throw new Error('Unknown home base airport');
    repos.pilot.updateProfile(update);
    if (update.clearPortrait) repos.pilot.setPortrait(null);
    return repos.pilot.get();
  });
}

function registerEmploymentChannels(repos: Repositories, inbox: CareerInbox): void {
  // The verdict is worked out before the inbox is called, and the inbox's answer becomes the
  // reply. Signing on is a separate request.
  handle('pilot:apply-for-airline', [wholeNumber], (airlineId) =>
    inbox.onAirlineApplication(airlineId, judgeApplication(repos, airlineId)),
  );

  handle('pilot:apply-airline', [wholeNumber, z.string().nullable().default(null)], (airlineId, baseIcao) => {
    const signed = applyToAirline(airlineId, baseIcao, repos);
    inbox.onGameEvent('airlineSigned');
    // The inbox may have paid a signing bonus.
    return repos.pilot.get() ?? signed;
  });

  handle('pilot:resign', [], () => {
    const resigned = resignFromAirline(repos);
    // Raised only once the resignation has gone through; the pilot is then read again in case the
    // inbox changed the row.
    inbox.onGameEvent('airlineResigned');
    return repos.pilot.get() ?? resigned;
  });

  handle('pilot:set-airline-base', [z.string()], (icao) => {
    changeAirlineBase(repos, icao);
    return repos.pilot.get();
  });

  handle('pilot:airline-history', [], () => {
    const pilot = repos.pilot.get();
    return pilot ? repos.airlineHistory.listForPilot(pilot.id) : [];
  });
}

/** Served by development builds only. */
function registerAdjusters(repos: Repositories): void {
  handle('pilot:adjust-money', [wholeNumber], (amount) => {
    const description = amount >= 0 ? 'Manual adjustment (debug)' : 'Manual deduction (debug)';
    // Booked through the ledger rather than set on the pilot, so the adjustment shows up among the
    // transactions.
    recordMoneyChange(repos, { amount, category: 'manual', description });
    return repos.pilot.get();
  });

  handle('pilot:adjust-xp', [wholeNumber], (delta) => {
    // The level before and after decides the timeline entries. A negative change adds none,
    // because the recorder only counts upwards.
    const before = repos.pilot.get();
    repos.pilot.adjustXp(delta);
    const after = repos.pilot.get();
    if (before && after) recordLevelUps(repos, before.level, after.level);
    return after;
  });

  // Unlike the XP adjuster, this one adds nothing to the timeline, even when a new grade is
  // reached.
  handle('pilot:adjust-reputation', [wholeNumber], (delta) => {
    repos.pilot.adjustReputation(delta);
    return repos.pilot.get();
  });
}
