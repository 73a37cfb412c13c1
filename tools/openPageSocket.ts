import { once } from 'node:events';
import { WebSocket } from 'ws';
import { SOCKET_PATH, TOKEN_FRAGMENT } from '#api/browserShell.ts';

/** Spends a launch address as a browser would, and opens the page's socket. */
export async function openPageSocket(launchAddress: string): Promise<WebSocket> {
  const { host, origin } = new URL(launchAddress);
  const { headers } = await fetch(launchAddress, { redirect: 'manual' });
  const [cookie = ''] = headers.get('set-cookie')?.split(';') ?? [];
  const token = headers.get('location')?.split(TOKEN_FRAGMENT)[1];
  const socket = new WebSocket(`ws://${host}${SOCKET_PATH}`, token, { origin, headers: { cookie } });
  await once(socket, 'open');
  return socket;
}
