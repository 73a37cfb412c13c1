import { createServer } from 'node:http';
import { LOOPBACK, listenOnLoopback } from '#tools/fake-sim/wire/loopback.ts';
import type { Careers } from '../careers/prepareCareers.ts';
import { BenchBrowser } from '../rig/BenchBrowser.ts';
import { BuiltProgram } from '../rig/BuiltProgram.ts';
import { median } from '../statistics.ts';

const ROUNDS = 7;
const EMPTY_PAGE = '<!doctype html><div data-view="dashboard"></div>';

/** The two launches take turns, so that both meet the same load. */
export async function measureStart({ young }: Careers): Promise<{ startRatio: number }> {
  const server = createServer((_, response) =>
    response.writeHead(200, { 'Content-Type': 'text/html' }).end(EMPTY_PAGE),
  );
  const { port, close } = await listenOnLoopback(server, 0);
  const [programMs, emptyMs]: [number[], number[]] = [[], []];
  for (let round = 0; round < ROUNDS; round++) {
    programMs.push(await launchProgram(young));
    emptyMs.push(await launchBrowser(young, `http://${LOOPBACK}:${port}`, Date.now()));
  }
  await close();
  console.log(
    `Launch: ${programMs.map(Math.round).join(', ')} ms; an empty page: ${emptyMs.map(Math.round).join(', ')} ms`,
  );
  return { startRatio: median(programMs) / median(emptyMs) };
}

/** The browser starts once the program is ready for it, as the program's own window does. */
async function launchProgram(userDataDir: string): Promise<number> {
  const startedAt = Date.now();
  await using program = new BuiltProgram(userDataDir);
  return await launchBrowser(userDataDir, await program.launchAddress, startedAt);
}

async function launchBrowser(userDataDir: string, address: string, startedAt: number): Promise<number> {
  await using browser = await BenchBrowser.open(userDataDir, address);
  return (await browser.whenDrawn('dashboard')).at - startedAt;
}
