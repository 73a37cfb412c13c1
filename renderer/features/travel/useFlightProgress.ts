/*
 * Drives an animation value with one chain of animation frames, each frame requesting the next
 * until the time is up. The frame id lives in a ref, so effect cleanup and `finish` cancel the
 * same chain.
 */
import { useEffect, useRef, useState } from 'react';
import { easeInOut } from './tripMotion.ts';

/** Runs from 0 to 1, eased, over the duration; under reduced motion it starts at 1. */
export function useFlightProgress(durationMs: number): { value: number; finish: () => void } {
  const [still] = useState(() => matchMedia('(prefers-reduced-motion: reduce)').matches);
  const [value, setValue] = useState(still ? 1 : 0);
  const frame = useRef(0);

  useEffect(() => {
    if (still) return;
    const start = performance.now();
    const step = () => {
      const t = Math.min(1, (performance.now() - start) / durationMs);
      setValue(easeInOut(t));
      if (t < 1) frame.current = requestAnimationFrame(step);
    };
    frame.current = requestAnimationFrame(step);
    return () => cancelAnimationFrame(frame.current);
  }, [still, durationMs]);

  function finish() {
    // Cancel first: a pending frame would otherwise overwrite the 1 with an earlier value.
    cancelAnimationFrame(frame.current);
    setValue(1);
  }

  return { value, finish };
}
