import { defaultHangarCodes } from '#renderer/features/hangar/stockFleets.ts';
import type { AircraftTier } from '#shared/aircraft/aircraftType.ts';
import type { CareerPath } from '#shared/pilot/pilot.ts';
import type { SimulatorId } from '#shared/sim/simulator.ts';

/** The answers so far. Texts are as typed, and are trimmed where they are used. */
export interface WizardState {
  name: string;
  avatarId: string | null;
  callsign: string;
  nationality: string | null;
  simbriefPilotId: string;
  careerPath: CareerPath | null;
  /** A ready-made career was chosen instead of a path. */
  fromLibrary: boolean;
  airlineLicense: string | null;
  ladderLicenses: Partial<Record<AircraftTier, string>>;
  homeBaseIcao: string | null;
  simulator: SimulatorId;
  hangarCodes: ReadonlySet<string>;
}

export interface StepProps {
  state: WizardState;
  onChange: (patch: Partial<WizardState>) => void;
}

export function buildInitialWizardState(simulator: SimulatorId = 'msfs', simbriefPilotId = ''): WizardState {
  return {
    name: '',
    avatarId: null,
    callsign: '',
    nationality: null,
    simbriefPilotId,
    careerPath: null,
    fromLibrary: false,
    airlineLicense: null,
    ladderLicenses: {},
    homeBaseIcao: null,
    simulator,
    hangarCodes: defaultHangarCodes(simulator),
  };
}
