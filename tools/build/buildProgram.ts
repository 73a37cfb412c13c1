import { existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { ensureResources } from './ensureResources.ts';
import { readBuildSettings } from './environment.ts';
import { fingerprint } from './fingerprint.ts';
import { DIST, SOURCES } from './paths.ts';

const STAMP = join(DIST, 'sources.sha256');

/** Brings resources/ and dist/ up to date. */
export async function buildProgram({ forRelease = false } = {}): Promise<void> {
  const settings = readBuildSettings();
  await ensureResources({ forRelease });

  const sources = fingerprint(SOURCES, JSON.stringify(settings));
  if (existsSync(STAMP) && readFileSync(STAMP, 'utf8') === sources) return;
  console.log('Building Velantra…');
  rmSync(STAMP, { force: true });
  // Loaded only now, so that an ordinary start does not pay for the bundler.
  const { build } = await import('vite');
  const { mainConfig, pageConfig, preloadConfig } = await import('./viteConfigs.ts');
  await build(pageConfig(settings));
  await build(mainConfig(settings));
  await build(preloadConfig());
  writeFileSync(STAMP, sources);
}
