import './theme.css';
import { StrictMode } from 'react';
import { createRoot } from 'react-dom/client';
import { errorMessage } from '#shared/errorMessage.ts';
import { Root } from './app/Root.tsx';
import { ShellDialogs } from './app/ShellDialogs.tsx';

window.addEventListener('unhandledrejection', ({ reason }) => {
  console.error('[renderer] unhandled rejection:', errorMessage(reason), reason);
});

const root = document.getElementById('root');
if (!root) throw new Error('The page has no root element.');

createRoot(root, {
  // React has drawn the page after all. What keeps failing ends at the crash screen.
  onRecoverableError: (error) => console.warn('[renderer] drawn at the second attempt:', error),
}).render(
  <StrictMode>
    <Root />
    {/* Outside the boundary: the exit guard must still be able to ask its question over the crash screen. */}
    <ShellDialogs />
  </StrictMode>,
);
