/*
 * Answers the two library requests of the user interface: the catalogue, and the start of a
 * ready-made career in a slot. A start first obtains the career's file, then hands it to the
 * career service along with a callback that makes the career the player's own. That callback
 * changes the identity, marks the tutorial steps as seen and delivers the dossier last.
 */
import { z } from 'zod';
import { handle } from '#main/platform/handle.ts';
import type { CatalogEntry } from '#shared/careers/careerLibrary.ts';
import { CAREER_SLOTS } from '#shared/careers/careerSlots.ts';
import { MIN_PILOT_NAME_LENGTH } from '#shared/pilot/createPilotInput.ts';
import type { PilotIdentity } from '#shared/pilot/pilot.ts';
import { commitScope } from '../commitScope.ts';
import type { Repositories } from '../repositories.ts';
import type { CareerService } from '../slots/CareerService.ts';
import { markTutorialSeen } from '../slots/tutorialSeen.ts';
import { type DossierInbox, deliverDossier } from './dossier.ts';
import { libraryFileFor } from './libraryFile.ts';
import { listLibrary } from './listLibrary.ts';

const optionalText = z.string().nullable().default(null);
const startRequest = z.object({
  careerId: z.string(),
  slot: z.literal(['open', ...CAREER_SLOTS]),
  tutorialSeen: z.array(z.string()).default([]),
  identity: z
    .object({ name: z.string(), avatarId: optionalText, callsign: optionalText, nationality: optionalText })
    .optional(),
});

export function registerCareerLibraryIpc(repos: Repositories, careers: CareerService, inbox: DossierInbox): void {
  handle('career-library:catalog', [], listLibrary);
  handle('career-library:start', [startRequest], async (request) => {
    // Awaited before the career service is called, so a file that cannot be had rejects the
    // request with no slot touched.
    const { entry, path } = await libraryFileFor(request.careerId);
    return careers.startFromLibrary(request, entry, path, () => {
      if (request.identity) adoptIdentity(repos, request.identity, entry);
      markTutorialSeen(repos, request.tutorialSeen);
      deliverDossier(repos, inbox, entry);
    });
  });
}

/** The player flies the library's career under their own name. */
function adoptIdentity(repos: Repositories, identity: PilotIdentity, entry: CatalogEntry): void {
  const pilot = repos.pilot.get();
  const name = identity.name.trim();
  // Without a pilot, or with a name too short once trimmed, the career keeps the identity it came
  // with, callsign and avatar included.
  if (!pilot || name.length < MIN_PILOT_NAME_LENGTH) return;
  const { avatarId, nationality } = identity;
  const callsign = identity.callsign?.trim();
  // One scope, so the profile, callsign and portrait change together or not at all. A blank
  // callsign keeps the old one, and a chosen avatar clears the portrait.
  commitScope(() => {
    repos.pilot.updateProfile({ name, avatarId, nationality, homeBaseIcao: pilot.homeBaseIcao ?? entry.homeBaseIcao });
    if (callsign) repos.pilot.setCallsign(callsign);
    if (avatarId) repos.pilot.setPortrait(null);
  });
}
