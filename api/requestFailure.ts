import { errorMessage } from '#shared/errorMessage.ts';

const WRAPPER = /Error invoking remote method '[^']*':\s*Error:\s*(.*)$/s;

/** What a shell makes of a handler's failure. The words are Electron's, so that every shell fails alike. */
export function wrapFailure(channel: string, failure: unknown): Error {
  return new Error(`Error invoking remote method '${channel}': ${String(failure)}`, { cause: failure });
}

/** Fails with the main process's own sentence, as the page shows it. */
export function throwUnwrapped(failure: unknown): never {
  const text = errorMessage(failure);
  throw new Error((WRAPPER.exec(text)?.[1] ?? text).trim(), { cause: failure });
}
