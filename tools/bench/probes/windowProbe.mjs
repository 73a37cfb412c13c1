// Loaded into the program's own process. Where it would start its browser, the address to which its launch page leads is
// printed for the benchmark's: that one starts on a blank page, which stands in for the launch page.
import childProcess from 'node:child_process';
import { EventEmitter } from 'node:events';
import { readFileSync } from 'node:fs';
import { syncBuiltinESMExports } from 'node:module';
import { PassThrough } from 'node:stream';

// The benchmark brings a browser even where none is installed.
process.env.VL_BROWSER ||= 'browser';

const { spawn } = childProcess;

childProcess.spawn = (program, args, options) => {
  if (program !== process.env.VL_BROWSER) return spawn(program, args, options);
  const [launchPage] = args.join('\n').match(/(?<=^--app=).*/m);
  console.log(readFileSync(new URL(launchPage), 'utf8').match(/(?<=url=)[^"]+/)[0]);
  return browserThatOnlyCloses();
};
syncBuiltinESMExports();

function browserThatOnlyCloses() {
  const [commands, notices] = [new PassThrough(), new PassThrough()];
  const browser = Object.assign(new EventEmitter(), { stdio: [null, null, null, commands, notices], kill() {} });
  const page = { targetId: 'page', type: 'page' };
  notices.write(`${JSON.stringify({ method: 'Target.targetCreated', params: { targetInfo: page } })}\0`);
  commands.on('data', (text) => {
    if (text.includes('Browser.close')) browser.emit('exit', 0);
  });
  return browser;
}
