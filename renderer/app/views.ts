import type { ViewId } from '#shared/navigation.ts';
import { lazyView, type View } from './routing/lazyView.tsx';

/** The page of each view, as `lazyView(load, propsFrom)`. A view without an entry leaves the page area empty. */
export const VIEWS: Partial<Record<ViewId, View>> = {
  'live-flight': lazyView(
    () => import('#renderer/screens/live/LiveFlightPage.tsx').then((m) => m.LiveFlightPage),
    () => ({}),
  ),
  flights: lazyView(
    () => import('#renderer/screens/schedule/FlightsPage.tsx').then((m) => m.FlightsPage),
    ({ navigate, onAccepted }) => ({
      onAccepted,
      onGoToLiveFlight: () => navigate('live-flight'),
      onGoToTraining: () => navigate('training'),
    }),
  ),
};
