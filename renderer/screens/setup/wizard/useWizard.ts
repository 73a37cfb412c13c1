/*
 * Holds the wizard's answers and position and turns them into a career or a visit to the library.
 * The order of steps is derived from the answers on each render and the index points into it, so a
 * changed answer can add or drop later steps. Continue moves the index until the last step, where
 * it submits. Installation mode also owns the hangar, which otherwise comes from the provider.
 */
import { useState } from 'react';
import { isMac } from '#renderer/data/clients.ts';
import { useHangar } from '#renderer/data/pilot/HangarProvider.tsx';
import { useSettings } from '#renderer/data/settings/SettingsProvider.tsx';
import { useAction } from '#renderer/data/useAction.ts';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { defaultHangarCodes } from '#renderer/features/hangar/stockFleets.ts';
import type { CreatePilotInput } from '#shared/pilot/createPilotInput.ts';
import type { PilotIdentity } from '#shared/pilot/pilot.ts';
import { resolveProviderKind } from '#shared/sim/providerConfig.ts';
import { parseSimulator, type SimulatorId } from '#shared/sim/simulator.ts';
import { toCreateInput, toIdentity } from './wizardResults.ts';
import { buildInitialWizardState, type WizardState } from './wizardState.ts';
import { isStepValid, stepOrder } from './wizardSteps.ts';

export interface WizardOptions {
  /** Resolves once the career exists, and the caller then takes the wizard away. */
  onCreate: (input: CreatePilotInput, options: { showTour: boolean }) => Promise<unknown>;
  /** Also asks what belongs to the installation rather than to a career: the simulator, its hangar and its link. */
  installationSteps: boolean;
  /** Giving it offers the career library as a third way to start. */
  onChooseLibrary?: (identity: PilotIdentity) => void;
}

export type Wizard = ReturnType<typeof useWizard>;

export function useWizard({ onCreate, installationSteps, onChooseLibrary }: WizardOptions) {
  const settings = useSettings();
  const hangar = useHangar();
  const { airports, aircraft, isLoading: worldLoading } = useWorldData();
  // The initializer runs once, so later changes to the settings do not overwrite what was typed. A
  // further career starts with the SimBrief ID already stored; an installation starts with it
  // blank.
  const [answers, setAnswers] = useState(() =>
    buildInitialWizardState(
      parseSimulator(settings.get('sim.simulator')),
      installationSteps ? '' : settings.get('simbrief.pilot_id'),
    ),
  );
  const [index, setIndex] = useState(0);
  const [showTour, setShowTour] = useState(installationSteps);
  // Keeps the wizard locked between the career's creation and the caller taking it away, when the
  // action is no longer busy. A second click would otherwise create a second career.
  const [created, setCreated] = useState(false);

  // For a further career the codes are read live from the provider and lie over the answers, so a
  // patch to hangarCodes has no effect in that mode.
  const state = installationSteps ? answers : { ...answers, hangarCodes: hangar.codes };
  const order = stepOrder(state, installationSteps, isMac());
  // The fallback covers an index beyond the order, for which the lookup gives undefined.
  const stepId = order[index] ?? 'identity';
  const isLast = index === order.length - 1;

  async function saveSimBriefId() {
    const id = state.simbriefPilotId.trim();
    // A blank field leaves the stored ID as it is and does not erase it.
    if (id) await settings.set('simbrief.pilot_id', id);
  }

  async function chooseLibrary() {
    // Only an installation saves the hangar here, as no career input is made on this path to carry
    // the codes. It is awaited so that they are stored before the library opens.
    if (installationSteps) await hangar.setCodes([...state.hangarCodes]);
    await saveSimBriefId();
    onChooseLibrary?.(toIdentity(state));
  }

  async function beginCareer() {
    const input = toCreateInput(state, aircraft, installationSteps);
    // Null means that the path or the home base is missing; the submission then ends without
    // writing anything.
    if (!input) return;
    await saveSimBriefId();
    await onCreate(input, { showTour });
    setCreated(true);
  }

  // Chosen on each render from the current answer, so Continue runs whichever ending the pilot has
  // picked last.
  const submit = useAction(state.fromLibrary ? chooseLibrary : beginCareer);
  const submitting = submit.busy || created;

  function patchState(patch: Partial<WizardState>) {
    setAnswers((current) => ({ ...current, ...patch }));
    // An error speaks of the answers that were submitted, so it goes as soon as one of them
    // changes.
    submit.clearError();
  }

  function chooseSimulator(simulator: SimulatorId) {
    // Picking the same simulator again would otherwise put back the default fleet and lose the
    // pilot's edits.
    if (simulator === state.simulator) return;
    patchState({ simulator, hangarCodes: defaultHangarCodes(simulator) });
    // Stored at once: the hangar is scanned for, and saved under, the simulator that the settings name.
    void settings.set('sim.simulator', simulator);
    // The provider has to follow the simulator, and which one fits depends on the platform as
    // well.
    void settings.set('sim.provider', resolveProviderKind(simulator, null, isMac()));
  }

  return {
    isLoading: worldLoading || (!installationSteps && hangar.isLoading),
    airports,
    aircraft,
    state,
    patchState,
    chooseSimulator,
    showTour,
    setShowTour,
    order,
    index,
    stepId,
    isLast,
    submitting,
    error: submit.error,
    canContinue: !submitting && isStepValid(stepId, state, aircraft),
    // Has no lower bound of its own: the wizard offers Back only while the index is above 0.
    goBack: () => setIndex(index - 1),
    handleContinue: () => (isLast ? submit.run() : setIndex(index + 1)),
  };
}
