/*
 * Eases a displayed number to a new target over 650 ms, one animation frame at a time. The ref
 * holds the figure last drawn, so a target that changes midway starts the next run from there and
 * not from the old goal.
 */
import { useEffect, useRef, useState } from 'react';

const MIN_DELTA = 2;
const MAX_DELTA = 5_000_000;
const DURATION_MS = 650;

function shouldJump(change: number): boolean {
  const size = Math.abs(change);
  return size < MIN_DELTA || size > MAX_DELTA || matchMedia('(prefers-reduced-motion: reduce)').matches;
}

/** The figure to show while it eases towards `target`. Nothing moves at mount. */
export function useCountUp(target: number): number {
  const [shown, setShown] = useState(target);
  const lastShown = useRef(target);

  useEffect(() => {
    const start = lastShown.current;
    const change = target - start;
    const jumps = shouldJump(change);
    let startedAt: number | undefined;
    let frame = requestAnimationFrame(function step(time) {
      startedAt ??= time;
      const progress = jumps ? 1 : Math.min(1, (time - startedAt) / DURATION_MS);
      // At half the time the curve has covered 1 - 0.5 ** 3 = 0.875 of the change. The last frame
      // takes `target` itself, so no rounding error stays on screen.
      lastShown.current = progress === 1 ? target : start + change * (1 - (1 - progress) ** 3);
      setShown(lastShown.current);
      if (progress < 1) frame = requestAnimationFrame(step);
    });
    return () => cancelAnimationFrame(frame);
  }, [target]);

  return shown;
}
