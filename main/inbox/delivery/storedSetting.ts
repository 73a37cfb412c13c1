import type { z } from 'zod';
import type { Repositories } from '#main/store/repositories.ts';
import { readJsonDocument } from '#main/store/sqlite/storedJson.ts';
import type { SettingKey } from '#shared/settings/settings.ts';

/** The JSON kept in a setting; null when it is empty, unparsable or of the wrong shape. */
export function readStoredSetting<T>(repos: Repositories, key: SettingKey, schema: z.ZodType<T>): T | null {
  return schema.safeParse(readJsonDocument(repos.settings.get(key))).data ?? null;
}
