/*
 * Draws the pilot's career profile as a licence card: photo and identity, a row of fields, a
 * tear-off stub with the reputation, and a machine-readable strip along the bottom. The numbers on
 * the card are derived from the pilot and the airline on each render and are not stored here.
 * Airports come from the world data and the flying time from the pilot provider, so the card must
 * be rendered inside both.
 */
import type { ReactNode } from 'react';
import { usePilot } from '#renderer/data/pilot/PilotProvider.tsx';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { formatCareerTime } from '#renderer/format/careerTime.ts';
import { countryName } from '#renderer/format/countries.ts';
import { findNationality } from '#renderer/format/nationalities.ts';
import { AirlineBadge } from '#renderer/ui/aircraft/AirlineBadge.tsx';
import { pilotAvatarSrc } from '#renderer/ui/art/pilotAvatars.ts';
import { Chip } from '#renderer/ui/Chip.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { Figure } from '#renderer/ui/figures/Figure.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { Avatar } from '#renderer/ui/people/Avatar.tsx';
import { LicenceBand, MachineReadableZone } from '#renderer/ui/people/licenceCard.tsx';
import { RankInsignia } from '#renderer/ui/people/RankInsignia.tsx';
import { reputationToneText } from '#renderer/ui/score/reputationLook.ts';
import { Perforation } from '#renderer/ui/ticket/Perforation.tsx';
import type { Airline } from '#shared/airlines/airline.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { insigniaForPilot, positionForPilot } from '#shared/pilot/ranks.ts';
import { reputationGrade } from '#shared/pilot/reputationGrade.ts';
import { licenceClassForLevel, licenceNumbers } from './licence.ts';

/**
 * The grades that get a chip on the stub, in the order they are shown.
 */
const GRADE_LETTERS = ['A', 'B', 'C'];

interface LicenceHeroProps {
  pilot: Pilot;
  /**
   * Null for a pilot without an airline, who appears as "Independent".
   */
  airline: Airline | null;
}

export function LicenceHero({ pilot, airline }: LicenceHeroProps) {
  // The licence number goes under the photo, the contract reference into the fields and mrz into
  // the bottom strip. One call makes all three from the same pilot and airline code.
  const { licenceNo, contractRef, mrz } = licenceNumbers(pilot, airline?.icao ?? null);
  // Takes the first character by iterating the string, so a character made of two UTF-16 units is
  // not cut in half. An empty name gives undefined, which is why the fallback uses `initial?.`.
  const [initial] = pilot.name;

  return (
    <Card aria-label="Flight crew licence" padding="none" className="overflow-hidden shadow-plate">
      <LicenceBand licenceClass={licenceClassForLevel(pilot.level)} />
      <div className="flex">
        <div className="grid min-w-0 flex-1 grid-cols-[auto_1fr] items-center gap-x-6 gap-y-4 p-6">
          <div className="flex flex-col items-center gap-2 @6xl:row-span-2">
            <Avatar
              src={pilotAvatarSrc(pilot)}
              fallback={<span className="text-5xl">{initial?.toUpperCase()}</span>}
              className="size-24 rounded-xl border @6xl:size-38"
            />
            <span className="figure text-2xs text-subtle">{licenceNo}</span>
          </div>
          <Identity pilot={pilot} />
          <LicenceFields pilot={pilot} airline={airline} contractRef={contractRef} />
        </div>
        <Perforation notchColor="raised" className="my-4" />
        <ReputationStub reputation={pilot.reputation} />
      </div>
      <MachineReadableZone {...mrz} />
    </Card>
  );
}

/**
 * Name, rank and level beside the photo. The callsign is added in quotes after the position only
 * when there is one, so no stray separator is left behind.
 */
function Identity({ pilot }: { pilot: Pilot }) {
  return (
    <div className="min-w-0">
      <Eyebrow tone="accent">Career profile</Eyebrow>
      <h1 className="truncate text-4xl leading-tight font-bold tracking-tight">{pilot.name}</h1>
      <div className="mt-1 flex items-center gap-3">
        <RankInsignia insignia={insigniaForPilot(pilot)} size="md" />
        <span className="text-lead font-medium text-muted">
          {positionForPilot(pilot)}
          {pilot.callsign && ` · “${pilot.callsign}”`}
        </span>
        <Chip tone="accent">Level {pilot.level}</Chip>
      </div>
    </div>
  );
}

