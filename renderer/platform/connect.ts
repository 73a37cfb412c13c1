import { type Api, createApi } from '#api/createApi.ts';
import { actAsDesktop, type BrowserDesktop } from './browserDesktop.ts';
import { SocketTransport } from './SocketTransport.ts';

declare global {
  interface Window {
    api: Api;
    /** Only in the browser shell. */
    browserDesktop?: BrowserDesktop;
  }
}

/** Electron publishes `api` before the page runs; in a browser the page opens the socket and publishes it itself. */
export async function connect(): Promise<void> {
  if (window.api) return;
  const transport = new SocketTransport();
  window.browserDesktop = actAsDesktop(transport);
  window.api = createApi(transport, await transport.facts);
}
