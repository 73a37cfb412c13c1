// A portrait goes straight into an image on every screen, and a career may be a stranger's. An address would make the
// page call on their host, and many a picture would hold it up at every start.

const PHOTOGRAPH = /^data:image\/(?:jpeg|png);base64,([A-Za-z\d+/]*)=*$/;
/** In characters, as is every length here: the career library's largest photograph. */
const MAX_LENGTH = 700_000;
const MAX_PIXELS = 2048 ** 2;
const PNG_SIGNATURE = 0x89504e47;
const JPEG_START = 0xffd8;
/** The segments that give a JPEG's size. */
const JPEG_FRAMES = [0xffc0, 0xffc1, 0xffc2];

const DRAWING = /^data:image\/svg\+xml(?:;base64,([A-Za-z\d+/]*)=*|,((?:[\w.!~*'()-]|%[2-7][\dA-Fa-f])*))$/;
/** Half as much again as any of ours. */
const MAX_DRAWING_LENGTH = 20_000;
/** Ours have seven. Each may lie within another, which multiplies the work. */
const MAX_CLIPS = 10;
/** Coordinates reach no further than the drawing, or there would be no end of dashes. */
const OUTLINE = '(?:[A-DF-Za-df-z ,-]|(?:\\d{1,2}|[12]\\d\\d)(?!\\d)|\\.\\d+(?!\\d))*';
const ATTRIBUTES = [
  `(?:d|cx|cy|r)="${OUTLINE}"`,
  'stroke-dasharray="1.5 4.5"',
  '(?:xmlns|width|height|viewBox|id|transform|clip-path|opacity|offset|fill(?:-rule)?)="[^"<&]*"',
  '(?:stroke(?:-(?:width|linecap|linejoin))?|stop-(?:color|opacity))="[^"<&]*"',
];
const TAG = new RegExp(
  `</?(?:svg|path|circle|g|clipPath|radialGradient|stop)(?: (?:${ATTRIBUTES.join('|')}))*/?>`,
  'g',
);

/** Whether it is made of nothing but what our own portraits are drawn with. */
function isLikeOurs(svg: string): boolean {
  return svg.length <= MAX_DRAWING_LENGTH && svg.split('clip-path').length <= MAX_CLIPS && !svg.replace(TAG, '');
}

function drawingIn(address: string): string | null {
  const [, base64, escaped] = DRAWING.exec(address) ?? [];
  if (base64 !== undefined) return Buffer.from(base64, 'base64').toString('latin1');
  return escaped === undefined ? null : decodeURIComponent(escaped);
}

/** A browser goes by what an image holds, whichever type its address gives. */
function pixelsOf(image: Buffer): number {
  if (image.length < 24) return 0;
  if (image.readUInt32BE() === PNG_SIGNATURE) return image.readUInt32BE(16) * image.readUInt32BE(20);
  if (image.readUInt16BE() !== JPEG_START) return Infinity;
  for (let at = 2; at + 9 <= image.length; at += 2 + image.readUInt16BE(at + 2)) {
    const marker = image.readUInt16BE(at);
    if (JPEG_FRAMES.includes(marker)) return image.readUInt16BE(at + 5) * image.readUInt16BE(at + 7);
    if (marker < 0xffc0 || marker === 0xffff) break;
  }
  return Infinity;
}

function isSafe(address: string): boolean {
  const [, photograph] = PHOTOGRAPH.exec(address) ?? [];
  if (photograph !== undefined) return pixelsOf(Buffer.from(photograph, 'base64')) <= MAX_PIXELS;
  const drawing = drawingIn(address);
  return drawing !== null && isLikeOurs(drawing);
}

let judged: { stored: string | null; portrait: string | null } = { stored: null, portrait: null };

/** The stored picture when it is one that any page can show, and otherwise none. The pilot is read all the time. */
export function embeddedPortrait(stored: string | null): string | null {
  if (stored !== judged.stored) {
    const isShown = stored !== null && stored.length <= MAX_LENGTH && isSafe(stored);
    judged = { stored, portrait: isShown ? stored : null };
  }
  return judged.portrait;
}
