/*
 * Draws the controls below the replay map: play and restart, a position slider, the speed choice
 * and the readings of the current sample. The clock belongs to the caller's Playback, and the
 * controls act on it through toggle, stopAt and setSpeed; only the scrubbing hint is kept here. A
 * seek goes through stopAt, which also pauses, so the replay rests at the new place until Play is
 * pressed.
 */
import { Gauge, Pause, Play, RotateCcw } from 'lucide-react';
import { useState } from 'react';
import { Segmented } from '#renderer/ui/form/Segmented.tsx';
import { Slider } from '#renderer/ui/form/Slider.tsx';
import { IconButton } from '#renderer/ui/IconButton.tsx';
import type { TrackPoint } from '#shared/flights/track.ts';
import { formatElapsed, sampleReadout } from './replay.ts';
import { type Playback, SPEEDS } from './usePlayback.ts';

/**
 * Divides the duration into slider steps of whole milliseconds: an hour, 3,600,000 ms, moves by
 * 7,200 ms. The step is held to at least 1, as a duration below 500 ms would otherwise floor to 0.
 */
const SLIDER_STEPS = 500;
/**
 * Segmented is given its values as text, so a chosen speed goes back through Number.
 */
const SPEED_OPTIONS = SPEEDS.map((speed) => ({ value: String(speed), label: `${speed}×` }));

export function PlaybackControls({ playback, sample }: { playback: Playback; sample: TrackPoint }) {
  const { playing, speed, elapsedMs, durationMs, setSpeed, toggle, stopAt } = playback;
  const [scrubbing, setScrubbing] = useState(false);
  const clock = `${formatElapsed(elapsedMs)} / ${formatElapsed(durationMs)}`;

  // Stops the clock where it is as soon as the pointer goes down, before the value has changed, so
  // that the running replay doesn't move the thumb under the pointer. Letting go clears the hint
  // but doesn't resume playing.
  function holdSlider() {
    setScrubbing(true);
    stopAt(elapsedMs);
  }

  return (
    <div className="mt-3">
      <div className="flex items-center gap-2">
        <IconButton
          variant="primary"
          label={playing ? 'Pause' : 'Play'}
          icon={playing ? <Pause /> : <Play />}
          onClick={toggle}
        />
        <IconButton
          variant="secondary"
          label="Restart"
          icon={<RotateCcw />}
          disabled={elapsedMs === 0 && !playing}
          onClick={() => stopAt(0)}
        />
        <Slider
          aria-label="Replay position"
          aria-valuetext={clock}
          min={0}
          max={durationMs}
          step={Math.max(1, Math.floor(durationMs / SLIDER_STEPS))}
          value={elapsedMs}
          onChange={stopAt}
          onPointerDown={holdSlider}
          onPointerUp={() => setScrubbing(false)}
          onPointerCancel={() => setScrubbing(false)}
          className="mx-2 flex-1"
        />
        <span className="figure mr-3 text-xs font-semibold text-strong max-xl:hidden">{clock}</span>
        <Gauge size={16} className="text-faint" />
        <Segmented
          aria-label="Replay speed"
          options={SPEED_OPTIONS}
          value={String(speed)}
          onChange={(value) => setSpeed(Number(value))}
        />
      </div>
      <div className="figure mt-2.5 flex gap-5 text-xs text-muted">
        {sampleReadout(sample).map((reading) => (
          <span key={reading}>{reading}</span>
        ))}
        <span className="font-semibold text-strong xl:hidden">{clock}</span>
        {scrubbing && <span className="text-accent-bright">scrubbing</span>}
      </div>
    </div>
  );
}
