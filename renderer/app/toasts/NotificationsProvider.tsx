import { createContext, type ReactNode, useContext, useEffect, useMemo, useState } from 'react';
import { api } from '#renderer/data/api.ts';
import { listMail } from '#renderer/data/inbox/mailList.ts';
import type { ToastNotification } from './toast.ts';
import { watchToastSources } from './watchToastSources.ts';

interface Notifications {
  /** Newest first. */
  toasts: ToastNotification[];
  dismissToast: (id: string) => void;
}

const MAX_TOASTS = 6;
/** The mail is listed once for all who follow its changes. */
const SOURCES = { ...api, inbox: { ...api.inbox, list: listMail } };

const NotificationsContext = createContext<Notifications>({ toasts: [], dismissToast: () => undefined });

/** Collects toasts from the moment the page starts; they wait here until the shell is there to draw them. */
export function NotificationsProvider({ children }: { children: ReactNode }) {
  const [toasts, setToasts] = useState<ToastNotification[]>([]);

  useEffect(
    () =>
      watchToastSources(SOURCES, (content) => {
        const toast = { ...content, id: crypto.randomUUID() };
        setToasts((list) => [toast, ...list].slice(0, MAX_TOASTS));
      }),
    [],
  );

  const notifications = useMemo<Notifications>(
    () => ({ toasts, dismissToast: (id) => setToasts((list) => list.filter((toast) => toast.id !== id)) }),
    [toasts],
  );
  return <NotificationsContext value={notifications}>{children}</NotificationsContext>;
}

export function useNotifications(): Notifications {
  return useContext(NotificationsContext);
}
