/**
 * Tells when the browser shell's socket has opened again. The pushes of the time between are lost, so whatever mirrors
 * the main process loads anew. Electron's link cannot be lost.
 */
export function onReconnected(listener: () => void): () => void {
  return globalThis.window?.browserDesktop?.onReconnected(listener) ?? (() => {});
}
