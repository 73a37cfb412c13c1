/**
 * Defines the career timeline's entries: a closed set of event kinds, the full entry, and a
 * smaller input shape.
 */
export type CareerEventType =
  | 'career_started'
  | 'first_flight'
  | 'level_up'
  | 'reputation_grade_up'
  | 'flight_hours_milestone'
  | 'airline_signed'
  | 'airline_resigned'
  | 'airline_terminated'
  | 'base_changed'
  | 'tier_unlocked'
  | 'license_earned'
  | 'goal_met';

/** One entry of the career timeline. */
export interface CareerEvent {
  id: number;
  type: CareerEventType;
  occurredAt: number;
  title: string;
  detail: string;
  meta: Record<string, unknown>;
}

/**
 * Only `type` and `title` are required; `id` is not part of the input.
 */
export type CareerEventInput = Pick<CareerEvent, 'type' | 'title'> &
  Partial<Pick<CareerEvent, 'occurredAt' | 'detail' | 'meta'>>;
