/*
 * Lays out the running career and connects its parts through one `navigate` function. The current
 * visit decides the page, the marked sidebar entry and the view that the tour and the careers hint
 * are told of. Hooks called here for their effects react to the inbox, key presses and pushed
 * messages, and they live as long as the shell. The result of a completed flight takes precedence
 * over the other overlays that are told to wait.
 */
import { useState } from 'react';
import { shellApi } from '#renderer/data/clients.ts';
import { useNavigationState } from '#renderer/data/navigation.ts';
import { useActiveFlight } from '#renderer/data/pilot/ActiveFlightProvider.tsx';
import { usePush } from '#renderer/data/usePush.ts';
import { TutorialOverlay } from '#renderer/features/tour/overlay/TutorialOverlay.tsx';
import { TutorialProvider } from '#renderer/features/tour/TutorialProvider.tsx';
import { MandatoryUpdateGate } from '#renderer/features/updates/MandatoryUpdateGate.tsx';
import { CareersHint } from '#renderer/screens/careers/hint/CareersHint.tsx';
import { LevelUpWatcher } from '#renderer/screens/profile/levelUp/LevelUpWatcher.tsx';
import type { ViewId } from '#shared/navigation.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { CompletionDialog } from './CompletionDialog.tsx';
import { CommandPalette } from './palette/CommandPalette.tsx';
import { useGlobalShortcuts } from './palette/useGlobalShortcuts.ts';
import { PageArea } from './routing/PageArea.tsx';
import { Sidebar } from './sidebar/Sidebar.tsx';
import { ToastStack } from './toasts/ToastStack.tsx';
import { useFlightCompletion } from './useFlightCompletion.ts';
import { useInboxSync } from './useInboxSync.ts';
import { useTutorialInputs } from './useTutorialInputs.ts';

/** The frame that the player lives in: the sidebar, the current page and the overlays of every page. */
export function AppShell({ pilot, initialView = 'dashboard' }: { pilot: Pilot; initialView?: ViewId }) {
  const [visit, navigate] = useNavigationState(initialView);
  // Opening state lives here because the shortcuts set it and the palette clears it; the palette
  // is unmounted in between, which drops its query.
  const [paletteOpen, setPaletteOpen] = useState(false);
  const activeFlight = useActiveFlight().data;
  const tutorialInputs = useTutorialInputs(pilot);
  const flightCompletion = useFlightCompletion(navigate);
  // Passed as `waiting` to the level-up watcher and the update gate, so that they know a flight
  // result is on screen. It turns false once `completion` is null again.
  const resultShown = flightCompletion.completion !== null;

  useInboxSync();
  useGlobalShortcuts({ navigate, openPalette: () => setPaletteOpen(true) });
  // A pushed 'debug' is never handed to `navigate`; it lands on the dashboard, while other views
  // pass unchanged.
  usePush(shellApi.onDebugNavigate, (view) => navigate(view === 'debug' ? 'dashboard' : view));

  return (
    <TutorialProvider view={visit.view} navigate={navigate} {...tutorialInputs}>
      <div className="flex h-full flex-col">
        <div className="flex min-h-0 flex-1">
          <Sidebar
            activeView={visit.view}
            onSelectView={(view) => navigate(view)}
            pilot={pilot}
            hasActiveFlight={activeFlight !== null}
          />
          <PageArea visit={visit} pilot={pilot} navigate={navigate} />
        </div>
        <LevelUpWatcher pilot={pilot} waiting={resultShown} />
        <TutorialOverlay />
        <CareersHint view={visit.view} onOpen={() => navigate('careers')} />
        <ToastStack navigate={navigate} />
        <MandatoryUpdateGate waiting={resultShown} />
        {paletteOpen && <CommandPalette navigate={navigate} onClose={() => setPaletteOpen(false)} />}
        <CompletionDialog {...flightCompletion} />
      </div>
    </TutorialProvider>
  );
}
