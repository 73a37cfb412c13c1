import { join, resolve } from 'node:path';

/** A development build keeps its careers apart from the player's own. */
export function userDataFolder(appDataDir: string, isDevelopment: boolean): string {
  if (!isDevelopment) return join(appDataDir, 'Velantra');
  return process.env.VL_USER_DATA ? resolve(process.env.VL_USER_DATA) : join(appDataDir, 'velantra');
}
