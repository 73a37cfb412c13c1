/*
 * Plays one narration at a time and reports whether it is speaking. The speak function stops
 * whatever runs, then picks the step's recording or falls back to the browser's speech synthesis.
 * Both come wrapped as a Playback, so stop need not know which kind is running. The current
 * Playback is held in a ref, which the end callbacks check before they change the state.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { indexByCode } from '#renderer/ui/art/indexByCode.ts';
import type { TutorialStep } from './steps/tutorialStep.ts';

const SPEECH_RATE = 0.95;

const byStepId = indexByCode(
  import.meta.glob<string>('../../../src/assets/tutorial/*.mp3', { eager: true, import: 'default' }),
);

function narrationFor(stepId: string): string | null {
  return byStepId.get(stepId.toUpperCase()) ?? null;
}

interface Playback {
  stop: () => void;
}

/**
 * A clip that fails to load or is refused playback counts as done, so the speaking state cannot
 * stick. Both the error event and the rejected promise may call onDone, which does no harm when
 * repeated.
 */
function playClip(src: string, onDone: () => void): Playback {
  const audio = new Audio(src);
  audio.onended = onDone;
  audio.onerror = onDone;
  audio.play().catch(onDone);
  return { stop: () => audio.pause() };
}

function readAloud(text: string, onDone: () => void): Playback {
  const utterance = new SpeechSynthesisUtterance(text);
  utterance.rate = SPEECH_RATE;
  utterance.onend = onDone;
  utterance.onerror = onDone;
  speechSynthesis.speak(utterance);
  return { stop: () => speechSynthesis.cancel() };
}

/** Speaks one step at a time: its recording if it has one, else its body through speech synthesis. */
export function useTutorialNarrator(enabled: boolean) {
  const available = 'speechSynthesis' in window;
  const [speaking, setSpeaking] = useState(false);
  const playing = useRef<Playback | null>(null);

  const stop = useCallback(() => {
    playing.current?.stop();
    playing.current = null;
    setSpeaking(false);
  }, []);

  const speak = useCallback(
    (step: TutorialStep) => {
      stop();
      const clip = narrationFor(step.id);
      // The previous step has been stopped by now, so a step that stays quiet also ends the speech
      // before it.
      if (!enabled || (!clip && (step.silent || !available))) return;
      const onDone = () => {
        // A playback that was replaced reports its end late, when the next one is already speaking.
        if (playing.current === playback) setSpeaking(false);
      };
      const playback = clip ? playClip(clip, onDone) : readAloud(step.body, onDone);
      playing.current = playback;
      setSpeaking(true);
    },
    [enabled, available, stop],
  );

  // Returns stop as the cleanup. Its identity never changes, so this runs when the component goes
  // away.
  useEffect(() => stop, [stop]);
  return { speaking, speak, stop, available };
}
