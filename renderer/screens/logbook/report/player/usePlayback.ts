import { useEffectEvent, useLayoutEffect, useState } from 'react';

/** Times real time. */
export const SPEEDS = [10, 30, 60, 120];
const DEFAULT_SPEED = 30;

export type Playback = ReturnType<typeof usePlayback>;

/** A clock that runs from 0 to `durationMs` on the display's frames. */
export function usePlayback(durationMs: number) {
  const [playing, setPlaying] = useState(false);
  const [speed, setSpeed] = useState(DEFAULT_SPEED);
  const [elapsedMs, setElapsedMs] = useState(0);
  const current = useEffectEvent(() => ({ speed, elapsedMs }));

  // A layout effect ends with the event that stops it, before a pending frame can write over a seek.
  useLayoutEffect(() => {
    if (!playing) return;
    let position = current().elapsedMs;
    let previousTime: number | null = null;
    let frame = requestAnimationFrame(function advance(time) {
      position = Math.min(durationMs, position + (time - (previousTime ?? time)) * current().speed);
      previousTime = time;
      setElapsedMs(position);
      if (position < durationMs) frame = requestAnimationFrame(advance);
      else setPlaying(false);
    });
    return () => cancelAnimationFrame(frame);
  }, [playing, durationMs]);

  function toggle() {
    if (elapsedMs >= durationMs) setElapsedMs(0);
    setPlaying(!playing);
  }

  function stopAt(positionMs: number) {
    setPlaying(false);
    setElapsedMs(positionMs);
  }

  return { playing, speed, elapsedMs, durationMs, setSpeed, toggle, stopAt };
}
