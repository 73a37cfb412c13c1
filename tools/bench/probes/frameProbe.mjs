// Loaded into the built program by `ClockedProgram`. Plain JavaScript, or Node's type stripper would count as memory.
import { mock } from 'node:test';
import { WebSocket } from 'ws';

const { now, frameMs } = JSON.parse(process.env.FRAME_PROBE);
mock.timers.enable({ apis: ['Date', 'setTimeout', 'setInterval'], now });

// Fourteen hours of weather requests in one minute are not for the real service.
globalThis.fetch = async () => Response.json([]);

let costsMs = [];

// A frame's cost runs from the simulator's socket to the page's, and takes in the timers that fall due with it.
const { emit } = WebSocket.prototype;
WebSocket.prototype.emit = function (event, ...details) {
  const isFromSimulator = event === 'message' && this.url !== undefined;
  if (!isFromSimulator || !details[0].includes('"snapshot"')) return emit.call(this, event, ...details);
  const startedAt = performance.now();
  mock.timers.tick(frameMs);
  emit.call(this, event, ...details);
  costsMs.push(performance.now() - startedAt);
  return true;
};

process.on('message', () => {
  process.send({ costsMs, rssBytes: process.memoryUsage.rss() });
  costsMs = [];
});
