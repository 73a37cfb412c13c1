/*
 * Runs the guided tour as a small state machine and shares it through context. A run has one of
 * three kinds: `arc` is the main tour, `page` explains one screen, and `jit` opens by itself on
 * arrival at a view. Each starts in `begin`, moves on through `next` and ends in `finish`, while
 * `goTo` also navigates to the step's view. Seen steps and the facts decide what may start, and
 * narration follows whichever run is on screen.
 */
import { createContext, type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Navigate } from '#renderer/data/navigation.ts';
import { useSettings } from '#renderer/data/settings/SettingsProvider.tsx';
import { useRequiredContext } from '#renderer/data/useRequiredContext.ts';
import { useDialogOpen } from '#renderer/ui/dialog/useDialogOpen.ts';
import type { ViewId } from '#shared/navigation.ts';
import { GUIDE_NAME, GUIDE_PORTRAIT, type TutorialTokens } from './guide.ts';
import { TUTORIAL_STEPS } from './steps/arcSteps.ts';
import { PAGE_TOURS } from './steps/pageTours.ts';
import { resolvePayload, type TutorialFacts, type TutorialStep } from './steps/tutorialStep.ts';
import { dueAutoFireSteps, firstStep, nextStep, runProgress, type TourRun } from './tourRun.ts';
import { useSeenSteps } from './useSeenSteps.ts';
import { useTutorialNarrator } from './useTutorialNarrator.ts';

const COMPLETE_PILL_MS = 9000;

interface TutorialInputs {
  view: ViewId;
  navigate: Navigate;
  facts: TutorialFacts;
  tokens: TutorialTokens;
}

/** Runs `action` on the next animation frame, provided that `due` still holds by then. */
function useOnNextFrame(due: boolean, action: () => void): void {
  // An effect event sees the latest props and state when the frame fires, so `action` need not be
  // a dependency that would restart the effect.
  const act = useEffectEvent(action);
  useEffect(() => {
    if (!due) return;
    const frame = requestAnimationFrame(() => act());
    return () => cancelAnimationFrame(frame);
  }, [due]);
}

/** Runs `action` on the next animation frame after each change of view. */
function useOnArrival(view: ViewId, action: () => void): void {
  const lastView = useRef(view);
  const act = useEffectEvent(action);
  useEffect(() => {
    // The view at mount is not an arrival; only a later change gets past this check.
    if (lastView.current === view) return;
    lastView.current = view;
    const frame = requestAnimationFrame(() => act());
    return () => cancelAnimationFrame(frame);
  }, [view]);
}

/** Narrates each move of a run once, when it is first on screen. */
function useNarration(run: TourRun | null, showing: boolean) {
  const settings = useSettings();
  const voiceEnabled = settings.data['tutorial.voice'] === 'on';
  const { speaking, speak, stop } = useTutorialNarrator(voiceEnabled);
  // Compared by identity. `goTo` receives a new run object for each move, so every move counts as
  // unspoken, while closing a dialog over a step already narrated does not repeat it.
  const [spokenFor, setSpokenFor] = useState<TourRun | null>(null);

  function replayVoice() {
    setSpokenFor(run);
    if (run) speak(run.step);
  }

  function setVoiceEnabled(on: boolean) {
    if (!on) stop();
    void settings.set('tutorial.voice', on ? 'on' : 'off');
  }

  useOnNextFrame(showing && spokenFor !== run, replayVoice);
  return { voiceEnabled, setVoiceEnabled, speaking, replayVoice, stopVoice: stop };
}

