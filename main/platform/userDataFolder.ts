import { join, resolve } from 'node:path';

/** Windows and macOS take the two names for one folder: there only `VL_USER_DATA` keeps a development build apart. */
export function userDataFolder(appDataDir: string, isDevelopment: boolean): string {
  if (!isDevelopment) return join(appDataDir, 'Velantra');
  return process.env.VL_USER_DATA ? resolve(process.env.VL_USER_DATA) : join(appDataDir, 'velantra');
}
