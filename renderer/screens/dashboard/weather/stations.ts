import { round } from '#shared/math/rounding.ts';
import { threeDigits } from '#shared/text/threeDigits.ts';
import { twoDigits } from '#shared/text/twoDigits.ts';
import { qnhText, visibilityText } from '#shared/weather/metarTexts.ts';
import type { MetarReport } from '#shared/weather/weatherSnapshot.ts';
import type { NextFlight } from '../nextFlight/useNextFlight.ts';

const MAX_STATIONS = 2;

export interface Station {
  icao: string;
  role: string;
}

/** Both ends of the next flight, and the pilot's own airport where that leaves room. */
export function chooseStations(
  locationIcao: string | null,
  flight: Pick<NextFlight, 'depIcao' | 'arrIcao'> | null,
): Station[] {
  const stations: Station[] = [];
  function add(icao: string | null, role: string) {
    if (icao && !stations.some((station) => station.icao === icao)) stations.push({ icao, role });
  }
  if (flight) {
    add(flight.depIcao, flight.depIcao === locationIcao ? 'Here · departure' : 'Departure');
    add(flight.arrIcao, 'Arrival');
  }
  add(locationIcao, 'Current location');
  return stations.slice(0, MAX_STATIONS);
}

/** The short readings of a report; each is null when the report lacks a figure for it. */
export function metarReadings({ windDirDeg, windSpeedKt, visibility, altimHpa, tempC, dewpC }: MetarReport) {
  return {
    temperature: tempC === null ? null : `${round(tempC)}°`,
    wind: windDirDeg === null || windSpeedKt === null ? null : `${threeDigits(windDirDeg)}/${twoDigits(windSpeedKt)}`,
    others: [
      visibility && `vis ${visibilityText(visibility)}`,
      altimHpa !== null && qnhText(altimHpa),
      tempC !== null && dewpC !== null && `${round(tempC)}/${round(dewpC)}`,
    ].filter((reading): reading is string => Boolean(reading)),
  };
}
