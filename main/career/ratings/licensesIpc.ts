/*
 * Exposes the licence shop to the user interface through three channels: list the store, propose a
 * check ride and file it. The arguments are described by zod schemas, and the work is left to the
 * career functions.
 */
import { z } from 'zod';
import { broadcast } from '#main/platform/broadcast.ts';
import { handle } from '#main/platform/handle.ts';
import type { Repositories } from '#main/store/repositories.ts';
import type { CareerInbox } from '../ports.ts';
import { acceptCheckride } from './acceptCheckride.ts';
import { getLicenseStore } from './licenseStore.ts';
import { planCheckride } from './planCheckride.ts';

const planArgs = z.object({
  groupKey: z.string(),
  aircraftCode: z.string().optional(),
  excludeIcaos: z.array(z.string()).optional(),
});

/**
 * Leaving out dropActiveFlight means false, so displacing a flight takes an explicit yes.
 */
const acceptInput = z.object({
  groupKey: z.string(),
  aircraftCode: z.string(),
  arrivalIcao: z.string(),
  dropActiveFlight: z.boolean().default(false),
});

export function registerLicensesIpc(repos: Repositories, inbox: Pick<CareerInbox, 'onCheckrideAccepted'>): void {
  handle('licenses:list-store', [], () => getLicenseStore(repos));
  handle('licenses:plan-checkride', [planArgs], (args) => planCheckride(repos, args));
  handle('licenses:accept-checkride', [acceptInput], (input) => {
    const flight = acceptCheckride(repos, input, inbox);
    // Comes after the filing, so a refusal that throws announces no change.
    broadcast('active-flight:changed');
    return flight;
  });
}
