import type { Api } from '#api/createApi.ts';
import type { InboxItem } from '#shared/inbox/inboxItem.ts';
import { HOUR_MS, MINUTE_MS } from '#shared/math/durations.ts';
import type { ToastContent } from './toast.ts';

export interface ToastSources {
  inbox: Pick<Api['inbox'], 'onChanged' | 'onDelivered'> & { list: (channel: 'mail') => Promise<InboxItem[]> };
  occ: Pick<Api['occ'], 'onMessage'>;
  transactions: Pick<Api['transactions'], 'onRecorded'>;
  pilot: Pick<Api['pilot'], 'onReputationChanged'>;
  updates: Pick<Api['updates'], 'onStatus'>;
}

type Raise = (toast: ToastContent) => void;
type Stop = () => void;

const EXPIRY_WARN_MS = HOUR_MS;
const EXPIRY_POLL_MS = MINUTE_MS;

function expiryToast({ id, subject, status, expiresAt }: InboxItem, now: number): ToastContent | null {
  if (expiresAt === null || (status !== 'unread' && status !== 'read')) return null;
  const remaining = expiresAt - now;
  if (remaining <= 0 || remaining > EXPIRY_WARN_MS) return null;
  const body = `${subject} · ${Math.max(1, Math.round(remaining / MINUTE_MS))} min left`;
  return { kind: 'expiry', title: 'Expiring soon', body, view: 'inbox', payload: { inboxItemId: id } };
}

/** Warns once about each mail that is in its last hour. */
function watchMailExpiry(inbox: ToastSources['inbox'], raise: Raise): Stop {
  const warned = new Set<string>();
  let stopped = false;

  async function check() {
    // A failed look is made up for by the next one.
    const mail = await inbox.list('mail').catch(() => []);
    if (stopped) return;
    const now = Date.now();
    for (const item of mail) {
      const toast = expiryToast(item, now);
      if (!toast || warned.has(item.id)) continue;
      warned.add(item.id);
      raise(toast);
    }
  }

  void check();
  const unsubscribe = inbox.onChanged(check);
  const timer = setInterval(check, EXPIRY_POLL_MS);
  return () => {
    stopped = true;
    unsubscribe();
    clearInterval(timer);
  };
}

/** Announces each downloaded version once. A mandatory update has its own gate. */
function watchUpdates(updates: ToastSources['updates'], raise: Raise): Stop {
  let announced: string | null = null;
  return updates.onStatus(({ phase, newVersion, mandatory }) => {
    if (phase !== 'downloaded' || !newVersion || mandatory || newVersion === announced) return;
    announced = newVersion;
    const body = `Version ${newVersion} installs on restart`;
    raise({ kind: 'update', title: 'Update ready', body, view: 'settings', payload: { settingsTab: 'account' } });
  });
}

/** Everything that raises a toast. */
export function watchToastSources({ inbox, occ, transactions, pilot, updates }: ToastSources, raise: Raise): Stop {
  const stops = [
    inbox.onDelivered(({ id, channel, subject }) => {
      if (channel !== 'mail') return;
      raise({ kind: 'mail', title: 'New mail', body: subject, view: 'inbox', payload: { inboxItemId: id } });
    }),
    occ.onMessage((messages) => {
      for (const { title, body } of messages) raise({ kind: 'occ', title, body, view: 'operations-center' });
    }),
    transactions.onRecorded(({ amount, description }) => {
      if (amount > 0) raise({ kind: 'money', title: 'Money received', body: description, amount, view: 'finance' });
    }),
    pilot.onReputationChanged(({ delta, reputationAfter }) => {
      if (delta <= 0) return;
      raise({
        kind: 'reputation',
        title: `Reputation +${delta}`,
        body: `Now at ${reputationAfter}/100`,
        view: 'career',
      });
    }),
    watchUpdates(updates, raise),
    watchMailExpiry(inbox, raise),
  ];
  return () => {
    for (const stop of stops) stop();
  };
}
