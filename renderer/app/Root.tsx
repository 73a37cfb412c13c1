import { useState } from 'react';
import { App } from './App.tsx';
import { ErrorBoundary } from './crash/ErrorBoundary.tsx';
import { Providers } from './Providers.tsx';

/** The page: the open career, or the Careers page alone once the player has fled there from a failure. */
export function Root() {
  // Each escape gets a fresh boundary, and everything under it anew.
  const [escapes, setEscapes] = useState(0);
  const careersAlone = escapes > 0;
  const openCareers = () => setEscapes(escapes + 1);
  return (
    <ErrorBoundary key={escapes} onOpenCareers={openCareers}>
      <Providers careersAlone={careersAlone}>
        <App careersAlone={careersAlone} onOpenCareers={openCareers} />
      </Providers>
    </ErrorBoundary>
  );
}
