import type { CSSProperties } from 'react';

/** Times an element that fades in while it rises into place. The stylesheet plays it, unless motion is reduced. */
export function entrance(startMs: number, durationMs = 480) {
  const style: CSSProperties & Record<`--${string}`, string> = {
    '--start': `${startMs}ms`,
    '--duration': `${durationMs}ms`,
  };
  return { 'data-entrance': '', style };
}
