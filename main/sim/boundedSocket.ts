import { type ClientOptions, WebSocket } from 'ws';

/** Far more than any frame needs. A compressed message could still unfold to gigabytes, so none is taken. */
const BOUNDS = { maxPayload: 256 * 1024, perMessageDeflate: false };

/** A socket to a simulator's side of the link, where anybody may be listening. */
export function boundedSocket(address: string, options: ClientOptions): WebSocket {
  return new WebSocket(address, { ...options, ...BOUNDS });
}
