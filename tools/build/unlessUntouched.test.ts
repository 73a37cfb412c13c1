/*
 * Takes `unlessUntouched` through a series of changes in one temporary folder. After each change
 * the first call must do the work and the second must skip it. The cases build on one another's
 * files, so their order matters.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { unlessUntouched } from './unlessUntouched.ts';

test('work is done again exactly when a source, an output or a setting has changed, or it failed', async () => {
  const folder = mkdtempSync(join(process.env.VL_TEST_FOLDER ?? tmpdir(), 'build-'));
  const [sources, output] = [join(folder, 'sources'), join(folder, 'output')];
  const work = { inputs: [sources], outputs: [output], settings: '', stampFile: join(folder, 'stamp') };
  const edit = (name: string, text: string) => writeFileSync(join(sources, name), text);
  const ran = async (meanwhile = () => {}) => {
    let didRun = false;
    await unlessUntouched(work, async () => {
      didRun = true;
      meanwhile();
      writeFileSync(output, 'built');
    });
    return didRun;
  };
  mkdirSync(sources);

  const changes = {
    'a new source': () => edit('a.ts', '1'),
    'an edit': () => edit('a.ts', '12'),
    'a removed source': () => rmSync(join(sources, 'a.ts')),
    'a removed output': () => rmSync(output),
    'a setting': () => Object.assign(work, { settings: 'other' }),
    'an edit during the run': () => {
      edit('b.ts', '1');
      // The source changes once the work has begun, so what this run made may be stale and the
      // next call must work again.
      return ran(() => edit('b.ts', '12'));
    },
    'a failed run': () => {
      edit('c.ts', '1');
      // The failure must reach the caller and must not count as done: the next call still has to
      // do the work.
      return expect(unlessUntouched(work, () => Promise.reject(new Error('No.')))).rejects.toThrow('No.');
    },
  };
  for (const [name, change] of Object.entries(changes)) {
    await change();
    expect([await ran(), await ran()], name).toEqual([true, false]);
  }
});
