/*
 * Links the page to the main process through the socket: pushed messages drive banners, the wake
 * lock and the list of open dialogs, while focus changes and clicks on outside links are sent
 * back. The window listeners are never removed, so a second call of actAsDesktop would double
 * them.
 */
import { browserShell, type PageDialog } from '#api/browserShell.ts';
import { bindFamily } from '#api/createApi.ts';
import type { DesktopNotification } from '#api/desktop.ts';
import type { SocketTransport } from './SocketTransport.ts';

export type BrowserDesktop = ReturnType<typeof actAsDesktop>;

const warn = (what: string) => (error: unknown) => console.warn(`[shell] ${what}:`, error);

/** Does in the page what Electron does natively: banners, keeping the display awake, focus reports and outside links. */
export function actAsDesktop(transport: SocketTransport) {
  const shell = bindFamily(browserShell, transport);

  let dialogs: PageDialog[] = [];
  shell.onDialogs((open) => {
    dialogs = open;
  });
  shell.onNotify(showBanner);
  shell.onKeepAwake(keepAwakeSwitch());

  const reportFocus = () => shell.reportFocus(document.hasFocus()).catch(warn('focus not reported'));
  addEventListener('focus', reportFocus);
  addEventListener('blur', reportFocus);
  // A report sent before the socket is open would be rejected, so the first one waits for the
  // greeting.
  void transport.facts.then(reportFocus);
  transport.onReconnected(reportFocus);

  addEventListener('click', (event) => {
    // A click may land on an element inside the link, hence the search upwards.
    const link = event.target instanceof Element ? event.target.closest('a[href]') : null;
    if (event.defaultPrevented || !(link instanceof HTMLAnchorElement) || link.origin === location.origin) return;
    event.preventDefault();
    shell.followLink(link.href).catch(warn('link not opened'));
  });

  const { onReconnected, isLost, onLossChanged } = transport;
  // `openDialogs` is a function because each push replaces the array; a copied reference would go
  // stale.
  return { ...shell, onReconnected, isLost, onLossChanged, openDialogs: () => dialogs };
}

async function showBanner({ title, body }: DesktopNotification): Promise<void> {
  if ('Notification' in window && (await Notification.requestPermission()) === 'granted')
    new Notification(title, { body });
}

function keepAwakeSwitch(): (on: boolean) => void {
  let wanted = false;
  let held: WakeLockSentinel | undefined;
  const apply = async () => {
    await held?.release();
    held = wanted && !document.hidden ? await navigator.wakeLock.request('screen') : undefined;
  };
  let applying = Promise.resolve();
  const sync = () => {
    // Chaining keeps two quick switches from overlapping, and `apply` reads `wanted` when its turn
    // comes, so the last value wins. The catch keeps one failure from blocking the later turns.
    applying = applying.then(apply).catch(warn('the display cannot be kept awake'));
  };
  // The browser takes the lock away whenever the page is hidden.
  document.addEventListener('visibilitychange', sync);
  return (on) => {
    wanted = on;
    sync();
  };
}
