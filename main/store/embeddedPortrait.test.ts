/*
 * Hands picture addresses to embeddedPortrait and expects the same string back for those a page
 * may show and null for the rest. Small builders make the input: drawings as escaped or Base64
 * SVG, and photographs as bare headers, since only the size in them is read.
 */
import { expect, test } from 'vitest';
import { embeddedPortrait } from './embeddedPortrait.ts';

const escaped = (svg: string) => `data:image/svg+xml,${encodeURIComponent(svg)}`;
const base64 = (bytes: string | Buffer, type: string) =>
  `data:image/${type};base64,${Buffer.from(bytes).toString('base64')}`;
const drawing = (...parts: string[]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-88 14 176 176">${parts.join('')}</svg>`;

const OURS = drawing(
  '<clipPath id="face"><path d="M0 36C22.5 36 -36 .5 0 76Z"/></clipPath>',
  '<g clip-path="url(#face)"><circle cx="0" cy="96" r="72" fill="#fff" opacity="0.2"/></g>',
);
/**
 * Nine clips with nine paths each name clip-path 81 times, far past the limit of ten, while the
 * text stays short enough that its length is not what fails.
 */
const clipsInClips = Array.from(
  { length: 9 },
  (_, i) => `<clipPath id="c${i + 1}">${`<path d="M0 0H9V9Z" clip-path="url(#c${i})"/>`.repeat(9)}</clipPath>`,
);

/**
 * Sixteen bytes of signature and chunk header, then width and height at 16 and 20, make just the
 * 24 bytes that pixelsOf asks for.
 */
function png(width: number, height: number): Buffer {
  const header = Buffer.from('89504e470d0a1a0a0000000d49484452', 'hex');
  const size = Buffer.alloc(8);
  size.writeUInt32BE(width);
  size.writeUInt32BE(height, 4);
  return Buffer.concat([header, size]);
}

/** Its frame comes after another segment. */
function jpeg(width: number, height: number): Buffer {
  const frame = Buffer.from('ffd8ffe00004aaaaffc2001108000000000300000000', 'hex');
  frame.writeUInt16BE(height, 13);
  frame.writeUInt16BE(width, 15);
  // The frame alone is 22 bytes, which pixelsOf would count as 0 pixels and so let any size
  // through.
  return Buffer.concat([frame, Buffer.alloc(8)]);
}

test.each([
  ['a drawing like ours', escaped(OURS)],
  ['the same in Base64', base64(OURS, 'svg+xml')],
  ['a photograph', base64(jpeg(640, 480), 'jpeg')],
  ['a picture', base64(png(640, 480), 'png')],
])('%s is shown', (_, portrait) => {
  expect(embeddedPortrait(portrait)).toBe(portrait);
});

// Sizes of 30,000 by 30,000 give 900 million pixels against a limit of 4,194,304.
test.each([
  ['an address', 'https://stranger.test/face.png'],
  ['copies of copies', escaped(drawing('<g id="a"/><use href="#a"/>'))],
  ['copies in Base64', base64(drawing('<g id="a"/><use href="#a"/>'), 'svg+xml')],
  ['copies in UTF-16', base64(Buffer.from(`\ufeff${drawing('<use href="#a"/>')}`, 'utf16le'), 'svg+xml')],
  ['a tag that the address splits', `data:image/svg+xml,${drawing('<u\nse href="#a"/>')}`],
  ['entities', escaped(`<!DOCTYPE svg [<!ENTITY a "b">]>${OURS}`)],
  ['a style', escaped(drawing('<g style="filter:blur(99px)"/>'))],
  ['clips within clips', escaped(drawing(...clipsInClips))],
  ['dashes without number', escaped(drawing('<g stroke-dasharray="1.5 4.5"><path d="M0 0H99999"/></g>'))],
  ['a vast drawing', escaped(drawing('<path d="M0 0H9"/>'.repeat(2000)))],
  ['a vast picture', base64(png(30_000, 30_000), 'png')],
  ['a vast photograph', base64(jpeg(30_000, 30_000), 'jpeg')],
  ['a photograph under another type', base64(jpeg(30_000, 30_000), 'png')],
  ['a picture of another kind', base64(`RIFF${'x'.repeat(40)}`, 'png')],
])('%s is not', (_, portrait) => {
  expect(embeddedPortrait(portrait)).toBeNull();
});
