/*
 * Plays one career and turns the result into an archive, a portrait picture and a catalogue entry.
 * The open stage is the source of the archive and of the entry's figures, while the texts come
 * from the cast listing. The stage is therefore terminated last, before a worker goes on to its
 * next career in the same process.
 */
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { requirePilot } from '#main/career/pilot/currentPilot.ts';
import { PORTRAITS_FOLDER } from '#main/store/library/catalogFile.ts';
import { LATEST_MIGRATION_VERSION } from '#main/store/schema/migrations.ts';
import { exportCareer } from '#main/store/transfer/exportCareer.ts';
import { drawPortrait } from '#renderer/ui/art/people/drawPortrait.ts';
import { inventTraits } from '#renderer/ui/art/people/inventTraits.ts';
import { svgDataUrl } from '#renderer/ui/art/svgPictures.ts';
import type { CatalogEntry } from '#shared/careers/careerLibrary.ts';
import { positionForPilot } from '#shared/pilot/ranks.ts';
import { archiveName, portraitName } from './careerFiles.ts';
import type { ShippedCareer } from './cast/cast.ts';
import { playCareer } from './play/playCareer.ts';
import type { Stage } from './play/stage.ts';

/** Plays one career, writes its archive and portrait into the folder, and answers its line of the catalogue. */
export async function writeCareer(career: ShippedCareer, folder: string): Promise<CatalogEntry> {
  const stage = await playCareer(career);
  const portrait = portraitOf(career);
  // Set before the export, so that the archive carries the same picture as the file beside it.
  stage.repos.pilot.setPortrait(svgDataUrl(portrait));
  // The portraits folder must exist by now, as writing a file does not create it.
  writeFileSync(join(folder, PORTRAITS_FOLDER, portraitName(career.id)), portrait);
  exportCareer(stage.repos, join(folder, archiveName(career.id)));
  const entry = catalogEntry(stage, career);
  stage.shell.terminate();
  return entry;
}

function portraitOf({ id, face }: ShippedCareer): string {
  // The age range is pinned to the listed age while traits are invented from the id. The listed
  // face is spread last, so it wins over anything invented.
  return drawPortrait({ ...inventTraits(id, { ...face, ages: [face.age, face.age] }), ...face });
}

function catalogEntry({ repos }: Stage, career: ShippedCareer): CatalogEntry {
  const { id, category, title, tagline, story, bio, homeBaseIcao } = career;
  const pilot = requirePilot(repos);
  const flight = repos.activeFlight.get();
  // The career has to end with an accepted flight, because the entry's aircraft and next leg are
  // read from it.
  if (!flight) throw new Error(`${pilot.name} has no briefed flight.`);
  const airline = pilot.currentAirlineId === null ? null : repos.airlines.findById(pilot.currentAirlineId);
  // Minutes are added before rounding: 90000 prior and 1250 flown make 1520.8 hours, listed as
  // 1521. `generatedAt` is the time on the stage's clock, not that of the build.
  return {
    id,
    file: archiveName(id),
    portrait: portraitName(id),
    schemaVersion: LATEST_MIGRATION_VERSION,
    generatedAt: Date.now(),
    category,
    title,
    tagline,
    story,
    bio,
    homeBaseIcao,
    pilot: { name: pilot.name, avatarId: pilot.avatarId },
    rank: positionForPilot(pilot),
    level: pilot.level,
    money: pilot.money,
    flights: pilot.priorFlights + repos.flightLog.countForPilot(pilot.id),
    hours: Math.round((pilot.priorBlockMinutes + repos.flightLog.totalBlockMinutesForPilot(pilot.id)) / 60),
    employer: airline && { name: airline.name, icao: airline.icao },
    aircraft: [flight.aircraftCode],
    next: {
      flightNumber: flight.flightNumber,
      from: flight.departureIcao,
      to: flight.arrivalIcao,
      aircraft: flight.aircraftCode,
    },
  };
}
