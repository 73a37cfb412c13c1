// Loaded into the program's own process, in place of whose browser the benchmark starts its own: it is told when, and
// then to which address the program would send the window.
import childProcess from 'node:child_process';
import { EventEmitter } from 'node:events';
import { syncBuiltinESMExports } from 'node:module';
import { PassThrough } from 'node:stream';

// The benchmark brings a browser even where none is installed.
process.env.VL_BROWSER ||= 'browser';

const { spawn } = childProcess;

childProcess.spawn = (program, args, options) =>
  program === process.env.VL_BROWSER ? browserWithoutWindow() : spawn(program, args, options);
syncBuiltinESMExports();

function browserWithoutWindow() {
  console.log('[window] started');
  const [commands, notices] = [new PassThrough(), new PassThrough()];
  const browser = Object.assign(new EventEmitter(), { stdio: [null, null, null, commands, notices] });
  const send = (message) => notices.write(`${JSON.stringify(message)}\0`);
  send({ method: 'Target.targetCreated', params: { targetInfo: { targetId: 'page', type: 'page' } } });
  commands.on('data', (text) => {
    for (const command of String(text).split('\0').filter(Boolean)) {
      const { id, method, params } = JSON.parse(command);
      if (method === 'Page.navigate') console.log(params.url);
      if (method === 'Browser.close') browser.emit('exit', 0);
      else send({ id, result: { sessionId: 'page' } });
    }
  });
  return browser;
}
