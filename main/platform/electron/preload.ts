/*
 * Gives the isolated page its `api` object, so that it reaches the main process without holding
 * `ipcRenderer` itself.
 */
import { contextBridge, ipcRenderer } from 'electron';
import { createApi, type Transport } from '#api/createApi.ts';

const transport: Transport = {
  request: (channel, args) => ipcRenderer.invoke(channel, ...args),
  subscribe(channel, listener) {
    // Kept in a constant because `off` needs the very function given to `on`.
    const forward = (_event: unknown, ...payload: unknown[]) => listener(...payload);
    ipcRenderer.on(channel, forward);
    return () => void ipcRenderer.off(channel, forward);
  },
};

try {
  contextBridge.exposeInMainWorld('api', createApi(transport, { platform: process.platform, windowControls: true }));
} catch (error) {
  console.error(error);
}
