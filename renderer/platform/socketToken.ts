import { TOKEN_FRAGMENT } from '#api/browserShell.ts';

const STORAGE_KEY = 'vl-socket-token';

function launchToken(): string | null {
  return location.hash.startsWith(TOKEN_FRAGMENT) ? location.hash.slice(TOKEN_FRAGMENT.length) : null;
}

/** The token that the launch put in the address or, after a reload, the one that this origin has kept. */
export function socketToken(): string | null {
  return launchToken() ?? localStorage.getItem(STORAGE_KEY);
}

/** Called once the socket is open, so that a link with a made-up token cannot replace the good one. */
export function keepSocketToken(): void {
  const token = launchToken();
  if (token === null) return;
  try {
    localStorage.setItem(STORAGE_KEY, token);
  } catch (failure) {
    // The token stays in the address, where a reload still finds it.
    console.warn('[socket] the token could not be stored:', failure);
    return;
  }
  // The rest of the address admits a reload, for which Firefox withholds the cookie if a file led to the page.
  history.replaceState(null, '', location.pathname + location.search);
}
