import { type ComponentType, type ReactNode, use } from 'react';
import type { Navigate } from '#renderer/data/navigation.ts';
import type { ViewPayload } from '#shared/navigation.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';

/** What the shell can hand a page. */
export interface ViewInputs {
  pilot: Pilot;
  /** Empty when the navigation carried none. */
  payload: ViewPayload;
  navigate: Navigate;
  /** Reloads the active flight and then opens the live-flight page, which so finds the new flight. */
  onAccepted: () => Promise<void>;
}

export interface View {
  (inputs: ViewInputs): ReactNode;
  preload?: () => Promise<unknown>;
  lacksCode?: () => boolean;
}

/** A page whose code is fetched apart from the first load, with the properties that it takes from the shell. */
export function lazyView<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  propsFrom: (inputs: ViewInputs) => NoInfer<Props>,
): View {
  let loading: Promise<ComponentType<Props>> | undefined;
  let loaded: ComponentType<Props> | undefined;

  function preload() {
    loading ??= load().then((page) => {
      loaded = page;
      return page;
    });
    return loading;
  }

  // Not `lazy`, which suspends once even when the code is already there.
  function LazyPage(props: Props) {
    const Page = loaded ?? use(preload());
    return <Page {...props} />;
  }

  return Object.assign((inputs: ViewInputs) => <LazyPage {...propsFrom(inputs)} />, {
    preload,
    lacksCode: () => !loaded,
  });
}
