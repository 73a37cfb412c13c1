import { runProgram } from '#main/host/runProgram.ts';
import { ElectronShell } from './ElectronShell.ts';

// Not awaited: Electron reports "ready" only after its entry module has finished loading.
void runProgram(new ElectronShell());
