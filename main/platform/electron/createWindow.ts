import { join } from 'node:path';
import { app, BrowserWindow, type BrowserWindowConstructorOptions, screen } from 'electron';
import type { WindowHooks } from '../shell.ts';

/** The main window, sandboxed and isolated, and held to its own page. */
export function createWindow(hooks: WindowHooks, iconPath: string): BrowserWindow {
  // Windows lets a window be larger than the screen, and this one's buttons would lie beyond its edge.
  const { width, height } = screen.getPrimaryDisplay().workAreaSize;
  const window = new BrowserWindow({
    show: false,
    center: true,
    width: Math.min(1920, width),
    height: Math.min(1080, height),
    minWidth: 1024,
    minHeight: 640,
    backgroundColor: '#020617',
    autoHideMenuBar: true,
    ...frameOptions(iconPath),
    webPreferences: { preload: join(import.meta.dirname, 'preload.cjs'), sandbox: true, contextIsolation: true },
  });
  window.once('ready-to-show', () => window.show());
  window.webContents.once('did-finish-load', () => hooks.loaded());
  reloadLostPage(window, hooks);
  askBeforeClosing(window, hooks);
  limitPermissions(window);

  const developmentPage = app.isPackaged ? undefined : process.env.VL_PAGE_URL;
  confineNavigation(window, hooks, developmentPage);
  const loading = developmentPage
    ? window.loadURL(developmentPage)
    : window.loadFile(join(import.meta.dirname, '../page/index.html'));
  loading.catch((error) => console.error('[window] the page did not load:', error));
  if (process.env.VL_DEVTOOLS === '1') window.webContents.openDevTools({ mode: 'right' });
  return window;
}

function frameOptions(icon: string): BrowserWindowConstructorOptions {
  if (process.platform === 'darwin') return { titleBarStyle: 'hiddenInset', trafficLightPosition: { x: 12, y: 10 } };
  return { frame: false, ...(process.platform === 'linux' && { icon }) };
}

// Without a page the window has no buttons. A page that is lost again within a minute would only go on being lost.
function reloadLostPage(window: BrowserWindow, hooks: WindowHooks): void {
  let lastReload = Number.NEGATIVE_INFINITY;
  window.webContents.on('render-process-gone', (_event, { reason }) => {
    hooks.pageGone(reason);
    if (performance.now() - lastReload < 60_000) return;
    lastReload = performance.now();
    // Not from within this notice, while the old process is still being cleared away.
    setImmediate(() => {
      if (!window.isDestroyed()) window.webContents.reload();
    });
  });
}

// Electron wants its answer at once, so every close is held back and repeated once the question is answered.
function askBeforeClosing(window: BrowserWindow, hooks: WindowHooks): void {
  let allowed = false;
  window.on('close', async (event) => {
    if (allowed) return;
    event.preventDefault();
    allowed = await hooks.mayClose();
    setImmediate(() => {
      if (allowed && !window.isDestroyed()) window.close();
    });
  });
}

// Without handlers Electron grants everything, to the embedded remote frame too. The page only ever copies text.
function limitPermissions({ webContents: { session } }: BrowserWindow): void {
  const isGranted = (permission: string, { isMainFrame }: { isMainFrame: boolean }) =>
    isMainFrame && permission === 'clipboard-sanitized-write';
  session.setPermissionCheckHandler((_contents, permission, _origin, asker) => isGranted(permission, asker));
  session.setPermissionRequestHandler((_contents, permission, answer, asker) => answer(isGranted(permission, asker)));
}

function confineNavigation({ webContents }: BrowserWindow, hooks: WindowHooks, developmentPage?: string): void {
  webContents.setWindowOpenHandler(({ url }) => {
    hooks.linkFollowed(url, 'window-open');
    return { action: 'deny' };
  });
  webContents.on('will-navigate', (event) => {
    const isDevelopmentPage = developmentPage && URL.parse(event.url)?.origin === new URL(developmentPage).origin;
    if (isDevelopmentPage || event.url === webContents.getURL()) return;
    event.preventDefault();
    hooks.linkFollowed(event.url, 'will-navigate');
  });
}
