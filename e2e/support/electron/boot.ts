// Loaded ahead of the built entry by `ElectronProgram`: puts the stand-in in place, and runs what the journey sends.
import { registerHooks } from 'node:module';
import { runInThisContext } from 'node:vm';
import { errorMessage } from '#shared/errorMessage.ts';
import { installWithFeed } from './releaseFeed.ts';
import { desk } from './standIn.ts';

const STAND_IN = new URL('./standIn.ts', import.meta.url).href;

registerHooks({
  resolve: (name, context, next) => (name === 'electron' ? { url: STAND_IN, shortCircuit: true } : next(name, context)),
});
installWithFeed();

process.on('message', async (source: string) => {
  try {
    process.send?.({ result: await runInThisContext(source)({ desk, ...(await desk.opened) }) });
  } catch (error) {
    process.send?.({ failure: errorMessage(error) });
  }
});
