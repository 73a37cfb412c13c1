/*
 * Stores a follow-up under a fresh random id, which is why callers hand it over without one.
 */
import { randomUUID } from 'node:crypto';
import type { Repositories } from '#main/store/repositories.ts';
import type { PendingFollowUp } from '#shared/inbox/followUp.ts';

export function enqueuePending(repos: Repositories, followUp: Omit<PendingFollowUp, 'id'>): void {
  repos.inbox.insertPending({ id: randomUUID(), ...followUp });
}
