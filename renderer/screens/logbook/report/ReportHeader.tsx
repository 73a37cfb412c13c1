/*
 * Draws the banner at the top of the flight report: callsign, route, a line of details, the grade
 * and, where the plan has one, a button for its PDF. Details that are not known are left out
 * rather than marked as missing.
 */
import { Download } from 'lucide-react';
import { openExternal } from '#renderer/data/clients.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { Chip } from '#renderer/ui/Chip.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { PassportBand } from '#renderer/ui/page/PassportBand.tsx';
import { flightScoreGrade } from '#renderer/ui/score/grade.ts';
import { TONE_TEXT } from '#renderer/ui/tone.ts';
import type { FlightLogEntry } from '#shared/flights/flightLog.ts';
import { SCORE_TONE } from '../scoreTone.ts';
import type { ReportFacts } from './useReportFacts.ts';

export function ReportHeader({ flight, facts }: { flight: FlightLogEntry; facts: ReportFacts }) {
  const format = useFormat();
  // The airline and aircraft may not be found, and the join below drops empty items first. Without
  // an airline the line runs from the date straight to the aircraft, with no doubled dot.
  const details = [format.date(flight.actualArrivalAt), facts.airline?.name, facts.aircraft?.name, flight.registration];
  // Kept in a constant so that the check before the button also holds inside its click handler;
  // TypeScript would not carry the narrowing of a property into the closure. It is undefined when
  // the flight has no plan.
  const pdfUrl = flight.simbrief?.pdfUrl;
  // The spaces around the dots in the detail line are doubled, and whitespace-pre-wrap keeps the
  // browser from collapsing them.
  return (
    <PassportBand
      plane="md"
      gridSize={32}
      className="rounded-2xl px-8 py-6 shadow-plate"
      contentClassName="flex items-center gap-4"
    >
      <div className="min-w-0 flex-1">
        <Eyebrow tone="accent" className="tracking-[0.22em]">
          Operations / Logbook · Flight report
        </Eyebrow>
        <h2 className="figure mt-2 flex flex-wrap items-baseline gap-x-5 font-bold">
          {flight.callsign && <span className="text-4xl tracking-tight">{flight.callsign}</span>}{' '}
          <FlownRoute flight={flight} />
        </h2>
        <p className="mt-2 text-sm whitespace-pre-wrap text-muted">{details.filter(Boolean).join('  ·  ')}</p>
      </div>
      <GradePlate score={flight.scoreTotal} />
      {pdfUrl && (
        <Button icon={<Download />} onClick={() => openExternal(pdfUrl)}>
          OFP PDF
        </Button>
      )}
    </PassportBand>
  );
}

/**
 * On a diversion the planned airport stays visible but struck through, followed by the one used
 * instead. A flight from EHAM to EGLL that diverted to EGKK shows EGLL crossed out, then EGKK and
 * the chip.
 */
function FlownRoute({ flight: { departureIcao, arrivalIcao, divertedToIcao } }: { flight: FlightLogEntry }) {
  // The explicit spaces are needed because JSX drops whitespace that contains a line break.
  return (
    <span className="text-2xl">
      {departureIcao} <span className="text-accent">→</span>{' '}
      {divertedToIcao ? (
        <>
          <s className="text-muted">{arrivalIcao}</s> <span className="text-warning-bright">{divertedToIcao}</span>{' '}
          <Chip tone="warning" className="align-middle text-warning-bright">
            Diverted
          </Chip>
        </>
      ) : (
        arrivalIcao
      )}
    </span>
  );
}

function GradePlate({ score }: { score: number }) {
  // Letter and tier come from the same call, so the colour cannot disagree with the letter. The
  // tier picks a tone, and the tone picks the text class.
  const { letter, tier } = flightScoreGrade(score);
  return (
    <div className="shrink-0 rounded-xl border bg-surface px-5 py-3 text-center">
      <div className={cx('figure text-4xl font-bold', TONE_TEXT[SCORE_TONE[tier]])}>{letter}</div>
      <Eyebrow className="mt-1">Flight score · {score}</Eyebrow>
    </div>
  );
}
