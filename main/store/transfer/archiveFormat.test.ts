/*
 * Packs one archive when the module loads and derives the broken files from it, by cutting it
 * short or by changing one byte of a copy. Each is then unpacked to see which error code and
 * message it gives.
 */
import { expect, test } from 'vitest';
import { packCareerArchive, unpackCareerArchive } from './archiveFormat.ts';

const meta = { format: 1, appVersion: '1.0.0', schemaVersion: 19, exportedAt: 5, pilotName: 'Zoë' };
const snapshot = Buffer.alloc(10_000, 'career');
const archive = packCareerArchive(snapshot, meta);
/**
 * The header takes 13 bytes: 8 of magic, 1 of format and 4 of length. The ë takes two bytes, so
 * the meta has to be measured in bytes, which gives 86 and an end at 99.
 */
const metaEnd = 13 + Buffer.byteLength(JSON.stringify(meta));

function withByte(offset: number, value: number): Buffer {
  const copy = Buffer.from(archive);
  copy[offset] = value;
  return copy;
}

test('an archive unpacks to what was packed, and is never sealed twice alike', () => {
  expect(archive.toString('latin1', 0, 13)).toBe(`VLCAREER\x01\0\0\0${String.fromCharCode(metaEnd - 13)}`);
  expect(unpackCareerArchive(archive)).toEqual({ meta, snapshot });
  expect(packCareerArchive(snapshot, meta).equals(archive)).toBe(false);
});

// Byte 9 is the highest of the length, so setting it to 1 adds 16,777,216. Salt and IV take 28
// bytes and the tag 16, so 43 bytes after the meta is one short. Turning Zoë into Joë keeps the
// JSON valid, so only the cipher's check can notice.
test.each([
  ['shorter than a header', archive.subarray(0, 12), 'not-a-career-file', 'not a Velantra career file'],
  ['with another magic', withByte(0, 0), 'not-a-career-file', 'not a Velantra career file'],
  ['of a later format', withByte(8, 2), 'unsupported-format', 'cannot read'],
  ['with an empty meta', withByte(12, 0), 'tampered', 'is damaged'],
  ['whose meta runs past the end', withByte(9, 1), 'tampered', 'is damaged'],
  ['cut inside the tag', archive.subarray(0, metaEnd + 43), 'tampered', 'is damaged'],
  ['cut inside the body', archive.subarray(0, -1), 'tampered', 'changed since'],
  ['with an edited meta', withByte(archive.indexOf('Zo'), 0x4a), 'tampered', 'changed since'],
])('a file %s is refused', (_, file, code, words) => {
  expect(() => unpackCareerArchive(file)).toThrow(
    expect.objectContaining({ code, message: expect.stringContaining(words) }),
  );
});

test('a small file that unpacks to far more than any career of its size is refused', () => {
  // Eight megabytes of zeros shrink to a few kilobytes, which allows little more than the flat 4
  // MB. The seal is intact here, and it is the limit on unpacking that refuses the file.
  const bomb = packCareerArchive(Buffer.alloc(8 * 1024 ** 2), meta);
  expect(() => unpackCareerArchive(bomb)).toThrow('changed since');
});

test('an export time that is no date reads as none', () => {
  expect(unpackCareerArchive(packCareerArchive(snapshot, { ...meta, exportedAt: 9e15 })).meta.exportedAt).toBe(0);
});
