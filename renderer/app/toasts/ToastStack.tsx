import { useSettings } from '#renderer/data/settings/SettingsProvider.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { SECOND_MS } from '#shared/math/durations.ts';
import { SETTINGS_DEFAULTS } from '#shared/settings/settings.ts';
import type { Navigate } from '../routing/navigation.ts';
import { useNotifications } from './NotificationsProvider.tsx';
import { ToastCard } from './ToastCard.tsx';

const DRAWN_TOASTS = 4;

function useToastDurationMs(): number | null {
  const { get } = useSettings();
  if (get('notifications.persist_until_clicked') === 'on') return null;
  const stored = Number(get('notifications.toast_duration'));
  const seconds = Number.isFinite(stored) ? stored : Number(SETTINGS_DEFAULTS['notifications.toast_duration']);
  return Math.max(1, seconds) * SECOND_MS;
}

interface ToastStackProps {
  navigate: Navigate;
  /** A debrief is open. Its flight has just raised toasts, which must leave the buttons at its foot free. */
  overDebrief: boolean;
}

export function ToastStack({ navigate, overDebrief }: ToastStackProps) {
  const { toasts, dismissToast } = useNotifications();
  const durationMs = useToastDurationMs();

  // The region stays in the page while empty: a screen reader announces only what enters one that it already knows.
  return (
    <section
      aria-label="Notifications"
      aria-live="polite"
      className={cx(
        'pointer-events-none fixed right-5 bottom-5 z-2010 w-85 max-w-[calc(100vw-2.5rem)]',
        overDebrief && 'bottom-28',
      )}
    >
      <ul className="flex flex-col gap-2">
        {toasts.slice(0, DRAWN_TOASTS).map((toast) => (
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
