import type { ViewId } from '#shared/navigation.ts';
import { lazyView, type View } from './routing/lazyView.tsx';

/** The page of each view, as `lazyView(load, propsFrom)`. A view without an entry leaves the page area empty. */
export const VIEWS: Partial<Record<ViewId, View>> = {
  'live-flight': lazyView(
    () => import('#renderer/screens/live/LiveFlightPage.tsx').then((m) => m.LiveFlightPage),
    () => ({}),
  ),
  charter: lazyView(
    () => import('#renderer/screens/charter/CharterPage.tsx').then((m) => m.CharterPage),
    ({ navigate, onAccepted, payload }) => ({
      onAccepted,
      onGoToLiveFlight: () => navigate('live-flight'),
      initialAirportFilter: payload.flightsAirportFilter,
    }),
  ),
  training: lazyView(
    () => import('#renderer/screens/training/TrainingPage.tsx').then((m) => m.TrainingPage),
    ({ navigate, payload }) => ({
      onGoToLiveFlight: () => navigate('live-flight'),
      initialGroupKey: payload.trainingGroupKey,
    }),
  ),
  flights: lazyView(
    () => import('#renderer/screens/schedule/FlightsPage.tsx').then((m) => m.FlightsPage),
    ({ navigate, onAccepted }) => ({
      onAccepted,
      onGoToLiveFlight: () => navigate('live-flight'),
      onGoToTraining: () => navigate('training'),
    }),
  ),
  contracts: lazyView(
    () => import('#renderer/screens/contracts/ContractsPage.tsx').then((m) => m.ContractsPage),
    ({ pilot, navigate, payload }) => ({ pilot, navigate, initialSignAirlineId: payload.signAirlineId }),
  ),
  airlines: lazyView(
    () => import('#renderer/screens/airlines/AirlinesPage.tsx').then((m) => m.AirlinesPage),
    ({ navigate, payload }) => ({ navigate, initialAirlineId: payload.selectedAirlineId }),
  ),
  airports: lazyView(
    () => import('#renderer/screens/airports/AirportsPage.tsx').then((m) => m.AirportsPage),
    ({ pilot, navigate, payload }) => ({ pilot, navigate, initialSelectedIcao: payload.selectedAirportIcao }),
  ),
};
