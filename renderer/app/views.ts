import { createElement } from 'react';
import { CareersPage } from '#renderer/screens/careers/CareersPage.tsx';
import { DashboardPage } from '#renderer/screens/dashboard/DashboardPage.tsx';
import type { ViewId } from '#shared/navigation.ts';
import { lazyView, type View } from './routing/lazyView.tsx';

/** The page of each view, as `lazyView(load, propsFrom)`. */
export const VIEWS: Record<ViewId, View> = {
  // These two are part of the first load: every start ends on the dashboard, and the setup gate shows the careers.
  dashboard: ({ pilot, navigate }) => createElement(DashboardPage, { pilot, navigate }),
  careers: ({ navigate }) => createElement(CareersPage, { onOpenLiveFlight: () => navigate('live-flight') }),
  logbook: lazyView(
    () => import('#renderer/screens/logbook/LogbookPage.tsx').then((m) => m.LogbookPage),
    ({ payload }) => ({ initialSelectedId: payload.selectedFlightLogId }),
  ),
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
      onGoToCharter: () => navigate('charter'),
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
  inbox: lazyView(
    () => import('#renderer/screens/inbox/InboxPage.tsx').then((m) => m.InboxPage),
    ({ navigate, payload }) => ({ navigate, initialItemId: payload.inboxItemId }),
  ),
  news: lazyView(
    () => import('#renderer/screens/news/NewsPage.tsx').then((m) => m.NewsPage),
    () => ({}),
  ),
  'operations-center': lazyView(
    () => import('#renderer/screens/operations/OperationsCenterPage.tsx').then((m) => m.OperationsCenterPage),
    ({ navigate }) => ({ navigate }),
  ),
  fleet: lazyView(
    () => import('#renderer/screens/fleet/FleetPage.tsx').then((m) => m.FleetPage),
    () => ({}),
  ),
  aircraft: lazyView(
    () => import('#renderer/screens/aircraft/AircraftPage.tsx').then((m) => m.AircraftPage),
    ({ payload }) => ({ initialAircraftCode: payload.selectedAircraftCode }),
  ),
  career: lazyView(
    () => import('#renderer/screens/profile/CareerPage.tsx').then((m) => m.CareerPage),
    ({ pilot, navigate, payload }) => ({
      pilot,
      navigate,
      initialTab: payload.careerTab,
      initialSpecialRouteId: payload.specialRouteId,
    }),
  ),
  finance: lazyView(
    () => import('#renderer/screens/finance/FinancePage.tsx').then((m) => m.FinancePage),
    () => ({}),
  ),
  help: lazyView(
    () => import('#renderer/screens/help/HelpPage.tsx').then((m) => m.HelpPage),
    () => ({}),
  ),
  settings: lazyView(
    () => import('#renderer/screens/settings/SettingsPage.tsx').then((m) => m.SettingsPage),
    ({ navigate, payload }) => ({ initialTab: payload.settingsTab, onOpenCareers: () => navigate('careers') }),
  ),
};
