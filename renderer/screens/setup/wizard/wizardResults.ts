import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import type { CreatePilotInput } from '#shared/pilot/createPilotInput.ts';
import type { PilotIdentity } from '#shared/pilot/pilot.ts';
import { resolveLadderLicenses, resolveStarterLicense } from '../path/startingRatings.ts';
import type { WizardState } from './wizardState.ts';

export function toIdentity({ name, avatarId, callsign, nationality }: WizardState): PilotIdentity {
  return { name: name.trim(), avatarId, callsign: callsign.trim() || null, nationality };
}

/** Null while the path or the home base is still to be chosen. */
export function toCreateInput(
  state: WizardState,
  aircraft: readonly AircraftType[],
  installationSteps: boolean,
): CreatePilotInput | null {
  const { homeBaseIcao, careerPath } = state;
  if (!homeBaseIcao || !careerPath) return null;
  return {
    ...toIdentity(state),
    homeBaseIcao,
    careerPath,
    airlineLicense: resolveStarterLicense(state, aircraft),
    ladderLicenses: resolveLadderLicenses(state, aircraft),
    // The hangar belongs to the installation, and a further career leaves it alone.
    hangarCodes: installationSteps ? [...state.hangarCodes] : [],
  };
}
