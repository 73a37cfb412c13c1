import { existsSync } from 'node:fs';
import { join } from 'node:path';
import type { BuildSettings } from '#shared/settings/buildSettings.ts';
import { ROOT } from './paths.ts';

const VARIABLES: Record<keyof BuildSettings, string> = {
  publisher: 'PUBLISHER',
  websiteUrl: 'WEBSITE_URL',
  bridgeUrl: 'BRIDGE_URL',
  esriKey: 'ESRI_KEY',
  updateFeedUrl: 'UPDATE_FEED_URL',
  careerLibraryUrl: 'CAREER_LIBRARY_URL',
  feedbackUrl: 'FEEDBACK_URL',
  feedbackApiKey: 'FEEDBACK_API_KEY',
  analyticsUrl: 'ANALYTICS_URL',
  analyticsAppId: 'ANALYTICS_APP_ID',
  archiveKeyMaterial: 'ARCHIVE_KEY_MATERIAL',
};

/** The build settings that the environment, or else `.env`, gives a value. */
export function readBuildSettings(): Partial<BuildSettings> {
  const file = join(ROOT, '.env');
  if (existsSync(file)) process.loadEnvFile(file);
  const values = Object.entries(VARIABLES).map(([setting, variable]) => [setting, process.env[variable]?.trim()]);
  return Object.fromEntries(values.filter(([, value]) => value));
}

/** The page is not given the keys that only the main process uses. */
export function forPage({
  feedbackApiKey,
  archiveKeyMaterial,
  ...rest
}: Partial<BuildSettings>): Partial<BuildSettings> {
  return rest;
}
