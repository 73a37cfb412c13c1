import type { CreatePilotInput } from '#shared/pilot/createPilotInput.ts';
import { type App, expect } from './test.ts';

const PILOT: CreatePilotInput = {
  name: 'Maren de Wit',
  avatarId: '01',
  callsign: null,
  nationality: 'NL',
  homeBaseIcao: 'EHAM',
  careerPath: 'zero',
  airlineLicense: null,
  hangarCodes: ['C172', 'PC12', 'A20N'],
  ladderLicenses: [],
};

/** Skips the setup wizard: creates a pilot in the running program and waits for the shell. */
export async function startCareer(app: App, pilot: Partial<CreatePilotInput> = {}): Promise<void> {
  await app.call((api, input) => api.pilot.create(input), { ...PILOT, ...pilot });
  await app.reload();
  await expect(app.page.getByRole('button', { name: 'Open pilot profile' })).toBeVisible();
}
