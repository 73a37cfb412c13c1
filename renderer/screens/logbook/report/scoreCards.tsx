/*
 * Draws two cards for a logged flight, the landing figures and the score breakdown. Both work from
 * their props alone: LandingCard has the touchdown scored as it renders, while ScoreBreakdownCard
 * shows the areas and total stored with the flight. Missing values leave a placeholder or a
 * message, and the card itself stays.
 */
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { KeyValueList, KeyValueRow } from '#renderer/ui/figures/KeyValueList.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { debriefTone } from '#renderer/ui/score/debriefTone.ts';
import { ScoreSheet } from '#renderer/ui/score/ScoreSheet.tsx';
import { scoreComponents } from '#renderer/ui/score/scoreComponents.ts';
import { CenteredMessage } from '#renderer/ui/status/CenteredMessage.tsx';
import type { FlightLogEntry } from '#shared/flights/flightLog.ts';
import { scoreLanding } from '#shared/flights/scoring/landing.ts';
import { gLoad, groupedFpm, knots, orDash } from '../readings.ts';
import type { TrackStats } from './trackAnalysis.ts';

/**
 * Touch speed and greatest sink come from the track's statistics, while the landing rate and g are
 * read from the flight entry.
 */
interface LandingCardProps extends Pick<TrackStats, 'touchGs' | 'maxDesc'> {
  flight: FlightLogEntry;
}

export function LandingCard({ flight: { landingRateFpm, landingGForce }, touchGs, maxDesc }: LandingCardProps) {
  // Compared with null so that a rate of 0 is still scored. Without a rate the figure is drawn in
  // the muted colour and the line below it loses its rating.
  const landing = landingRateFpm === null ? null : scoreLanding(landingRateFpm, landingGForce);
  return (
    <Card title="Landing analysis" className="flex flex-col">
      <div className="my-auto pt-2 pb-5 text-center">
        <div className={cx('figure text-5xl font-bold', landing ? debriefTone(landing.total).text : 'text-muted')}>
          {orDash(landingRateFpm)}
          <span className="text-lg"> fpm</span>
        </div>
        <Eyebrow className="mt-2">Touchdown rate{landing && ` · ${landing.rate.label}`}</Eyebrow>
      </div>
      <KeyValueList className="-mb-2 border-t">
        <KeyValueRow label="Touchdown g">{orDash(landingGForce, gLoad)}</KeyValueRow>
        <KeyValueRow label="Touch speed">{orDash(touchGs, knots)}</KeyValueRow>
        <KeyValueRow label="Max sink">{orDash(maxDesc, groupedFpm)}</KeyValueRow>
      </KeyValueList>
    </Card>
  );
}

export function ScoreBreakdownCard({ flight: { scoreBreakdown, scoreTotal } }: { flight: FlightLogEntry }) {
  // A missing breakdown goes in as an empty list of areas. If no components come back, the message
  // takes the place of the sheet, while the subtitle still shows the stored total.
  const components = scoreComponents({ areas: scoreBreakdown?.areas ?? [] });
  return (
    <Card title="Score breakdown" subtitle={`${scoreTotal} / 100`}>
      {components.length > 0 ? (
        <ScoreSheet components={components} total={scoreTotal} columns={1} />
      ) : (
        <CenteredMessage>No breakdown recorded for this flight.</CenteredMessage>
      )}
    </Card>
  );
}
