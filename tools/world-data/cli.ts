/*
 * Brings the world data up to date from the command line; --force is optional, and failure sets
 * exit code 1.
 */
import { parseArgs } from 'node:util';
import { errorMessage } from '#shared/errorMessage.ts';
import { ensureWorldData } from './ensureWorldData.ts';

try {
  const { values } = parseArgs({ options: { force: { type: 'boolean', default: false } } });
  await ensureWorldData({ force: values.force });
} catch (error) {
  console.error(`[world-data] ${errorMessage(error)}`);
  process.exitCode = 1;
}
