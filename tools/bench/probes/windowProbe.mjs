// Loaded into the program's own process. Where it would start its browser, the address is printed for the benchmark's.
import childProcess from 'node:child_process';
import { EventEmitter } from 'node:events';
import { syncBuiltinESMExports } from 'node:module';
import { PassThrough } from 'node:stream';

// The benchmark brings a browser even where none is installed.
process.env.VL_BROWSER ||= 'browser';

const { spawn } = childProcess;

childProcess.spawn = (program, args, options) => {
  if (program !== process.env.VL_BROWSER) return spawn(program, args, options);
  console.log(args.find((argument) => argument.startsWith('--app=')));
  return browserThatOnlyCloses();
};
syncBuiltinESMExports();

function browserThatOnlyCloses() {
  const [commands, notices] = [new PassThrough(), new PassThrough()];
  const browser = Object.assign(new EventEmitter(), { stdio: [null, null, null, commands, notices] });
  const page = { targetId: 'page', type: 'page' };
  notices.write(`${JSON.stringify({ method: 'Target.targetCreated', params: { targetInfo: page } })}\0`);
  commands.on('data', (text) => {
    if (text.includes('Browser.close')) browser.emit('exit', 0);
  });
  return browser;
}
