/*
 * Runs the real browser over a silent socket and a fake clock, and checks that a failing list of
 * network interfaces is reported and does not end the periodic check.
 */
import dgram from 'node:dgram';
import { EventEmitter } from 'node:events';
import os from 'node:os';
import { expect, it, onTestFinished, vi } from 'vitest';
import { browseForBridges } from './mdnsBrowser.ts';

/** A socket on a network where nobody answers. */
class SilentSocket extends EventEmitter {
  addMembership() {}
  setMulticastInterface() {}
  setMulticastLoopback() {}
  setMulticastTTL() {}
  send() {}
  bind(_port: number, _address: undefined, bound: () => void) {
    setImmediate(() => {
      this.emit('listening');
      bound();
    });
  }
}

it('reports it when the network interfaces cannot be listed, and looks again', async () => {
  vi.useFakeTimers();
  onTestFinished(() => {
    vi.useRealTimers();
    vi.restoreAllMocks();
  });
  vi.spyOn(dgram, 'createSocket').mockReturnValue(new SilentSocket() as unknown as dgram.Socket);
  const onError = vi.fn();
  browseForBridges({ onUp: vi.fn(), onDown: vi.fn(), onError });
  // Lets the `setImmediate` in `bind` run, so that the socket counts as bound before the listing
  // begins to fail.
  await vi.advanceTimersByTimeAsync(1);

  const tooManyFiles = new Error('uv_interface_addresses returned EMFILE');
  const listed = vi.spyOn(os, 'networkInterfaces').mockImplementation(() => {
    throw tooManyFiles;
  });
  await vi.advanceTimersByTimeAsync(10_000);
  // The second call proves that the timer outlived the first throw.
  expect(listed).toHaveBeenCalledTimes(2);
  expect(onError.mock.calls).toEqual([[tooManyFiles], [tooManyFiles]]);
});
