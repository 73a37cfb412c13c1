export type FollowUpTrigger =
  | { kind: 'immediate' }
  | { kind: 'delayMs'; ms: number }
  | { kind: 'afterCurrentSchedule' }
  | { kind: 'onEvent'; event: string };

/** A delivery queued for later. */
export interface PendingFollowUp {
  id: string;
  templateId: string;
  trigger: FollowUpTrigger;
  condition: string | null;
  /** Handed to the template when the follow-up fires. */
  meta: Record<string, unknown>;
  createdAt: number;
}
