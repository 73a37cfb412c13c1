import './theme.css';
import { StrictMode } from 'react';
import { createRoot } from 'react-dom/client';
import { App } from './app/App.tsx';
import { ErrorBoundary } from './app/crash/ErrorBoundary.tsx';
import { Providers } from './app/Providers.tsx';
import { ShellDialogs } from './app/ShellDialogs.tsx';
import { cleanIpcError } from './data/cleanIpcError.ts';

window.addEventListener('unhandledrejection', ({ reason }) => {
  console.error('[renderer] unhandled rejection:', cleanIpcError(reason), reason);
});

const root = document.getElementById('root');
if (!root) throw new Error('The page has no root element.');

createRoot(root).render(
  <StrictMode>
    <ErrorBoundary>
      <Providers>
        <App />
      </Providers>
    </ErrorBoundary>
    {/* Outside the boundary: the exit guard must still be able to ask its question over the crash screen. */}
    <ShellDialogs />
  </StrictMode>,
);
