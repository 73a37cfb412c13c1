/*
 * Draws one logged flight as a table row, with the landing rate and the score coloured by how good
 * they are. The text comes from the flight summary; world data serves the row's title, which names
 * the two cities.
 */
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { Chip } from '#renderer/ui/Chip.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { flightScoreGrade } from '#renderer/ui/score/grade.ts';
import { Td, Tr } from '#renderer/ui/table/Table.tsx';
import { TONE_TEXT } from '#renderer/ui/tone.ts';
import type { FlightLogSummary } from '#shared/flights/flightLog.ts';
import { formatBlockMinutes } from '#shared/text/blockTime.ts';
import { fpm, MISSING, orDash } from '../readings.ts';
import { SCORE_TONE } from '../scoreTone.ts';

/**
 * Kept at module level because building an Intl formatter costs far more than using one, and a
 * page formats up to 20 dates. It uses the local time zone.
 */
const DAY_STAMP = new Intl.DateTimeFormat('en-US', { month: 'short', day: '2-digit' });

/**
 * Both limits are inclusive and apply to the magnitude: -160 is still success, -161 and -210 are
 * warnings, -211 is danger.
 */
const SOFT_UP_TO_FPM = 160;
const FIRM_UP_TO_FPM = 210;

function formatDayStamp(epoch: number): string {
  return DAY_STAMP.format(epoch).toUpperCase();
}

function landingTone(rateFpm: number | null): string {
  // Has to come first, since Math.abs(null) is 0 and would pass as the softest landing.
  if (rateFpm === null) return 'text-faint';
  if (Math.abs(rateFpm) <= SOFT_UP_TO_FPM) return TONE_TEXT.success;
  return Math.abs(rateFpm) <= FIRM_UP_TO_FPM ? TONE_TEXT.warning : TONE_TEXT.danger;
}

export function LogbookRow({ flight, onSelect }: { flight: FlightLogSummary; onSelect: () => void }) {
  const { airportByIcao } = useWorldData();
  const departure = airportByIcao.get(flight.departureIcao);
  const arrival = airportByIcao.get(flight.arrivalIcao);
  const grade = flightScoreGrade(flight.scoreTotal);
  // If either airport is unknown, the title is undefined and the row goes without one.
  return (
    <Tr onSelect={onSelect} title={departure && arrival && `${departure.city} → ${arrival.city}`} className="figure">
      <Td className="text-xs text-subtle">{formatDayStamp(flight.actualArrivalAt)}</Td>
      <Td className="truncate font-semibold text-accent-bright">{flight.callsign ?? MISSING}</Td>
      <Td className="truncate font-bold text-strong">
        {flight.departureIcao} <span className="font-normal text-faint">→</span> {flight.arrivalIcao}
      </Td>
      <Td className="truncate text-muted">{flight.aircraftCode}</Td>
      <Td numeric>{formatBlockMinutes(flight.blockMinutes)}</Td>
      <Td numeric className={cx('font-semibold', landingTone(flight.landingRateFpm))}>
        {orDash(flight.landingRateFpm, fpm)}
      </Td>
      <Td className="text-center">
        <Chip tone={SCORE_TONE[grade.tier]} className="w-9 justify-center text-mini tracking-normal">
          {grade.letter}
        </Chip>
      </Td>
    </Tr>
  );
}
