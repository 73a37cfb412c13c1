/*
 * Turns the latest METARs into messages about flight category, arrival wind and the alternate.
 * Most rules go through instrumentReport, which yields a report only for instrument conditions, so
 * a null there ends the rule, be the weather good or the report absent. Wind is read from the
 * METAR directly, since it matters in clear weather too.
 */
import { type MetarReport, snapshotFor } from '#shared/weather/weatherSnapshot.ts';
import type { OccInput } from '../occInput.ts';
import { allOf, dueWhen, OPEN_BRIEFING, REVIEW_WEATHER, type Rule } from './rule.ts';

const STRONG_WIND_KT = 25;

const DISPATCH = { system: 'weather', desk: 'Flight Dispatch', action: REVIEW_WEATHER } as const;

/** The field's METAR when it reports IFR or LIFR. */
function instrumentReport({ weather }: OccInput, icao: string | null): MetarReport | null {
  const metar = snapshotFor(weather, icao)?.metar;
  return metar?.fltCat === 'IFR' || metar?.fltCat === 'LIFR' ? metar : null;
}

/**
 * Makes one rule for each end of the leg. The role picks the flight field, as in arrivalIcao, and
 * starts the slug, as in arrival-lifr, so the two ends stay separate messages.
 */
function categoryAt(role: 'arrival' | 'departure'): Rule {
  return (input, flight) => {
    const icao = flight[`${role}Icao`];
    const metar = instrumentReport(input, icao);
    if (!metar) return [];
    const low = metar.fltCat === 'LIFR';
    const advice = low ? `Check minima and the alternate ${dueWhen(flight)}.` : 'Expect an instrument approach.';
    return [
      {
        ...DISPATCH,
        slug: `${role}-${low ? 'lifr' : 'ifr'}`,
        severity: low ? 'actionRequired' : 'advisory',
        title: `${metar.fltCat} conditions at ${icao}`,
        body: `Latest observation puts the ${role} field at ${metar.fltCat}. ${advice}`,
        occurredAt: metar.observedAt,
      },
    ];
  };
}

const alternateMarginal: Rule = (input, flight) => {
  const { arrivalIcao, alternateIcao } = flight;
  const alternate = instrumentReport(input, alternateIcao);
  // Both fields must report instrument conditions; a poor alternate is not raised while the
  // arrival is clear.
  if (!alternate || !instrumentReport(input, arrivalIcao)) return [];
  return [
    {
      ...DISPATCH,
      slug: 'alternate-marginal',
      severity: 'actionRequired',
      title: `Alternate no better than ${arrivalIcao}`,
      body: `${alternateIcao} is reporting ${alternate.fltCat} as well. Review the alternate ${dueWhen(flight)}.`,
      occurredAt: alternate.observedAt,
    },
  ];
};

const arrivalWind: Rule = ({ weather }, { arrivalIcao }) => {
  const metar = snapshotFor(weather, arrivalIcao)?.metar;
  // An unknown wind speed counts as zero and stays silent, while exactly 25 knots is reported.
  if (!metar || (metar.windSpeedKt ?? 0) < STRONG_WIND_KT) return [];
  // Padded to three digits, so 50 degrees reads 050. A direction the report lacks shows as dashes.
  const direction = metar.windDirDeg?.toString().padStart(3, '0') ?? '---';
  return [
    {
      ...DISPATCH,
      slug: 'arrival-wind',
      severity: 'advisory',
      title: `Strong wind at ${arrivalIcao}`,
      body: `Latest observation ${direction} at ${metar.windSpeedKt} knots. Expect it on the approach.`,
      occurredAt: metar.observedAt,
    },
  ];
};

export const weatherMessages = allOf(categoryAt('arrival'), categoryAt('departure'), alternateMarginal, arrivalWind);

/**
 * Covers the case alternateMarginal cannot, an instrument arrival with no alternate to compare. It
 * carries no time of its own, because the missing alternate has no moment attached.
 */
export const airportMessages: Rule = (input, flight) => {
  const { arrivalIcao, alternateIcao } = flight;
  const metar = instrumentReport(input, arrivalIcao);
  if (alternateIcao || !metar) return [];
  return [
    {
      system: 'airports',
      desk: 'Ground',
      slug: 'no-alternate',
      severity: 'actionRequired',
      title: 'No alternate filed',
      body: `${arrivalIcao} is reporting ${metar.fltCat} and no alternate is filed. File one ${dueWhen(flight)}.`,
      action: OPEN_BRIEFING,
    },
  ];
};