function useTourEngine({ view, navigate, facts, tokens }: TutorialInputs) {
  const [run, setRun] = useState<TourRun | null>(null);
  const [justFinished, setJustFinished] = useState(false);
  const [autoStarted, setAutoStarted] = useState(false);
  const [autoFireDone, setAutoFireDone] = useState(false);
  const dialogOpen = useDialogOpen();
  // An open dialog hides the run without ending it; meanwhile `useSeenSteps` gets null instead of
  // the step's id.
  const showing = run !== null && !dialogOpen;
  const seen = useSeenSteps(showing ? run.step.id : null);
  const { stopVoice, ...narration } = useNarration(run, showing);
  const following = run && nextStep(run, facts);

  function goTo(target: TourRun) {
    setRun(target);
    if (target.step.view) navigate(target.step.view, resolvePayload(target.step, facts));
  }

  // Replaces any run in progress. When no step qualifies it returns early and leaves the current
  // run as it is.
  function begin(kind: TourRun['kind'], steps: readonly TutorialStep[]) {
    const step = firstStep(steps, facts);
    if (!step) return;
    setJustFinished(false);
    goTo({ kind, steps, step });
  }

  // Also serves to leave a tour midway. Ending an `arc` brings up the completion notice, ending a
  // `jit` run stops further automatic ones while this provider stays mounted, and a `page` run
  // leaves no mark.
  function finish() {
    stopVoice();
    setRun(null);
    if (run?.kind === 'arc') setJustFinished(true);
    if (run?.kind === 'jit') setAutoFireDone(true);
  }

  function next() {
    if (!run) return;
    if (following) return goTo({ ...run, step: following });
    // Only an arc played to its last step returns to the dashboard; calling `finish` directly
    // leaves the player where they are.
    if (run.kind === 'arc') navigate('dashboard');
    finish();
  }

  const start = () => begin('arc', TUTORIAL_STEPS);
  // While `seen` is still null the comparison with 0 fails, so the arc waits until the seen steps
  // are known. `autoStarted` keeps it from opening again if it is closed while the set is still
  // empty.
  useOnNextFrame(!run && !autoStarted && seen?.size === 0, () => {
    setAutoStarted(true);
    start();
  });

  // A career that has seen nothing gets the arc first.
  const autoFiring = seen?.size ? dueAutoFireSteps(seen, facts) : [];
  // These steps open by themselves, so they neither move a player who is at work on a page, or on the way to a flight,
  // nor follow one who leaves theirs.
  useOnArrival(view, () => {
    // `run` keeps its old value for the rest of this callback, so the arrival that closes a `jit`
    // run cannot also begin another.
    if (run?.kind === 'jit' && run.step.view !== view) finish();
    const undisturbed = !run && !justFinished && !dialogOpen && view !== 'live-flight';
    if (undisturbed && !autoFireDone && autoFiring.length > 0) begin('jit', autoFiring);
  });

  useEffect(() => {
    if (!justFinished) return;
    // The completion notice goes away after 9 seconds; dismissing it or starting a tour clears the
    // timer through the cleanup.
    const timer = setTimeout(() => setJustFinished(false), COMPLETE_PILL_MS);
    return () => clearTimeout(timer);
  }, [justFinished]);

  return {
    step: run?.step ?? null,
    ...(run ? runProgress(run, seen ?? new Set(), facts) : { index: 0, total: 0 }),
    isLast: run !== null && !following,
    seenCount: seen?.size ?? 0,
    justFinished,
    start,
    next,
    finish,
    startPageTour: (view: ViewId) => begin('page', PAGE_TOURS.get(view) ?? []),
    dismissComplete: () => setJustFinished(false),
    tokens,
    guideName: GUIDE_NAME,
    guidePortrait: GUIDE_PORTRAIT,
    ...narration,
  };
}

type Tutorial = ReturnType<typeof useTourEngine>;

const TutorialContext = createContext<Tutorial | null>(null);

/** Decides which step of the guided tour is current. It draws nothing: that is `TutorialOverlay`. */
export function TutorialProvider({ children, ...inputs }: TutorialInputs & { children: ReactNode }) {
  return <TutorialContext value={useTourEngine(inputs)}>{children}</TutorialContext>;
}

export function useTutorial(): Tutorial {
  return useRequiredContext(TutorialContext, 'useTutorial must be used inside a <TutorialProvider>');
}
