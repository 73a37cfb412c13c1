import { type ComponentType, lazy, type ReactNode } from 'react';
import type { ViewPayload } from '#shared/navigation.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import type { Navigate } from './navigation.ts';

/** What the shell can hand a page. */
export interface ViewInputs {
  pilot: Pilot;
  /** Empty when the navigation carried none. */
  payload: ViewPayload;
  navigate: Navigate;
  /** Reloads the active flight and then opens the live-flight page, which so finds the new flight. */
  onAccepted: () => Promise<void>;
}

export type View = (inputs: ViewInputs) => ReactNode;

/** A page whose code is fetched on the first visit, with the properties that it takes from the shell. */
export function lazyView<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  propsFrom: (inputs: ViewInputs) => NoInfer<Props>,
): View {
  const Page: ComponentType<Props> = lazy(async () => ({ default: await load() }));
  return (inputs) => <Page {...propsFrom(inputs)} />;
}
