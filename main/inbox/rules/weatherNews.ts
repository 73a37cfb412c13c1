/*
 * Turns live SIGMETs into a news item about an airport that matters to the pilot. The work is
 * split in two: an asynchronous search that sends nothing, then a delivery step that checks the
 * career again, because the pilot may have changed during the request.
 */
import { fetchActiveSigmets } from '#main/monitoring/weather/sigmets.ts';
import type { Repositories } from '#main/store/repositories.ts';
import { INBOX_WEATHER_NEWS_COOLDOWN_MS, INBOX_WEATHER_NEWS_PROXIMITY_NM } from '#shared/balancing/inbox/thresholds.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { pointNearArea } from '#shared/geo/polygon.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { type SigmetArea, sigmetHazardText } from '#shared/weather/sigmet.ts';
import type { Mailroom } from '../delivery/Mailroom.ts';
import type { MetaOf } from '../templates/templateMeta.ts';

const WEATHER_NEWS = 'news-weather-live';

interface WeatherStory {
  /** When the pilot it was found for was created: the career may be switched or reset while the request is out. */
  careerCreatedAt: number;
  meta: MetaOf<typeof WEATHER_NEWS>;
}

/** The first SIGMET in force over or near an airport that the pilot cares about. */
export async function findWeatherStory(mailroom: Mailroom): Promise<WeatherStory | null> {
  const { repos, now } = mailroom;
  const pilot = repos.pilot.get();
  // Checked before the request, so no weather is fetched during the cooldown or without a pilot.
  if (!pilot || mailroom.withinCooldown(WEATHER_NEWS, INBOX_WEATHER_NEWS_COOLDOWN_MS)) return null;
  const airports = airportsOfInterest(repos, pilot);
  if (airports.length === 0) return null;

  for (const area of await fetchActiveSigmets()) {
    // An end time of 0 or less does not rule an area out; only a positive one that lies before now
    // does.
    if (!area.hazard || (area.validTimeTo > 0 && area.validTimeTo < now)) continue;
    const airport = airports.find(({ latitude, longitude }) =>
      pointNearArea(latitude, longitude, area.coords, INBOX_WEATHER_NEWS_PROXIMITY_NM),
    );
    if (airport) return { careerCreatedAt: pilot.createdAt, meta: storyMeta(area, airport) };
  }
  return null;
}

/** A long-lived SIGMET is reported once for an airport. */
export function deliverWeatherStory(mailroom: Mailroom, { careerCreatedAt, meta }: WeatherStory): void {
  if (mailroom.repos.pilot.get()?.createdAt === careerCreatedAt) mailroom.deliverOnce(WEATHER_NEWS, meta);
}

function airportsOfInterest(repos: Repositories, pilot: Pilot): Airport[] {
  const flight = repos.activeFlight.get();
  // The set merges repeats: a pilot parked at the home base has that airport looked up once.
  // Missing codes and unknown airports drop out below.
  const icaos = new Set([pilot.homeBaseIcao, pilot.currentLocationIcao, flight?.departureIcao, flight?.arrivalIcao]);
  return [...icaos].flatMap((icao) => (icao ? (repos.airports.findByIcao(icao) ?? []) : []));
}

function storyMeta(
  { firName, validTimeFrom, hazard, qualifier }: SigmetArea,
  { icao, city }: Airport,
): WeatherStory['meta'] {
  // The airport is part of the key, so one SIGMET can still make news for a second airport.
  return {
    key: [firName, validTimeFrom, hazard, icao].join('|'),
    place: city || icao,
    placeIcao: icao,
    hazard,
    hazardText: sigmetHazardText(hazard, qualifier),
  };
}
