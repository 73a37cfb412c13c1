// The network as the updater's library sees it. The release feed is gone until the journey sets PUBLISHED_RELEASE.
import { EventEmitter } from 'node:events';
import { existsSync, mkdirSync, symlinkSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { Readable } from 'node:stream';
import { ROOT } from '#tools/build/paths.ts';
import { net } from './standIn.ts';

/** The folder of an installed program, whose updater knows its feed. */
export function installWithFeed(): void {
  const resourcesPath = join(process.env.STAND_IN_HOME ?? '', 'installed');
  if (!existsSync(resourcesPath)) {
    mkdirSync(resourcesPath);
    symlinkSync(join(ROOT, 'resources'), join(resourcesPath, 'resources'), 'junction');
    writeFileSync(join(resourcesPath, 'app-update.yml'), 'provider: generic\nurl: https://updates.test\n');
  }
  Object.assign(process, { resourcesPath });
  // On Linux only an AppImage updates itself.
  process.env.APPIMAGE = process.execPath;
  Object.assign(net, { request });
}

function request() {
  const sent = new EventEmitter();
  return Object.assign(sent, { abort() {}, end: () => void setImmediate(() => sent.emit('response', answer())) });
}

function answer() {
  const { PUBLISHED_RELEASE } = process.env;
  if (PUBLISHED_RELEASE) return Object.assign(Readable.from([PUBLISHED_RELEASE]), { statusCode: 200, headers: {} });
  return { statusCode: 404, statusMessage: '', headers: { 'content-length': '548' } };
}
