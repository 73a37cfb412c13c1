import { afterCommit } from './commitScope.ts';

let listener: (() => void) | null = null;

/** Set once, since a career switch replaces the repositories. */
export function setActiveFlightListener(next: (() => void) | null): void {
  listener = next;
}

export function announceActiveFlightChange(): void {
  afterCommit(() => listener?.());
}
