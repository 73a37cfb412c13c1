// Layout: magic, format byte, meta length (32 bits, big-endian), meta JSON, salt, IV, GCM tag, sealed gzip body.
// The meta is the cipher's associated data, so it can be read in the clear but not changed.

import { createCipheriv, createDecipheriv, randomBytes, scryptSync } from 'node:crypto';
import { gunzipSync, gzipSync } from 'node:zlib';
import { z } from 'zod';
import { BUILD_SETTINGS } from '#shared/settings/buildSettings.ts';
import { LARGEST_FIGURE } from './hasPossibleValues.ts';

export const FORMAT = 1;
const MAGIC = Buffer.from('VLCAREER', 'ascii');
const FORMAT_OFFSET = MAGIC.length;
const META_LENGTH_OFFSET = FORMAT_OFFSET + 1;
const HEADER_BYTES = META_LENGTH_OFFSET + 4;
const SALT_BYTES = 16;
const IV_BYTES = 12;
const TAG_BYTES = 16;
const KEY_BYTES = 32;
const CIPHER = 'aes-256-gcm';

/**
 * Every build holds the key material, so anyone can seal a small file that unpacks to hold up the program and fill the
 * memory. A career of 5,000 flights unpacks to six times its archive, and a nearly empty one is mostly blank pages.
 */
const MAX_EXPANSION = 30;
const BLANK_PAGES_BYTES = 4 * 1024 ** 2;
export const MAX_SNAPSHOT_BYTES = 1024 ** 3;

/** The meta is only ever shown, so an odd field reads as blank and refuses nothing. */
const archiveMeta = z.object({
  format: z.number().catch(FORMAT),
  appVersion: z.string().catch(''),
  schemaVersion: z.number().catch(0),
  exportedAt: z.number().min(0).max(LARGEST_FIGURE).catch(0),
  pilotName: z.string().catch(''),
});

export type CareerArchiveMeta = z.output<typeof archiveMeta>;

const FAILURES = {
  foreign: ['not-a-career-file', 'That is not a Velantra career file.'],
  otherFormat: ['unsupported-format', 'That career file was written in a format this version cannot read.'],
  damaged: ['tampered', 'That career file is damaged.'],
  changed: ['tampered', 'That career file has been changed since it was exported, so it was not imported.'],
} as const;

class CareerArchiveError extends Error {
  override readonly name = 'CareerArchiveError';
  readonly code: 'not-a-career-file' | 'unsupported-format' | 'tampered';

  constructor(failure: keyof typeof FAILURES, cause?: unknown) {
    const [code, message] = FAILURES[failure];
    super(message, { cause });
    this.code = code;
  }
}

function deriveKey(salt: Buffer): Buffer {
  return scryptSync(BUILD_SETTINGS.archiveKeyMaterial, salt, KEY_BYTES, { N: 16384, r: 8, p: 1 });
}

export function packCareerArchive(snapshot: Buffer, meta: CareerArchiveMeta): Buffer {
  const metaBytes = Buffer.from(JSON.stringify(meta));
  const salt = randomBytes(SALT_BYTES);
  const iv = randomBytes(IV_BYTES);
  const cipher = createCipheriv(CIPHER, deriveKey(salt), iv, { authTagLength: TAG_BYTES }).setAAD(metaBytes);
  const body = Buffer.concat([cipher.update(gzipSync(snapshot)), cipher.final()]);

  const header = Buffer.alloc(HEADER_BYTES);
  MAGIC.copy(header);
  header.writeUInt8(FORMAT, FORMAT_OFFSET);
  header.writeUInt32BE(metaBytes.length, META_LENGTH_OFFSET);
  return Buffer.concat([header, metaBytes, salt, iv, cipher.getAuthTag(), body]);
}

function slice(file: Buffer, start: number, length: number): Buffer {
  if (start + length > file.length) throw new CareerArchiveError('damaged');
  return file.subarray(start, start + length);
}

function readMetaBytes(file: Buffer): Buffer {
  if (file.length < HEADER_BYTES || !file.subarray(0, MAGIC.length).equals(MAGIC))
    throw new CareerArchiveError('foreign');
  if (file.readUInt8(FORMAT_OFFSET) !== FORMAT) throw new CareerArchiveError('otherFormat');
  return slice(file, HEADER_BYTES, file.readUInt32BE(META_LENGTH_OFFSET));
}

function readCareerArchiveMeta(metaBytes: Buffer): CareerArchiveMeta {
  try {
    return archiveMeta.parse(JSON.parse(metaBytes.toString()));
  } catch (error) {
    throw new CareerArchiveError('damaged', error);
  }
}

export function unpackCareerArchive(file: Buffer): { meta: CareerArchiveMeta; snapshot: Buffer } {
  const metaBytes = readMetaBytes(file);
  const meta = readCareerArchiveMeta(metaBytes);
  const sealed = file.subarray(HEADER_BYTES + metaBytes.length);
  const salt = slice(sealed, 0, SALT_BYTES);
  const iv = slice(sealed, SALT_BYTES, IV_BYTES);
  const tag = slice(sealed, SALT_BYTES + IV_BYTES, TAG_BYTES);
  const body = sealed.subarray(SALT_BYTES + IV_BYTES + TAG_BYTES);
  try {
    const decipher = createDecipheriv(CIPHER, deriveKey(salt), iv, { authTagLength: TAG_BYTES });
    decipher.setAAD(metaBytes).setAuthTag(tag);
    const compressed = Buffer.concat([decipher.update(body), decipher.final()]);
    const maxOutputLength = Math.min(BLANK_PAGES_BYTES + compressed.length * MAX_EXPANSION, MAX_SNAPSHOT_BYTES);
    return { meta, snapshot: gunzipSync(compressed, { maxOutputLength }) };
  } catch (error) {
    throw new CareerArchiveError('changed', error);
  }
}
