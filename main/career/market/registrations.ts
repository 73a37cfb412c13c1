import type { Repositories } from '#main/store/repositories.ts';
import { generateRegistration } from '#shared/aircraft/registration.ts';
import { normaliseRegistration, REGISTRATION_PATTERN } from '#shared/market/aircraftNaming.ts';
import { pickRandom } from '#shared/random/Rng.ts';

/** The United States stands here three times because it has the largest used market. */
const COUNTRY_POOL = ['US', 'US', 'US', 'GB', 'DE', 'FR', 'NL', 'BE', 'CA', 'AU', 'JP', 'CN', 'ES', 'IE'] as const;
const UNIQUE_REGISTRATION_TRIES = 8;

export function marketRegistration(): string {
  return generateRegistration(pickRandom(COUNTRY_POOL));
}

/** What the player typed if anything, else the suggested registration if it is free, else a fresh one. */
export function resolveRegistrationOrUnique(
  repos: Repositories,
  typed: string | null | undefined,
  suggested: string | null,
): string {
  const registration = normaliseRegistration(typed);
  if (registration) {
    assertRegistrationUsable(repos, registration, null);
    return registration;
  }
  return suggested && !repos.pilotAircraft.registrationExists(suggested) ? suggested : uniqueRegistration(repos);
}

/** `ownedId` is the aircraft that may already carry the registration. */
export function assertRegistrationUsable(repos: Repositories, registration: string, ownedId: number | null): void {
  if (!REGISTRATION_PATTERN.test(registration)) {
    throw new Error('Registration must be 2–10 characters, letters/digits/hyphen only (e.g. N123AB).');
  }
  if (repos.pilotAircraft.registrationExists(registration, ownedId)) {
    throw new Error('Another aircraft in your fleet already uses that registration.');
  }
}

function uniqueRegistration(repos: Repositories): string {
  for (let attempt = 0; attempt < UNIQUE_REGISTRATION_TRIES; attempt++) {
    const registration = marketRegistration();
    if (!repos.pilotAircraft.registrationExists(registration)) return registration;
  }
  return `${marketRegistration()}-${Date.now().toString(36).slice(-3)}`;
}
