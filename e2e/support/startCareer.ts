import { tutorialSeenFor } from '#renderer/features/tour/seenSteps.ts';
import type { CreatePilotInput } from '#shared/pilot/createPilotInput.ts';
import { type App, expect } from './test.ts';

export const PILOT: CreatePilotInput = {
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

/** Gets past the terms gate from the next load of the page on. */
export async function acceptTerms(app: App): Promise<void> {
  await app.page.addInitScript(() => {
    if (location.protocol === 'http:') localStorage.setItem('vl-eula-accepted:v2', '1');
  });
}

/** Skips the terms, the setup wizard and the tour: creates a pilot in the running program and waits for the shell. */
export async function startCareer(app: App, pilot: Partial<CreatePilotInput> = {}): Promise<void> {
  await app.call((api, input) => api.pilot.create(input), { ...PILOT, ...pilot });
  await app.call((api, seen) => api.settings.set('tutorial.seen_steps', seen), JSON.stringify(tutorialSeenFor(false)));
  await enterCareer(app);
}

/** The same with a ready-made career, which has a history and a flight on the books. */
export async function startLibraryCareer(app: App, careerId: string): Promise<void> {
  const request = { careerId, slot: 'open' as const, tutorialSeen: tutorialSeenFor(false) };
  await app.call((api, start) => api.careerLibrary.start(start), request);
  await enterCareer(app);
}

async function enterCareer(app: App): Promise<void> {
  await app.call((api) => api.settings.set('hints.careers_switch', 'seen'));
  await acceptTerms(app);
  await app.reload();
  await expect(app.page.locator('[data-view=dashboard]').getByRole('heading').first()).toBeVisible();
}
