/*
 * Draws the pilot's licence for the review from the wizard answers, without changing them. The
 * rating is worked out as a code first and then looked up in the aircraft list for its name and
 * tier. Missing answers are either replaced by a placeholder or left off the plate.
 */
import { User } from 'lucide-react';
import { findNationality } from '#renderer/format/nationalities.ts';
import { findAvatarSrc } from '#renderer/ui/art/pilotAvatars.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { Figure } from '#renderer/ui/figures/Figure.tsx';
import { PassportBand } from '#renderer/ui/page/PassportBand.tsx';
import { Avatar } from '#renderer/ui/people/Avatar.tsx';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import { TIERS, tierForAircraft } from '#shared/aircraft/tiers.ts';
import { STARTING_LEVEL_AIRLINE_PATH, STARTING_LEVEL_ZERO_PATH } from '#shared/balancing/careerStart.ts';
import { ZERO_PATH_LICENSE } from '#shared/pilot/ladder.ts';
import { resolveStarterLicense } from '../path/startingRatings.ts';
import type { WizardState } from '../wizard/wizardState.ts';

export function LicencePlate({ state, aircraft }: { state: WizardState; aircraft: readonly AircraftType[] }) {
  const fromZero = state.careerPath === 'zero';
  // The zero path has a fixed rating, because resolveStarterLicense returns null for anything but
  // the airline path. On that path it gives the jet that the career step showed as selected, even
  // if the player never clicked one.
  const ratingCode = fromZero ? ZERO_PATH_LICENSE : resolveStarterLicense(state, aircraft);
  // Undefined if the code is null or not in the list. In the second case the plate still prints
  // the code, but reads "Not rated" and leaves out the aircraft's name.
  const ratedType = aircraft.find(({ code }) => code === ratingCode);
  // Trimmed before the test below, so a callsign of blanks counts as none and its figure is not
  // drawn.
  const callsign = state.callsign.trim().toUpperCase();
  const country = findNationality(state.nationality);

  // The tier label is that of the type itself, which can differ from the tier of its rating group.
  return (
    <PassportBand plane="lg" className="rounded-2xl p-8 shadow-plate short:px-6 short:py-5">
      <div className="flex h-4 items-start justify-between">
        <Eyebrow tone="accent">Pilot licence</Eyebrow>
        {callsign && (
          <Figure label="Callsign" tone="braid" align="right">
            {callsign}
          </Figure>
        )}
      </div>
      <div className="my-7 flex items-center gap-6 short:my-4">
        <Avatar
          src={findAvatarSrc(state.avatarId)}
          fallback={<User className="size-1/2" />}
          className="size-24 rounded-2xl ring ring-accent/30 short:size-16"
        />
        <div className="min-w-0">
          <h2 className="truncate text-4xl leading-tight font-bold tracking-tight short:text-3xl">
            {state.name.trim() || 'Unnamed'}
          </h2>
          <p className="text-lead text-muted">
            Level {fromZero ? STARTING_LEVEL_ZERO_PATH : STARTING_LEVEL_AIRLINE_PATH}
            {country && ` · ${country.flag} ${country.name}`}
          </p>
        </div>
      </div>
      <div className="grid grid-cols-2 gap-6 border-t border-dashed border-accent/30 pt-5 short:pt-3">
        <Figure label="Rated on" size="sm">
          <span className="text-lg">{ratedType ? TIERS[tierForAircraft(ratedType)].label : 'Not rated'}</span>
        </Figure>
        <Figure label="Type rating">
          <span className="text-lg">{ratingCode ?? 'None'}</span>
          {ratedType && <div className="font-sans text-note font-normal text-muted">{ratedType.name}</div>}
        </Figure>
      </div>
    </PassportBand>
  );
}
