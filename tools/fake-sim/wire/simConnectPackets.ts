/*
 * Builds the binary packets that the fake simulator sends to its SimConnect clients. Each builder
 * lays out a body from little-endian words, fixed-width text or encoded fields, and `packet` puts
 * the header in front.
 */
import { Protocol, RecvID, SimConnectDataType, type SimConnectException } from 'node-simconnect';

/** Size, protocol level and kind. */
const HEADER_BYTES = 12;

function words(...values: number[]): Buffer {
  const bytes = Buffer.alloc(values.length * 4);
  for (const [index, value] of values.entries()) bytes.writeInt32LE(value, index * 4);
  return bytes;
}

/**
 * The buffer starts zeroed, so short text is padded with zeros, and text beyond `size` bytes is
 * cut off.
 */
function fixedText(text: string, size: number): Buffer {
  const bytes = Buffer.alloc(size);
  bytes.write(text);
  return bytes;
}

export function packet(kind: RecvID, ...parts: Buffer[]): Buffer {
  // The length in the header counts the header too: an exception's three words make 12 + 12 = 24.
  const body = Buffer.concat(parts);
  return Buffer.concat([words(HEADER_BYTES + body.length, Protocol.SunRise, kind), body]);
}

/** The application's name, then ten version words that no client here reads. */
export function openPacket(applicationName: string): Buffer {
  return packet(RecvID.ID_OPEN, fixedText(applicationName, 256), Buffer.alloc(40));
}

export function exceptionPacket(exception: SimConnectException): Buffer {
  const [sendId, parameterIndex] = [0, 0];
  return packet(RecvID.ID_EXCEPTION, words(exception, sendId, parameterIndex));
}

export function eventPacket(clientEventId: number, data: number): Buffer {
  const noGroup = -1;
  return packet(RecvID.ID_EVENT, words(noGroup, clientEventId, data));
}

export function objectDataPacket(requestId: number, definitionId: number, fields: Buffer[]): Buffer {
  const [objectId, flags, entry, outOf] = [1, 0, 1, 1];
  const head = words(requestId, objectId, definitionId, flags, entry, outOf, fields.length);
  return packet(RecvID.ID_SIMOBJECT_DATA, head, ...fields);
}

/**
 * Text takes 128 bytes, an INT32 four, and any other type goes out as an eight-byte double.
 * Booleans become 1 or 0, and null becomes 0.
 */
export function encodeField(type: SimConnectDataType, value: unknown): Buffer {
  if (type === SimConnectDataType.STRING128) return fixedText(String(value), 128);
  if (type === SimConnectDataType.INT32) return words(Number(value));
  const bytes = Buffer.alloc(8);
  bytes.writeDoubleLE(Number(value));
  return bytes;
}
