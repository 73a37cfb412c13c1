/*
 * Writes a letter that sums up a library career and pins it in the inbox. The figures are read
 * from the opened career's own repositories; only the biography comes from the catalogue entry.
 * Building the letter needs a pilot and an active flight, and any error on the way is caught and
 * logged at the top.
 */
import { groupByRating } from '#shared/aircraft/ratingGroups.ts';
import { CAREER_DOSSIER_TEMPLATE_ID, type CareerDossier } from '#shared/careers/careerDossier.ts';
import type { CatalogEntry } from '#shared/careers/careerLibrary.ts';
import { errorMessage } from '#shared/errorMessage.ts';
import { positionForPilot } from '#shared/pilot/ranks.ts';
import type { Repositories } from '../repositories.ts';

/** What the library needs of the inbox. */
export interface DossierInbox {
  deliverSystemMail(templateId: typeof CAREER_DOSSIER_TEMPLATE_ID, meta: { dossier: CareerDossier }): unknown;
  setPinned(id: string, pinned: boolean): void;
}

/** Pins the first letter. The career is open by now, so a letter that cannot be written does not fail its start. */
export function deliverDossier(repos: Repositories, inbox: DossierInbox, entry: CatalogEntry): void {
  try {
    inbox.deliverSystemMail(CAREER_DOSSIER_TEMPLATE_ID, { dossier: buildDossier(repos, entry) });
    // Delivery returns nothing typed, so the letter's id is looked up in the stored mail by its
    // template.
    const letter = repos.inbox.list('mail').find(({ templateId }) => templateId === CAREER_DOSSIER_TEMPLATE_ID);
    if (letter) inbox.setPinned(letter.id, true);
  } catch (error) {
    console.warn('[career-library] no dossier:', errorMessage(error));
  }
}

function buildDossier(repos: Repositories, { bio }: CatalogEntry): CareerDossier {
  const pilot = repos.pilot.get();
  const flight = repos.activeFlight.get();
  // Caught in `deliverDossier`, so a career without a briefed flight starts all the same, just
  // without a letter.
  if (!pilot || !flight) throw new Error('the career has no briefed flight');

  const types = repos.aircraft.listAll();
  const typeName = (code: string) => types.find((type) => type.code === code)?.name ?? code;
  const place = (icao: string | null) => placeOf(repos, icao);
  const airline = repos.airlines.findById(pilot.currentAirlineId);
  // Time and flights from before the log began are added to the logged ones. Minutes are summed
  // first and rounded once: 1830 minutes are 30.5 hours, shown as 31. A rating is listed when the
  // pilot is licensed for at least one type in its group.
  return {
    bio,
    rank: positionForPilot(pilot),
    level: pilot.level,
    employer: airline && { name: airline.name, base: place(pilot.airlineBaseIcao) },
    hours: Math.round((repos.flightLog.totalBlockMinutesForPilot(pilot.id) + pilot.priorBlockMinutes) / 60),
    flights: repos.flightLog.countForPilot(pilot.id) + pilot.priorFlights,
    ratings: groupByRating(types)
      .filter(({ members }) => members.some(({ code }) => pilot.licenses.includes(code)))
      .map(({ label }) => label),
    fleet: repos.pilotAircraft.listForPilot(pilot.id).map(({ aircraftCode, name, registration, locationIcao }) => {
      // A type code without a match stands in for the type name, and the quoted name is left out
      // when the aircraft has none.
      return `${typeName(aircraftCode)}${name ? ` "${name}"` : ''} (${registration}) at ${place(locationIcao)}`;
    }),
    money: pilot.money,
    next: {
      flightNumber: flight.flightNumber,
      from: place(flight.departureIcao),
      to: place(flight.arrivalIcao),
      aircraft: typeName(flight.aircraftCode),
      offBlocksAt: flight.scheduledDepartureAt ?? Date.now(),
    },
  };
}

/**
 * No code gives "unknown", a code without an airport is shown bare, and an airport with an empty
 * city goes by its own name.
 */
function placeOf(repos: Repositories, icao: string | null): string {
  if (!icao) return 'unknown';
  const airport = repos.airports.findByIcao(icao);
  return airport ? `${airport.city || airport.name} (${icao})` : icao;
}
