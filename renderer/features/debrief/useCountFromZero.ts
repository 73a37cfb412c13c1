import { useEffect, useState } from 'react';
import { round } from '#shared/math/rounding.ts';

const DURATION_MS = 1000;

/** The whole number to show while it climbs to `target`; a new target starts from zero again. */
export function useCountFromZero(target: number): number {
  const [reducedMotion] = useState(() => matchMedia('(prefers-reduced-motion: reduce)').matches);
  const [shown, setShown] = useState(0);

  useEffect(() => {
    if (reducedMotion) return;
    let startedAt: number | undefined;
    let frame = requestAnimationFrame(function step(time) {
      startedAt ??= time;
      const progress = Math.min(1, (time - startedAt) / DURATION_MS);
      setShown(round(target * (1 - (1 - progress) ** 3)));
      if (progress < 1) frame = requestAnimationFrame(step);
    });
    return () => cancelAnimationFrame(frame);
  }, [target, reducedMotion]);

  return reducedMotion ? target : shown;
}
