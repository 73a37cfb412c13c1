export const NATIVE_VIEWBOX = '0 0 600 600';

/**
 * An aircraft from above, nose up. Only the right half is drawn, with x counted from the centre line; it reaches a
 * little past that line so that no seam shows between it and its mirror image.
 */
export interface Silhouette {
  /** SVG paths. */
  halfShapes: readonly string[];
  /** The side of the marker's box, in pixels. */
  size: number;
}

function enginePod(centreX: number, top: number, width: number, length: number): string {
  const radius = 12;
  const across = width - 2 * radius;
  const left = centreX - width / 2;
  return `M${left} ${top + radius}q0-${radius} ${radius}-${radius}h${across}q${radius} 0 ${radius} ${radius}v${length - radius}h-${width}z`;
}

export const SMALL_PROP: Silhouette = {
  size: 28,
  halfShapes: [
    'M0 34Q14 44 17 62H92Q104 62 104 72T92 82H26Q44 96 48 176H150L280 188Q298 190 298 210V250Q298 268 280 270L150 288H46L20 470L112 484Q124 486 124 498V524Q124 536 112 538L22 546L12 534L0 574L-12 520V70Z',
  ],
};

export const AIRPLANE: Silhouette = {
  size: 30,
  halfShapes: [
    'M0 6C22 18 40 72 40 130V214L276 356Q286 362 286 374V406L104 352L40 346V418Q38 460 26 496L122 556Q128 560 128 568V592L12 564L0 590L-14 540V60Z',
  ],
};

export const NARROWBODY: Silhouette = {
  size: 42,
  halfShapes: [
    'M0 6C20 10 34 54 34 100V214L280 348Q289 354 290 364L293 394L112 336H34V444Q33 480 24 508L110 562Q116 566 116 572V590L12 566L0 594L-14 540V60Z',
    enginePod(106, 190, 44, 78),
  ],
};

export const WIDEBODY: Silhouette = {
  size: 50,
  halfShapes: [
    'M0 6C22 10 36 54 36 104V182L286 376Q293 382 294 390L297 422L196 368L112 336L36 326V440Q35 474 26 500L114 564Q119 568 119 574V594L12 562L0 590L-14 540V60Z',
    enginePod(106, 182, 40, 72),
    enginePod(196, 252, 38, 70),
  ],
};

export const SUPERSONIC: Silhouette = {
  size: 38,
  halfShapes: [
    'M0 0Q20 64 23 130V184C44 232 54 286 92 354S196 446 206 478Q211 492 210 510L104 518V532H48V520H22Q16 566 0 600L-12 520V110Z',
  ],
};
