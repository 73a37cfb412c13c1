/*
 * Checks the import rules by running the real linter on a throwaway project. Each row of the table
 * becomes a file with a single import, the linter runs once over them all, and its findings are
 * then matched to the rows by path. A row whose refusal is null must produce no finding.
 */
import { spawnSync } from 'node:child_process';
import { copyFileSync, mkdirSync, mkdtempSync, readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { expect, test } from 'vitest';
import { ROOT } from './build/paths.ts';

/** A file, what it imports, and how the linter's refusal begins. */
const IMPORTS: [file: string, source: string, refusal: string | null][] = [
  ['renderer/screens/inbox/a.ts', '#renderer/screens/news/x.ts', 'No screen imports another'],
  ['renderer/screens/inbox/b.ts', '../news/x.ts', 'Write this import with its alias'],
  ['renderer/screens/inbox/list/c.ts', '../../news/x.ts', 'Write this import with its alias'],
  ['renderer/screens/inbox/list/d.ts', '../x.ts', null],
  ['renderer/screens/inbox/e.ts', '#renderer/app/x.ts', 'This layer of renderer/'],
  ['renderer/features/tour/a.ts', '#renderer/screens/news/x.ts', 'This layer of renderer/'],
  ['renderer/ui/a.ts', '#renderer/features/tour/x.ts', 'This layer of renderer/'],
  ['renderer/app/a.ts', '#renderer/screens/news/x.ts', null],
  ['renderer/features/cabin/a.ts', '#renderer/features/briefing/x.ts', 'So that no two features'],
  ['renderer/features/briefing/a.ts', '#renderer/features/cabin/x.ts', null],
  ['renderer/data/a.ts', '#main/store/x.ts', 'shared/ lies below api/'],
  ['renderer/data/b.ts', 'node:fs', 'This code runs in the page'],
  ['shared/pilot/a.ts', '#api/x.ts', 'shared/ lies below api/'],
  ['main/host/a.ts', '#renderer/ui/x.ts', 'shared/ lies below api/'],
  ['main/host/b.ts', 'electron', 'Only the Electron shell'],
  ['main/platform/electron/a.ts', 'electron', null],
  ['main/sim/a.ts', '#main/monitoring/x.ts', 'This area of main/'],
  ['main/monitoring/a.ts', '#main/sim/x.ts', null],
  ['main/store/testing/a.ts', '#main/host/x.ts', null],
  ['main/platform/browser/entry.ts', '#main/host/x.ts', null],
  ['e2e/support/a.ts', '#renderer/ui/x.ts', null],
  ['a.config.ts', '#renderer/ui/x.ts', null],
];

test('the linter refuses the imports that cross a layer the wrong way, and no others', () => {
  // Named like one of the project's own folders, which the rules must not mistake it for.
  const project = join(mkdtempSync(join(process.env.VL_TEST_FOLDER ?? tmpdir(), 'imports-')), 'main');
  // Only the importing file is written, not its target, so the rules have just the two paths to
  // judge by.
  for (const [file, source] of IMPORTS) {
    mkdirSync(dirname(join(project, file)), { recursive: true });
    writeFileSync(join(project, file), `import '${source}';\n`);
  }
  copyFileSync(join(ROOT, 'imports.grit'), join(project, 'imports.grit'));
  // Only the plugins are carried over, so the project's other linter settings have no part in the
  // result.
  const { plugins } = JSON.parse(readFileSync(join(ROOT, 'biome.json'), 'utf8'));
  writeFileSync(join(project, 'biome.json'), JSON.stringify({ plugins }));

  const biome = join(ROOT, 'node_modules/@biomejs/biome/bin/biome');
  const options = { cwd: project, encoding: 'utf8' } as const;
  // The exit status is not looked at, since many of the rows are meant to be refused.
  const { stdout } = spawnSync(process.execPath, [biome, 'lint', '--reporter=github'], options);
  // Windows paths get forward slashes, to match the table.
  const findings = stdout.replaceAll('\\', '/').split('\n');
  for (const [file, , refusal] of IMPORTS) {
    // Matches by substring, so no row's path may be contained in another's, or it would collect
    // that row's findings too.
    const found = findings.filter((line) => line.includes(file));
    // The whole list is compared: a refused import needs exactly one finding, with the expected
    // text in it. The path is passed as the message, to show which row failed.
    expect(found, file).toEqual(refusal ? [expect.stringContaining(refusal)] : []);
  }
});
