import { join } from 'node:path';
import tailwind from '@tailwindcss/vite';
import react from '@vitejs/plugin-react';
import { type InlineConfig, normalizePath, type Plugin } from 'vite';
import { CONTENT_POLICY } from '#main/platform/contentPolicy.ts';
import type { BuildSettings } from '#shared/settings/buildSettings.ts';
import { forPage } from './environment.ts';
import { firstLoadChunks, preloadApp } from './firstLoadChunks.ts';
import { licenseNotices } from './licenseNotices.ts';
import { DIST, ROOT } from './paths.ts';

function common(settings: Partial<BuildSettings>): InlineConfig {
  return {
    configFile: false,
    envDir: false,
    publicDir: false,
    logLevel: 'warn',
    define: { 'globalThis.VELANTRA_BUILD': JSON.stringify(settings) },
  };
}

const contentPolicy: Plugin = {
  name: 'content-policy',
  apply: 'build',
  transformIndexHtml: () => [
    { tag: 'meta', attrs: { 'http-equiv': 'Content-Security-Policy', content: CONTENT_POLICY } },
  ],
};

/** The favicon lies outside the page's root, which the development server reaches only under `/@fs/`. */
const servedFavicon: Plugin = {
  name: 'served-favicon',
  apply: 'serve',
  transformIndexHtml: (html) => html.replace('../src/assets', normalizePath(join('/@fs', ROOT, 'src/assets'))),
};

export function pageConfig(settings: Partial<BuildSettings>): InlineConfig {
  return {
    ...common(forPage(settings)),
    root: join(ROOT, 'renderer'),
    base: './',
    plugins: [licenseNotices, react(), tailwind(), contentPolicy, preloadApp, servedFavicon],
    build: {
      outDir: join(DIST, 'page'),
      emptyOutDir: true,
      target: 'esnext',
      reportCompressedSize: false,
      chunkSizeWarningLimit: 1500,
      rolldownOptions: { output: { codeSplitting: { groups: firstLoadChunks() } } },
    },
  };
}

/**
 * Packages stay outside the bundle: one is native, and one's licence wants it replaceable. Zod goes in, since loading
 * its hundred files would take longer than loading the program.
 */
export function mainConfig(settings: Partial<BuildSettings>): InlineConfig {
  const input = {
    browser: join(ROOT, 'main/platform/browser/entry.ts'),
    electron: join(ROOT, 'main/platform/electron/entry.ts'),
  };
  return {
    ...common(settings),
    root: ROOT,
    ssr: { noExternal: ['zod'] },
    build: { ssr: true, outDir: join(DIST, 'main'), emptyOutDir: true, target: 'esnext', rolldownOptions: { input } },
  };
}

/** A sandboxed preload script must be one CommonJS file. */
export function preloadConfig(): InlineConfig {
  return {
    ...common({}),
    root: ROOT,
    build: {
      ssr: join(ROOT, 'main/platform/electron/preload.ts'),
      outDir: join(DIST, 'main'),
      emptyOutDir: false,
      rolldownOptions: { output: { format: 'cjs', entryFileNames: 'preload.cjs' } },
    },
  };
}
