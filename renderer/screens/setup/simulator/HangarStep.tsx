/*
 * Lets the pilot mark the aircraft they own and warns when none is marked. The codes live in the
 * wizard's state: the selector shows them, and each change goes back as a patch holding only that
 * key, so the other answers stay. An empty set draws the warning but does not block the step, as
 * isStepValid has no case for the hangar.
 */
import { Plane } from 'lucide-react';
import { HangarSelector } from '#renderer/features/hangar/HangarSelector.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { Notice } from '#renderer/ui/status/Notice.tsx';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import { simulatorName } from '#shared/sim/simulator.ts';
import type { StepProps } from '../wizard/wizardState.ts';

export function HangarStep({ state, aircraft, onChange }: StepProps & { aircraft: readonly AircraftType[] }) {
  // Follows the choice made one step earlier. chooseSimulator replaces the codes along with the
  // simulator, so the pre-checked fleet matches this name.
  const sim = simulatorName(state.simulator);
  return (
    <>
      <Notice icon={<Plane />} title={`Mark which aircraft you have in ${sim}.`}>
        This shapes the ratings you're offered on the next step, which airlines you can sign with, and which aircraft
        you can swap to per flight. We've pre-checked the standard {sim} fleet: uncheck what you don't have, or add
        anything else you own. Editable later in Settings.
      </Notice>
      <Card className="flex grow flex-col">
        <HangarSelector
          autoScan
          aircraft={aircraft}
          value={state.hangarCodes}
          onChange={(hangarCodes) => onChange({ hangarCodes })}
        />
      </Card>
      {state.hangarCodes.size === 0 && (
        <Notice role="status" tone="warning">
          Hangar is empty. You can still continue, but airlines will look incompatible until you fill it in.
        </Notice>
      )}
    </>
  );
}
