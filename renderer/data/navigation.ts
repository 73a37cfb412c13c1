import { createContext, useCallback, useContext, useState } from 'react';
import type { ViewId, ViewPayload } from '#shared/navigation.ts';

export type Navigate = (view: ViewId, payload?: ViewPayload) => void;

export interface Visit {
  view: ViewId;
  payload: ViewPayload | undefined;
}

/** Every navigation makes a new `Visit`, so its identity tells two equal deep links apart. */
export const VisitContext = createContext<Visit | null>(null);

export function useNavigationState(initialView: ViewId): [Visit, Navigate] {
  const [visit, setVisit] = useState<Visit>({ view: initialView, payload: undefined });
  const navigate = useCallback<Navigate>((view, payload) => setVisit({ view, payload }), []);
  return [visit, navigate];
}

/**
 * Yields a page's payload value once for each navigation that reaches the page while it is shown, even for an equal
 * value, and never on its first render. Adopt it while rendering; an effect would not see it:
 *
 *     const linkedId = useDeepLink(initialItemId);
 *     if (linkedId !== undefined) setSelectedId(linkedId);
 */
export function useDeepLink<T>(value: T | null | undefined): T | undefined {
  const visit = useContext(VisitContext);
  const [seen, setSeen] = useState(visit);
  if (seen === visit) return undefined;
  setSeen(visit);
  return value ?? undefined;
}