function LicenceFields({ pilot, airline, contractRef }: LicenceHeroProps & { contractRef: string }) {
  const { airportByIcao } = useWorldData();
  // The lookup needs a string, so a missing home base is replaced before the call. If no airport
  // is found, the field shows a dash.
  const home = airportByIcao.get(pilot.homeBaseIcao ?? '');
  // Without a recorded location the pilot counts as being at home. A recorded code that the world
  // data does not know does not fall back to home; that field shows a dash.
  const location = pilot.currentLocationIcao ? airportByIcao.get(pilot.currentLocationIcao) : home;
  // Compares the airport objects themselves, which works because both come from the same map. Both
  // must be known: with home EGLL and location LFPG the city is named and the code highlighted,
  // while EGLL for both reads "At home base".
  const isAwayFromHome = home !== undefined && location !== undefined && home !== location;

  return (
    <div className="col-span-2 flex flex-wrap gap-x-8 gap-y-3 border-t border-dashed border-tear pt-4 @6xl:col-span-1 @6xl:justify-between">
      <LicenceField label="Country">{countryText(pilot.nationality)}</LicenceField>
      <LicenceField label="Airline">
        {airline && <AirlineBadge icao={airline.icao} size="sm" className="-my-1" />}
        {airline?.name ?? 'Independent'}
      </LicenceField>
      <LicenceField label="Home base">{home ? <Place icao={home.icao} note={home.city} /> : '-'}</LicenceField>
      <LicenceField label="Current location">
        {location ? (
          <Place icao={location.icao} note={isAwayFromHome ? location.city : 'At home base'} away={isAwayFromHome} />
        ) : (
          '-'
        )}
      </LicenceField>
      <LicenceField label="Contract">
        <b className="figure">{contractRef}</b>
      </LicenceField>
    </div>
  );
}

/**
 * Tries the nationality list first, which also supplies a flag. A code that is not in it still
 * gets a plain country name, and a missing code gives a dash.
 */
function countryText(code: string | null): string {
  const nationality = findNationality(code);
  if (nationality) return `${nationality.flag} ${nationality.name}`;
  return code ? countryName(code) : '-';
}

function LicenceField({ label, children }: { label: string; children: ReactNode }) {
  return (
    <Figure label={label} size="sm">
      <span className="mt-1.5 flex items-center gap-2">{children}</span>
    </Figure>
  );
}

/**
 * An airport code with a short note beside it. The note is the part that may be cut off when space
 * is tight, and `away` highlights only the code.
 */
function Place({ icao, note, away = false }: { icao: string; note: string; away?: boolean }) {
  return (
    <>
      <b className={cx('figure', away && 'text-accent-bright')}>{icao}</b>
      <span className="truncate font-normal text-muted">{note}</span>
    </>
  );
}

function ReputationStub({ reputation }: { reputation: number }) {
  // The flying time is read from the provider and not from the pilot prop, so the stub needs only
  // the reputation passed in.
  const { flightMinutes } = usePilot();
  // The large figure shows the full label, while the chips compare only the letter. A grade
  // outside A to C therefore lights none of them.
  const { label, letter, tone } = reputationGrade(reputation);
  return (
    <div className="flex w-40 shrink-0 flex-col items-center justify-center gap-2.5 p-4 @6xl:w-56">
      <Eyebrow>Reputation</Eyebrow>
      <div className={cx('figure text-6xl font-bold', reputationToneText(tone))}>{label}</div>
      <div aria-hidden className="flex gap-1.5">
        {GRADE_LETTERS.map((each) => (
          <Chip key={each} className={cx('size-6 justify-center px-0', each === letter && 'bg-success text-surface')}>
            {each}
          </Chip>
        ))}
      </div>
      <div className="figure text-xs text-subtle">{formatCareerTime(flightMinutes)} flown</div>
    </div>
  );
}
