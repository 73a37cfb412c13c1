import { memo, Suspense, useDeferredValue, useEffect } from 'react';
import { type Navigate, type Visit, VisitContext } from '#renderer/data/navigation.ts';
import { useActiveFlight } from '#renderer/data/pilot/ActiveFlightProvider.tsx';
import { LoadingScreen } from '#renderer/ui/status/LoadingScreen.tsx';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { VIEWS } from '../views.ts';
import { preloadPages } from './preloadPages.ts';

interface PageProps {
  visit: Visit;
  pilot: Pilot;
  navigate: Navigate;
}

const Page = memo(function Page({ visit, pilot, navigate }: PageProps) {
  const { refetch } = useActiveFlight();

  async function onAccepted() {
    await refetch();
    navigate('live-flight');
  }

  return (
    <VisitContext value={visit}>
      {/* No flex column, which would lay the whole page out twice. */}
      <div data-view={visit.view} className="relative h-full animate-page-rise overflow-y-auto">
        {VIEWS[visit.view]?.({ pilot, payload: visit.payload ?? {}, navigate, onAccepted })}
      </div>
      {/* The page fades in from under this. Fading the page itself has all of it blended anew for every frame. */}
      <div className="pointer-events-none invisible absolute inset-0 animate-page-unveil bg-canvas opacity-0" />
    </VisitContext>
  );
});

/** Shows the current view. Another view starts from scratch; the same view keeps its state and gets the new payload. */
export function PageArea({ visit, ...inputs }: PageProps) {
  // The old page stays up while the code of the new one loads, so a first visit flashes no spinner. Only then:
  // a deferred page is drawn in slices, between which the old one is painted again, and starts over at any update.
  const deferred = useDeferredValue(visit);
  const shown = VIEWS[visit.view]?.lacksCode?.() ? deferred : visit;
  useEffect(preloadPages, []);
  return (
    <main className="relative min-w-0 flex-1 overflow-hidden">
      <Suspense fallback={<LoadingScreen />}>
        <Page key={shown.view} visit={shown} {...inputs} />
      </Suspense>
    </main>
  );
}
