/*
 * Shows one tier in full: a summary card on top, then a row for each of its courses. The figures
 * in the card arrive ready-made in the TierGroup, and the rows get their entries from the same
 * group, so both describe the same set of courses. Which rows are open is decided by the parent,
 * and clicks in a row travel up to it with the key of the rating group.
 */
import { useHangar } from '#renderer/data/pilot/HangarProvider.tsx';
import { useFormat } from '#renderer/format/useFormat.ts';
import { Chip } from '#renderer/ui/Chip.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { Figure } from '#renderer/ui/figures/Figure.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { CardHeader } from '#renderer/ui/page/CardHeader.tsx';
import { TIERS } from '#shared/aircraft/tiers.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { plural } from '#shared/text/plural.ts';
import { RatingRow } from './RatingRow.tsx';
import type { TierGroup } from './tierLadder.ts';
import { TIER_LOOK } from './tierLook.ts';

interface TierDetailProps {
  group: TierGroup;
  pilot: Pilot;
  /** The keys of the rating groups whose rows are open. */
  expanded: ReadonlySet<string>;
  /**
   * The parent has to answer with a new `expanded` set, since nothing here remembers what was
   * toggled.
   */
  onToggleRating: (groupKey: string) => void;
  onBook: (groupKey: string) => void;
}

/**
 * The rows keep the order of group.entries, which groupByTier has sorted by level and then name.
 * The group key serves as React key, so it must be unique within the tier.
 */
export function TierDetail({ group, pilot, expanded, onToggleRating, onBook }: TierDetailProps) {
  // Read once here and handed down, so that all rows compare against the same set of codes.
  const hangarCodes = useHangar().codes;
  return (
    <>
      <TierSummary {...group} />
      <CardHeader
        title="Available type ratings"
        subtitle={plural(group.entries.length, 'course')}
        className="mt-6 mb-3 px-1"
      />
      <ul className="flex flex-col gap-2.5 pb-1">
        {group.entries.map((entry) => (
          <RatingRow
            key={entry.groupKey}
            entry={entry}
            pilot={pilot}
            hangarCodes={hangarCodes}
            expanded={expanded.has(entry.groupKey)}
            onToggle={() => onToggleRating(entry.groupKey)}
            onBook={() => onBook(entry.groupKey)}
          />
        ))}
      </ul>
    </>
  );
}

/**
 * The level is the lowest that a course of the tier asks for, not the level that opens all of
 * them. With 2 of 5 courses held the middle figure reads '2/5' and turns to the success tone; at 0
 * it stays plain. A null unlockCost means that no course has the status 'available' and shows '-',
 * whereas a price of 0 is still formatted as an amount.
 */
function TierSummary({ tier, status, entries, held, minLevel, unlockCost }: TierGroup) {
  const format = useFormat();
  const { label, tagline, examples } = TIERS[tier];
  const look = TIER_LOOK[status];
  return (
    <Card
      padding="lg"
      className={cx('flex flex-col gap-x-8 gap-y-4 border-l-4 @2xl:flex-row @2xl:items-center', look.edge)}
    >
      <div className="min-w-0 flex-1">
        <div className="flex items-center gap-3">
          <h2 className="text-2xl font-bold tracking-tight">{label}</h2>
          <Chip tone={look.tone}>{look.label}</Chip>
        </div>
        <p className="mt-1 text-muted">{tagline}</p>
        <p className="figure mt-1.5 text-mini text-faint">{examples}</p>
      </div>
      <div className="flex gap-8 border-dashed border-tear @max-2xl:border-t @max-2xl:pt-4 @2xl:border-l @2xl:py-2 @2xl:pl-8">
        <Figure label="Level">L{minLevel}</Figure>
        <Figure label="Held" tone={held > 0 ? 'success' : undefined}>
          {held}
          <span className="text-faint">/{entries.length}</span>
        </Figure>
        <Figure label="From">{unlockCost === null ? '-' : format.currency(unlockCost)}</Figure>
      </div>
    </Card>
  );
}
