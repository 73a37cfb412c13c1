import { useRef, useSyncExternalStore } from 'react';
import type { Navigate } from '#renderer/data/navigation.ts';
import { useSettings } from '#renderer/data/settings/SettingsProvider.tsx';
import { useTutorial } from '#renderer/features/tour/TutorialProvider.tsx';
import { useIsShown } from '#renderer/ui/dialog/useDialogOpen.ts';
import { isShortWindow } from '#renderer/ui/isShortWindow.ts';
import { useClearOfControls } from '#renderer/ui/useClearOfControls.ts';
import { SECOND_MS } from '#shared/math/durations.ts';
import { SETTINGS_DEFAULTS } from '#shared/settings/settings.ts';
import { useNotifications } from './NotificationsProvider.tsx';
import { ToastCard } from './ToastCard.tsx';

const DRAWN_TOASTS = 4;
/** Four would cover every figure of a boarding pass. */
const DRAWN_WHEN_SHORT = 2;

function watchWindowSize(onChange: () => void): () => void {
  window.addEventListener('resize', onChange);
  return () => window.removeEventListener('resize', onChange);
}

function useToastDurationMs(): number | null {
  const { get } = useSettings();
  if (get('notifications.persist_until_clicked') === 'on') return null;
  const stored = Number(get('notifications.toast_duration'));
  const seconds = Number.isFinite(stored) ? stored : Number(SETTINGS_DEFAULTS['notifications.toast_duration']);
  return Math.max(1, seconds) * SECOND_MS;
}

/**
 * Toasts wait, their time unspent, for the tour and for any dialog but one that fills the window: a briefing or a map
 * stays open through a flight, and the flight's advisories must still get through.
 */
function useToastsHeld(): boolean {
  const { step, justFinished } = useTutorial();
  const dialogUp = useIsShown('[aria-modal="true"]:not([data-size="full"])');
  return dialogUp || step !== null || justFinished;
}

export function ToastStack({ navigate }: { navigate: Navigate }) {
  const { toasts, dismissToast } = useNotifications();
  const durationMs = useToastDurationMs();
  const short = useSyncExternalStore(watchWindowSize, isShortWindow);
  const drawn = useToastsHeld() ? [] : toasts.slice(0, short ? DRAWN_WHEN_SHORT : DRAWN_TOASTS);
  const stackRef = useRef<HTMLElement>(null);
  useClearOfControls(stackRef, drawn.length > 0);

  // The region stays in the page while empty: a screen reader announces only what enters one that it already knows.
  return (
    <section
      ref={stackRef}
      aria-label="Notifications"
      aria-live="polite"
      className="pointer-events-none fixed right-5 bottom-5 z-2010 w-85 max-w-[calc(100vw-2.5rem)]"
    >
      <ul className="flex flex-col gap-2">
        {drawn.map((toast) => (
          <ToastCard
            key={toast.id}
            notification={toast}
            durationMs={durationMs}
            onDismiss={() => dismissToast(toast.id)}
            onOpen={() => {
              dismissToast(toast.id);
              navigate(toast.view, toast.payload);
            }}
          />
        ))}
      </ul>
    </section>
  );
}
