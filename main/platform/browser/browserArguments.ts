/** The command line that makes a Chromium browser show one address as an app window, with a profile of its own. */
export function appWindowArguments(address: string, profileDir: string): string[] {
  return [
    `--app=${address}`,
    `--user-data-dir=${profileDir}`,
    // On Linux the desktop lists the window under this name.
    '--class=Velantra',
    '--no-first-run',
    '--no-default-browser-check',
    '--disable-background-networking',
    '--disable-component-update',
    '--disable-sync',
    '--disable-features=Translate',
    '--hide-crash-restore-bubble',
    // On Linux the browser would otherwise ask for the password of a locked keyring, and show nothing before it has it.
    '--password-store=basic',
    // Started as administrator or in a compatibility mode on Windows, the browser would restart itself without our pipe.
    '--do-not-de-elevate',
    '--edge-skip-compat-layer-relaunch',
    // Chromium refuses to start as root with its sandbox on.
    ...(process.getuid?.() === 0 ? ['--no-sandbox'] : []),
  ];
}
