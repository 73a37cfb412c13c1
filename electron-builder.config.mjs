import { existsSync } from 'node:fs';

if (existsSync('.env')) process.loadEnvFile('.env');
const feed = process.env.UPDATE_FEED_URL?.trim();
if (feed && !feed.startsWith('https://')) throw new Error('UPDATE_FEED_URL must be an HTTPS address.');
const publisher = process.env.PUBLISHER?.trim();

/** @type {import('electron-builder').Configuration} */
export default {
  appId: 'com.velantra',
  productName: 'Velantra',
  // The installer and the program's file properties name the author as their company.
  extraMetadata: publisher ? { author: { name: publisher } } : {},
  directories: { output: 'release' },
  icon: 'resources/icon.png',
  files: ['dist/main/**', 'dist/page/**', '!dist/main/browser.js', '!node_modules/better-sqlite3/{deps,src}/**'],
  extraResources: [{ from: 'resources', to: 'resources', filter: ['**/*', '!**/.*'] }],
  asarUnpack: [
    'node_modules/better-sqlite3/**/*.node',
    // Run by the Windows script host, which cannot read the archive.
    'node_modules/regedit/vbs/**',
    // Its licence lets the player replace it.
    'node_modules/node-simconnect/**',
  ],
  // The SQLite binding ships Node-API binaries for every platform.
  npmRebuild: false,
  electronFuses: {
    // Or any local program could run its own code under this one's name.
    runAsNode: false,
    enableNodeCliInspectArguments: false,
    // Changing a fuse breaks the signature without which Apple silicon starts nothing.
    resetAdHocDarwinSignature: true,
  },
  // Without a feed no update configuration is written, and the program reports updates as unsupported.
  publish: feed ? { provider: 'generic', url: feed } : null,
  win: { target: 'nsis' },
  mac: {
    // The updater installs from the zip.
    target: ['dmg', 'zip'],
    category: 'public.app-category.simulation-games',
    extendInfo: {
      NSLocalNetworkUsageDescription: 'Velantra looks for your simulator PC on the local network.',
      NSBonjourServices: ['_velantra._tcp'],
    },
  },
  linux: { target: 'AppImage', category: 'Game' },
  // The default runtime needs libfuse 2, which current distributions no longer install.
  toolsets: { appimage: '1.0.3' },
};
