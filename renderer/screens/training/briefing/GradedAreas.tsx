/*
 * Lists the areas of a check ride with their weights, then states in words what it takes to pass.
 * Each area becomes a MarkRow without a tone, since nothing has been marked yet.
 */
import { CardHeader } from '#renderer/ui/page/CardHeader.tsx';
import type { CheckridePlan } from '#shared/ratings/checkridePlan.ts';
import { twoDigits } from '#shared/text/twoDigits.ts';
import { MarkRow } from '../MarkRow.tsx';

/** The share of the score that fills an area's bar. */
const FULL_BAR_WEIGHT = 0.4;

export function GradedAreas({ plan: { areas, standard, arrivalIcao } }: { plan: CheckridePlan }) {
  // Built once for the subtitle and the closing paragraph, so both quote the same limits. A load
  // of 1.5 reads "1.50g".
  const touchdown = `${standard.maxLandingRateFpm} fpm and ${standard.maxLandingG.toFixed(2)}g`;
  // A weight of 0.3 prints "30%" but fills 75 percent of the bar, as 0.3 / 0.4 is 0.75. Figures
  // are rounded one by one, so they need not add up to 100.
  return (
    <section>
      <CardHeader
        level={3}
        title="What the examiner grades"
        subtitle={`Pass mark ${standard.minScore} · touchdown up to ${touchdown}`}
      />
      <ol className="mt-2.5 grid grid-cols-2 gap-2 xl:grid-cols-3">
        {areas.map(({ key, name, detail, weight }, index) => (
          <MarkRow
            key={key}
            name={name}
            detail={detail}
            percent={Math.round((weight / FULL_BAR_WEIGHT) * 100)}
            figure={`${Math.round(weight * 100)}%`}
          >
            <span className="figure text-mini text-faint">{twoDigits(index + 1)}</span>
          </MarkRow>
        ))}
      </ol>
      <p className="mt-3 text-xs text-subtle">
        Each area is marked out of 100 and weighted as shown, which is how every flight in this class is scored. Land
        within {standard.arrivalProximityNm} NM of {arrivalIcao}, no harder than {touchdown}, keep to the limits above
        and finish on {standard.minScore} or better, and the rating is yours.
      </p>
    </section>
  );
}
