// Loaded into the program's own process by `Program`, so that it can open its window where there is no display.
import childProcess, { type SpawnOptions } from 'node:child_process';
import { syncBuiltinESMExports } from 'node:module';

const { spawn } = childProcess;

function spawnUnseen(program: string, args: string[], options: SpawnOptions) {
  // The app window is the real browser, with a port through which the journey works it.
  if (!options.detached) {
    // A PC's policy can keep the browser from reading the pipe.
    const heeded = process.env.SILENT_PIPE ? args.filter((argument) => argument !== '--remote-debugging-pipe') : args;
    return spawn(program, [...heeded, '--headless', '--remote-debugging-port=0'], options);
  }
  // A tab or an error window would outlive the journey, so it is only reported.
  console.log(`[desktop] opened ${args.join(' ')}`);
  return spawn(process.execPath, ['--version'], options);
}

Object.assign(childProcess, { spawn: spawnUnseen });
syncBuiltinESMExports();
