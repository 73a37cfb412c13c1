import { readdirSync } from 'node:fs';
import { basename } from 'node:path';
import { expect, test } from 'vitest';
import { careerFiles } from '../careerFile.ts';
import { createTestPilot, openTestCareer } from '../testing/testCareer.ts';
import { backupBeforeReset } from './safetyCopies.ts';

test('a reset copy needs a pilot, and the three newest are kept', () => {
  const { repos } = openTestCareer({ world: 'small' });
  expect(backupBeforeReset(repos)).toBeNull();
  createTestPilot(repos);
  const written = Array.from({ length: 4 }, () => basename(backupBeforeReset(repos) ?? ''));
  expect(readdirSync(careerFiles().backups).sort()).toEqual(written.slice(1));
});
