import './applySettings.ts';
import { buildProgram } from './buildProgram.ts';

await buildProgram();
