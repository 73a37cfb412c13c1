import { createElement, type ReactNode } from 'react';
import { ActiveFlightProvider } from '#renderer/data/pilot/ActiveFlightProvider.tsx';
import { CrewPoolProvider } from '#renderer/data/pilot/CrewPoolProvider.tsx';
import { HangarProvider } from '#renderer/data/pilot/HangarProvider.tsx';
import { PilotProvider } from '#renderer/data/pilot/PilotProvider.tsx';
import { SettingsProvider } from '#renderer/data/settings/SettingsProvider.tsx';
import { SimProvider } from '#renderer/data/sim/SimProvider.tsx';
import { WorldDataProvider } from '#renderer/data/world/WorldDataProvider.tsx';
import { TravelProvider } from '#renderer/features/travel/TravelProvider.tsx';
import { ConfirmProvider } from '#renderer/ui/dialog/ConfirmProvider.tsx';
import { NotificationsProvider } from './toasts/NotificationsProvider.tsx';

/** From the outside in. The order matters: a provider may read the ones before it. */
const PROVIDERS = [
  SettingsProvider,
  WorldDataProvider,
  PilotProvider,
  CrewPoolProvider,
  HangarProvider,
  ActiveFlightProvider,
  SimProvider,
  NotificationsProvider,
  TravelProvider,
  ConfirmProvider,
];

/** The Careers page does without these, and what they hold of the open career may be what failed. */
const IN_CAREER_ONLY = new Set([CrewPoolProvider, NotificationsProvider, TravelProvider]);

export function Providers({ careersAlone, children }: { careersAlone: boolean; children: ReactNode }) {
  const providers = PROVIDERS.filter((provider) => !(careersAlone && IN_CAREER_ONLY.has(provider)));
  return providers.reduceRight((inner, Provider) => createElement(Provider, null, inner), children);
}
