import type { Page } from '@playwright/test';
import { SOCKET_PATH, type SocketMessage, type SocketRequest } from '#api/browserShell.ts';
import { wrapFailure } from '#api/requestFailure.ts';

export const REFUSAL = 'The career file could not be read.';

/** From the page's next load on, a request fails with `REFUSAL` for as long as its channel is in the set. */
export async function refuseRequests(page: Page): Promise<Set<string>> {
  const refused = new Set<string>();
  await page.routeWebSocket(
    ({ pathname }) => pathname === SOCKET_PATH,
    (socket) => {
      const program = socket.connectToServer();
      socket.onMessage((text) => {
        const { id, channel }: SocketRequest = JSON.parse(String(text));
        const { message } = wrapFailure(channel, new Error(REFUSAL));
        const refusal: SocketMessage = { kind: 'failure', id, message };
        if (refused.has(channel)) socket.send(JSON.stringify(refusal));
        else program.send(text);
      });
    },
  );
  return refused;
}
