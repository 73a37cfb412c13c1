/*
 * Takes addresses as a user may paste them through checking, parsing and showing again.
 */
import { expect, test } from 'vitest';
import { formatBridgeAddress, objectionToBridgeAddress, parseBridgeAddress } from './addresses.ts';

test.each([
  ['192.168.1.42', '192.168.1.42', '7891', '192.168.1.42'],
  ['ws://sim-pc.local:7891/', 'sim-pc.local', '7891', 'sim-pc.local'],
  ['[fe80::1]:8000', '[fe80::1]', '8000', '[fe80::1]:8000'],
  ['', '', '7891', ''],
])('the Bridge address "%s" is taken', (typed, host, port, shown) => {
  expect(objectionToBridgeAddress(typed)).toBeNull();
  expect(parseBridgeAddress(typed)).toEqual({ host, port });
  expect(formatBridgeAddress(host, port)).toBe(shown);
});

// "pc:port" has no digits after the colon, so it stays whole as a host and fails on the colon;
// "pc:70000" splits and fails on the port.
test.each(['my pc', 'pc:0', 'pc:70000', 'pc:port', 'pc/path'])('"%s" is refused', (typed) => {
  expect(objectionToBridgeAddress(typed)).not.toBeNull();
});
