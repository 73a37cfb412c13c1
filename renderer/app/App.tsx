import { usePilot } from '#renderer/data/pilot/PilotProvider.tsx';
import { AppShell } from './AppShell.tsx';
import { ErrorState } from './ErrorState.tsx';
import { LoadingScreen } from './LoadingScreen.tsx';
import { TitleBar } from './titleBar/TitleBar.tsx';

function Screen() {
  const { pilot, isLoading, error } = usePilot();
  if (isLoading && !pilot) return <LoadingScreen />;
  if (error) return <ErrorState message={error.message} />;
  if (!pilot) return null;
  // Another pilot gets a fresh shell, with none of the old one's dialogs.
  return <AppShell key={`${pilot.id}-${pilot.createdAt}`} pilot={pilot} />;
}

/** The whole window: the title bar, and under it whatever the state of the career calls for. */
export function App() {
  return (
    <div className="flex h-dvh flex-col overflow-hidden">
      <TitleBar />
      <div className="relative min-h-0 flex-1">
        <Screen />
      </div>
    </div>
  );
}
