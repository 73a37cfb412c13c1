/*
 * Runs the whole benchmark: it plays the careers into a temporary folder, takes the four measures
 * and prints their figures as a table or as JSON. The measures are awaited one after another, so
 * that none of them adds load to another's timings.
 */
import '#tools/build/applySettings.ts';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { prepareCareers } from './careers/prepareCareers.ts';
import { type Figures, printTable } from './figures.ts';
import { measureCompletion } from './measures/completion.ts';
import { measureLongFlight } from './measures/longFlight.ts';
import { measureStart } from './measures/start.ts';
import { measureViews } from './measures/views.ts';

const { values } = parseArgs({ options: { json: { type: 'boolean' } } });
const folder = mkdtempSync(join(tmpdir(), 'velantra-bench-'));
// Exit handlers cannot wait for promises, hence the synchronous removal. It also runs when a
// measure throws.
process.once('exit', () => rmSync(folder, { recursive: true, force: true, maxRetries: 3 }));

const careers = await prepareCareers(folder);
const { startRatio, startGrowth } = await measureStart(careers);
const { frameP99Ms, frameGrowth, mainRssMb } = await measureLongFlight(careers);
const { completeGrowth } = await measureCompletion(careers);
const { slowestViewMs, viewGrowth, livePageCpuPercent } = await measureViews(careers);

const figures: Figures = {
  startRatio,
  startGrowth,
  frameP99Ms,
  frameGrowth,
  completeGrowth,
  slowestViewMs,
  viewGrowth,
  livePageCpuPercent,
  mainRssMb,
};
// Three significant digits are kept: 1.23456 becomes 1.23. The measures print to the same output,
// so the JSON is its last line.
if (values.json)
  console.log(
    JSON.stringify(figures, (_, value) => (typeof value === 'number' ? Number(value.toPrecision(3)) : value)),
  );
else printTable(figures);
