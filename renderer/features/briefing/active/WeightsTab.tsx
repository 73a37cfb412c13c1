/*
 * Sets the plan's weights against their limits as bars, beside the fuel plan and a plate with
 * block and trip fuel. Rows are prepared by the plan figure helpers, and each figure passes
 * through the pilot's format, which also supplies the unit in the titles. Only the weights card
 * falls back to the pending note.
 */
import { useFormat } from '#renderer/format/useFormat.ts';
import { Figure } from '#renderer/ui/figures/Figure.tsx';
import { ProgressBar } from '#renderer/ui/figures/ProgressBar.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { PassportBand } from '#renderer/ui/page/PassportBand.tsx';
import { weightFigure } from '../planFormats.ts';
import { type BriefedFlight, hasOfp } from './briefedFlight.ts';
import { FigureCard } from './FigureCard.tsx';
import { PendingOfp } from './PendingOfp.tsx';
import { fuelPlanRows, type WeightAgainstLimit, weightsAgainstLimits } from './planFigures.ts';

/**
 * Fill of a reference row's bar. It is the same whatever the value and says nothing about a ratio.
 */
const REFERENCE_BAR_PERCENT = 64;

export function WeightsTab({ flight }: { flight: BriefedFlight }) {
  const format = useFormat();
  const { active } = flight;
  const unit = format.weightUnit;
  // The weights are tested apart from the OFP, since a fetched plan may lack them. The fuel cards
  // are drawn in either case.
  return (
    <div className="grid grid-cols-2 gap-4">
      <Card title={`Weights · ${unit}`} padding="lg" className="flex flex-col">
        {hasOfp(active) && active.simbriefWeights ? (
          <ul className="flex flex-1 flex-col justify-between gap-4">
            {weightsAgainstLimits(active.simbriefWeights, flight).map((weight) => (
              <WeightBar key={weight.label} {...weight} />
            ))}
          </ul>
        ) : (
          <PendingOfp />
        )}
      </Card>
      <div className="flex flex-col gap-4">
        <FigureCard title={`Fuel plan · ${unit}`} padding="lg" rows={fuelPlanRows(active, format)} />
        <PassportBand gridSize={24} className="rounded-2xl p-6 shadow-plate" contentClassName="flex justify-between">
          <Figure label={`Block fuel · ${unit}`} size="lg" tone="success">
            <span className="text-4xl">{weightFigure(active.fuelBlockKg, format)}</span>
          </Figure>
          <Figure label={`Trip fuel · ${unit}`} size="lg" align="right">
            {weightFigure(active.fuelTripKg, format)}
          </Figure>
        </PassportBand>
      </div>
    </div>
  );
}

/**
 * Value and limit may each be null. The texts still go through the formatter, while the bar stays
 * empty and in the accent colour unless it is a reference row.
 */
function WeightBar({ label, value, max, isReference }: WeightAgainstLimit) {
  const format = useFormat();
  // A missing or zero limit gives 0 instead of a division by zero. 60000 of 75000 gives 80, and
  // 78000 gives 104, so the result can pass 100.
  const percent = value !== null && max !== null && max > 0 ? (value / max) * 100 : 0;
  // A weight exactly at its limit is not over it and keeps the accent colour.
  const overLimit = value !== null && max !== null && value > max;
  return (
    <li>
      <div className="mb-1.5 flex items-baseline justify-between gap-3 text-note">
        <span className="text-subtle">{label}</span>
        <span className="figure font-bold text-strong">
          {weightFigure(value, format)}{' '}
          <span className="text-mini font-normal text-faint">/ {weightFigure(max, format)}</span>
        </span>
      </div>
      {isReference ? (
        <ProgressBar percent={REFERENCE_BAR_PERCENT} tone="neutral" />
      ) : (
        <ProgressBar percent={percent} tone={overLimit ? 'danger' : 'accent'} />
      )}
    </li>
  );
}
