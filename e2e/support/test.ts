import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { test as base, chromium, expect, type Page } from '@playwright/test';
import type { Api } from '#api/createApi.ts';
import { findBrowser } from '#main/platform/browser/findBrowser.ts';
import { FakeSim } from '#tools/fake-sim/FakeSim.ts';
import { FakeInternet } from './FakeInternet.ts';
import { Program, type ProgramOptions } from './Program.ts';
import { Simulator } from './Simulator.ts';

declare global {
  interface Window {
    api: Api;
  }
}

/** The program on a data folder of its own, shown in the test's page. */
export class App {
  readonly userDataDir = mkdtempSync(join(tmpdir(), 'velantra-journey-'));
  readonly internet = new FakeInternet(this.userDataDir);
  page: Page;
  #options: ProgramOptions = {};
  #program: Program | null = null;

  constructor(page: Page) {
    this.page = page;
  }

  get output(): string {
    return this.#program?.output ?? '';
  }

  get exited(): Promise<number | null> | undefined {
    return this.#program?.exited;
  }

  /** Starts the program and opens its page. Gives the launch address, now spent. */
  async launch(options = this.#options): Promise<string> {
    this.#options = options;
    this.#program = new Program(this.userDataDir, { ...options, env: { ...this.internet.env, ...options.env } });
    const address = await this.#program.launchAddress();
    await this.page.goto(address);
    await this.#connected();
    return address;
  }

  /** Starts the program as `npm start` does. From then on `page` is its own app window. */
  async launchInWindow(more: Record<string, string> = {}): Promise<void> {
    const env = { ...this.internet.env, VL_BROWSER: findBrowser() ?? chromium.executablePath(), ...more };
    this.#program = new Program(this.userDataDir, { window: true, env });
    await expect(async () => {
      const [port] = readFileSync(join(this.userDataDir, 'browser-profile/DevToolsActivePort'), 'utf8').split('\n');
      const [profile] = (await chromium.connectOverCDP(`http://127.0.0.1:${port}`)).contexts();
      if (!profile) throw new Error('The browser has not opened its profile.');
      this.page = profile.pages()[0] ?? (await profile.waitForEvent('page'));
    }).toPass({ timeout: 60_000 });
    await this.#connected();
  }

  async reload(): Promise<void> {
    await this.page.reload();
    await this.#connected();
  }

  async restart(): Promise<void> {
    await this.stop();
    await this.launch();
  }

  async stop(): Promise<void> {
    // The page goes first, or it would keep knocking on a closed port.
    if (!this.page.isClosed()) await this.page.goto('about:blank');
    await this.stopProgram();
  }

  /** Leaves the page open. */
  async stopProgram(): Promise<void> {
    await this.#program?.stop();
  }

  loseTerminal(): void {
    this.#program?.loseTerminal();
  }

  /** Makes requests from inside the page, over the real socket. `calls` can use nothing but its two parameters. */
  call<Result, Argument = undefined>(
    calls: (api: Api, argument: Argument) => Promise<Result>,
    argument?: Argument,
  ): Promise<Result> {
    return this.page.evaluate(`(${calls})(window.api, ${JSON.stringify(argument)})`);
  }

  async #connected(): Promise<void> {
    await this.page.waitForFunction(() => window.api !== undefined, undefined, { timeout: 60_000 });
  }
}

/** Every journey also fails on an exception that the page did not catch. */
export const test = base.extend<{ app: App; simulator: Simulator; startSim: typeof FakeSim.start }>({
  app: async ({ page }, use, info) => {
    const uncaught: string[] = [];
    page.on('pageerror', (error) => uncaught.push(error.stack || error.message));
    page.on('dialog', (question) => question.accept());
    const app = new App(page);
    await use(app);
    if (info.status !== info.expectedStatus) {
      await page.screenshot({ path: info.outputPath('failure.png') });
      console.log(`The main process printed:\n${app.output.slice(-3000)}`);
    }
    await app.stop();
    rmSync(app.userDataDir, { recursive: true, force: true, maxRetries: 3 });
    expect(uncaught).toEqual([]);
  },
  simulator: async ({ app }, use) => {
    const simulator = new Simulator(app);
    await use(simulator);
    await simulator.close();
  },
  // For a journey that links the program to a simulator through the screens.
  startSim: async ({ app: _app }, use) => {
    const started: FakeSim[] = [];
    await use(async (protocol) => {
      const sim = await FakeSim.start(protocol);
      started.push(sim);
      return sim;
    });
    await Promise.all(started.map((sim) => sim.close()));
  },
});

export { expect };
