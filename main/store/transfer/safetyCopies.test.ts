/*
 * Runs copyBeforeReset against a test career and compares the backup folder with the returned
 * paths. One case lets the export succeed, the other makes it fail so that the plain database copy
 * is taken instead.
 */
import { readdirSync, rmdirSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { expect, test } from 'vitest';
import { careerFiles } from '../careerFile.ts';
import { createTestPilot, openTestCareer } from '../testing/testCareer.ts';
import { readPilotSummary, withCareerFile } from './pilotSummary.ts';
import { copyBeforeReset } from './safetyCopies.ts';

test('a reset copy needs a pilot, and the three newest are kept', () => {
  const { repos } = openTestCareer({ world: 'small' });
  expect(copyBeforeReset(repos)).toBeNull();
  createTestPilot(repos);
  const written = Array.from({ length: 4 }, () => basename(copyBeforeReset(repos) ?? ''));
  // Four copies less the first leave three. The comparison also needs stamped names to sort in the
  // order they were written.
  expect(readdirSync(careerFiles().backups).sort()).toEqual(written.slice(1));
});

test('a career that cannot be exported is copied as it is, and pushes out no archive', () => {
  const { shell, repos } = openTestCareer({ world: 'small' });
  createTestPilot(repos);
  const archive = basename(copyBeforeReset(repos) ?? '');
  const scratch = join(shell.userDataDir, 'transfer');
  rmdirSync(scratch);
  // With a file at this path, the mkdirSync in withScratch throws, so keepCopy falls back to a .db
  // copy.
  writeFileSync(scratch, 'a file where the folder should be');
  const copies = Array.from({ length: 4 }, () => copyBeforeReset(repos) ?? '');
  expect(withCareerFile(copies[3] ?? '', readPilotSummary)?.name).toBe('Ada Reyes');
  const kept = readdirSync(careerFiles().backups).filter((name) => /\.(db|vlcareer)$/.test(name));
  expect(kept.sort()).toEqual([archive, ...copies.slice(1).map((copy) => basename(copy))]);
});
