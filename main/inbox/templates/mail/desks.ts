/*
 * Describes who a letter comes from: fixed desks that templates spread into their message, and a
 * builder for named colleagues.
 */
import { APP_SENDER_ORG } from '#shared/inbox/appSender.ts';
import type { Sender } from '../template.ts';

export const APP_SENDER: Sender = { sender: APP_SENDER_ORG, senderOrg: APP_SENDER_ORG };
export const DISPATCH_DESK: Sender = { senderDept: 'dispatch', senderOrg: 'Dispatch' };
export const FLIGHT_OPS_DESK: Sender = { senderDept: 'flight-ops', senderOrg: 'Flight Operations' };
export const SAFETY_DESK: Sender = { senderDept: 'safety', senderOrg: 'Safety & Standards' };

/** A colleague writes under their own name and face, so nobody is cast. */
export function colleagueSender(name: string, role: string, portrait: string | null | undefined): Sender {
  // Spreading a null, undefined or empty portrait adds nothing, so senderPortrait is absent and
  // not present with an empty value.
  return { sender: name, senderOrg: role, ...(portrait && { senderPortrait: portrait }) };
}
