import { errorMessage } from '#shared/errorMessage.ts';

const IPC_WRAPPER = /Error invoking remote method '[^']*':\s*Error:\s*(.*)$/s;

/** The main process's own sentence out of a failed request. */
export function cleanIpcError(error: unknown): string {
  const message = errorMessage(error);
  return (IPC_WRAPPER.exec(message)?.[1] ?? message).trim();
}
