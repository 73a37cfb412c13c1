/*
 * Combines two charts of the same flight: altitude with ground speed above, vertical speed below.
 * The track is first split into three series on a common clock, so that a moment lies at the same
 * horizontal place in both charts. The figures between them are not read off the charts but come
 * from the track statistics and the logbook entry.
 */
import { useMemo } from 'react';
import { fpm, groupedFpm, orDash, signedWhole, wholeMinutes } from '#renderer/screens/logbook/readings.ts';
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { TONE_TEXT, type Tone } from '#renderer/ui/tone.ts';
import type { FlightLogEntry } from '#shared/flights/flightLog.ts';
import type { TrackStats } from '../trackAnalysis.ts';
import { profileSeries } from './chartGeometry.ts';
import { ALTITUDE_INK, GROUND_SPEED_INK, ProfileChart } from './ProfileChart.tsx';
import { TrackLineChart } from './TrackLineChart.tsx';

export function FlightProfileCard({ flight, stats }: { flight: FlightLogEntry; stats: TrackStats }) {
  const { track } = flight;
  // The charts memoise their geometry on the identity of these arrays. Building them anew on each
  // render would make that work run again every time.
  const { alt, gs, vs } = useMemo(
    () => ({ alt: profileSeries(track, 'altFt'), gs: profileSeries(track, 'gsKt'), vs: profileSeries(track, 'vsFpm') }),
    [track],
  );
  // Uses the same ink constants as the chart, so the key matches the lines.
  const legend = (
    <>
      <ChartLegend color={ALTITUDE_INK} label="Altitude" />
      <ChartLegend color={GROUND_SPEED_INK} label="Ground speed" />
    </>
  );
  // The climb gets its plus by hand, 900 reading as +900 fpm, while the descent and the touchdown
  // show the number with the sign it has. The lower chart leaves zeroFloor off because descents
  // are negative and must fit on the scale.
  return (
    <Card title="Flight profile" action={legend}>
      <ProfileChart alt={alt} gs={gs} />
      <div className="mt-4 mb-3 flex items-center gap-6 border-t pt-4">
        <Eyebrow as="h3" tone="success" className="mr-auto">
          Vertical speed
        </Eyebrow>
        <VsStat label="Max climb" value={orDash(stats.maxClimb, (rate) => `+${groupedFpm(rate)}`)} tone="accent" />
        <VsStat label="Max desc" value={orDash(stats.maxDesc, groupedFpm)} tone="warning" />
        <VsStat label="Touchdown" value={orDash(flight.landingRateFpm, fpm)} tone="success" />
      </div>
      <TrackLineChart series={vs} yLabel="fpm" color="var(--forest)" formatY={signedWhole} formatX={wholeMinutes} />
    </Card>
  );
}

/**
 * The colour is a CSS value and not a class name, hence the inline style.
 */
function ChartLegend({ color, label }: { color: string; label: string }) {
  return (
    <span className="ml-2 flex items-center gap-1.5 text-subtle">
      <span className="h-0.75 w-3.5 rounded-full" style={{ backgroundColor: color }} />
      {label}
    </span>
  );
}

function VsStat({ label, value, tone }: { label: string; value: string; tone: Tone }) {
  return (
    <span className="text-xs text-subtle">
      {label} <b className={cx('figure', TONE_TEXT[tone])}>{value}</b>
    </span>
  );
}
