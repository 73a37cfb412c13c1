/*
 * Sums up the pilot's career: level, position, reputation grade, employer and progress to the next
 * level. Every figure is derived from the pilot on render through shared helpers, so the card
 * keeps no state. The airline adds its name and, if one is found, its logo.
 */
import { Sparkle } from 'lucide-react';
import { formatNumber } from '#renderer/format/numbers.ts';
import { findAirlineLogo } from '#renderer/ui/art/logos.ts';
import { cx } from '#renderer/ui/cx.ts';
import { ProgressBar } from '#renderer/ui/figures/ProgressBar.tsx';
import { TONE_FILL } from '#renderer/ui/tone.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import { levelProgress } from '#shared/pilot/levelProgress.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { positionForPilot } from '#shared/pilot/ranks.ts';
import { reputationGrade } from '#shared/pilot/reputationGrade.ts';
import { DashCard } from '../frame/DashCard.tsx';

interface CareerCardProps {
  pilot: Pilot;
  /**
   * Null reads as "Charter pilot" and leaves the logo out.
   */
  airline: Airline | null;
  onOpenCareer: () => void;
}

export function CareerCard({ pilot, airline, onOpenCareer }: CareerCardProps) {
  // The bar and the caption beneath it come from this one result. For a pilot at level 7 the
  // caption counts miles into L8. At the ceiling there is no next level to name, so fixed words
  // replace the figures while the bar still takes its percent.
  const { current, needed, percent, atCeiling } = levelProgress(pilot.level, pilot.xp);
  const grade = reputationGrade(pilot.reputation);
  // Stays null without an airline, so the lookup is skipped; an empty result also drops the image
  // rather than leaving a broken one. The image has an empty alt text because the airline's name
  // already stands beside it.
  const logo = airline && findAirlineLogo(airline.icao);
  return (
    <DashCard
      tone="navy"
      marker={<Sparkle />}
      label="Career"
      action={{ label: 'Career', onClick: onOpenCareer }}
      bodyClassName="justify-between"
    >
      <div className="flex items-center gap-2.5">
        <span className="figure grid size-11 shrink-0 place-items-center rounded-xl border border-braid/40 bg-braid/10 text-lg font-bold text-braid">
          {pilot.level}
        </span>
        <div className="min-w-0 flex-1">
          <p className="leading-tight font-bold text-strong @2xs:text-base">{positionForPilot(pilot)}</p>
          <p className="mt-0.5 flex items-center gap-1.5">
            <span className={cx('figure rounded-sm px-1.5 text-2xs font-bold text-passport', TONE_FILL[grade.tone])}>
              {grade.label}
            </span>
            <span className="truncate text-xs text-muted">{airline?.name ?? 'Charter pilot'}</span>
          </p>
        </div>
        {logo && (
          <img
            src={logo}
            alt=""
            className="size-7 shrink-0 rounded-lg bg-white object-contain p-0.5 @2xs:size-10 @2xs:p-1"
          />
        )}
      </div>
      <div>
        <ProgressBar percent={percent} />
        <p className="figure mt-1.5 truncate text-2xs text-muted">
          {atCeiling
            ? 'Top of the ladder'
            : `${formatNumber(current)} / ${formatNumber(needed)} miles into L${pilot.level + 1}`}
        </p>
      </div>
    </DashCard>
  );
}
