import { SETTINGS_DEFAULTS } from '#shared/settings/settings.ts';

const BRIDGE_PORT = SETTINGS_DEFAULTS['sim.bridge_port'];
const HIGHEST_PORT = 65_535;
const HOST = /^(?:[\w.-]+|\[[\da-f:]+\])?$/i;

/** An empty port is allowed: the link then uses its usual one. */
export function objectionToPort(text: string): string | null {
  const valid = text === '' || (/^\d+$/.test(text) && Number(text) > 0 && Number(text) <= HIGHEST_PORT);
  return valid ? null : `A port is a number from 1 to ${HIGHEST_PORT}.`;
}

export function objectionToHost(text: string): string | null {
  return HOST.test(text) ? null : 'Enter an IP address or a computer name, such as 192.168.1.42.';
}

/** A pasted address may bring a scheme or a port with it. */
export function parseBridgeAddress(text: string): { host: string; port: string } {
  const address = text.replace(/^\w+:\/\/|\/$/g, '');
  const [, host = address, port = BRIDGE_PORT] = /^(.+):(\d+)$/.exec(address) ?? [];
  return { host, port };
}

export function objectionToBridgeAddress(text: string): string | null {
  const { host, port } = parseBridgeAddress(text);
  return objectionToHost(host) ?? objectionToPort(port);
}

/** The Bridge's usual port goes without saying. */
export function formatBridgeAddress(host: string, port: string): string {
  return host && port && port !== BRIDGE_PORT ? `${host}:${port}` : host;
}
