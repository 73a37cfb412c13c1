/*
 * Presents the collection of special charter stamps: progress tiles, a filter and search, one
 * collapsible group for each tier, and a dialog for the opened stamp. The board holds the filter,
 * the search text and the id of the open route; a click on a stamp or a deep link sets that id.
 * Progress is counted over all badges, whereas the groups receive only those that pass the filter
 * and search.
 */
import { ChevronRight } from 'lucide-react';
import { useState } from 'react';
import { useDeepLink } from '#renderer/data/navigation.ts';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { specialTierLabels } from '#renderer/format/labels.ts';
import { cx } from '#renderer/ui/cx.ts';
import { StatTile } from '#renderer/ui/figures/StatTile.tsx';
import { SearchField } from '#renderer/ui/form/SearchField.tsx';
import { Segmented } from '#renderer/ui/form/Segmented.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { CenteredMessage } from '#renderer/ui/status/CenteredMessage.tsx';
import { SPECIAL_TIERS, type SpecialTier } from '#shared/flights/specials/specialRoute.ts';
import { countStamps, type SpecialCharterBadge, type StampCount, summariseProgress } from './badges.ts';
import { filterBadges, STAMP_FILTERS, type StampFilter } from './filterBadges.ts';
import { SpecialCharterDetail } from './SpecialCharterDetail.tsx';
import { SpecialCharterStamp } from './SpecialCharterStamp.tsx';
import { TIER_INK } from './stampLook.ts';

interface SpecialChartersBoardProps {
  badges: readonly SpecialCharterBadge[];
  /**
   * Seeds the open route on the first render and is also passed to useDeepLink, through which
   * later links reach the board.
   */
  initialRouteId?: string;
  onOpenLogbook: (flightLogId: number) => void;
}

export function SpecialChartersBoard({ badges, initialRouteId, onOpenLogbook }: SpecialChartersBoardProps) {
  const [filter, setFilter] = useState<StampFilter>('all');
  const [search, setSearch] = useState('');
  // Holds the id and not the badge, so the dialog is filled from the current badges on each
  // render.
  const [openRouteId, setOpenRouteId] = useState(initialRouteId ?? null);
  const linkedRouteId = useDeepLink(initialRouteId);
  // Setting state while rendering makes React run this component again at once, before its
  // children. useDeepLink therefore has to return undefined on that next run, or the renders would
  // not settle. The test is against undefined alone, so other values are taken over as they are.
  if (linkedRouteId !== undefined) setOpenRouteId(linkedRouteId);

  const shown = filterBadges(badges, filter, search, useWorldData().airportByIcao);
  // Searches all badges and not the shown ones, so changing the filter or the search doesn't close
  // an open dialog. An id that matches nothing, or a route without a stamp, opens no dialog.
  const open = badges.find(({ route }) => route.id === openRouteId);

  return (
    <>
      <ProgressRow badges={badges} />
      <Card
        title="Special charter stamps"
        subtitle={`${shown.length} shown`}
        headerClassName="flex-wrap"
        action={
          <>
            <Segmented aria-label="Stamps to show" value={filter} options={STAMP_FILTERS} onChange={setFilter} />
            <SearchField
              size="md"
              placeholder="Route, client, city"
              value={search}
              onChange={setSearch}
              className="w-44"
            />
          </>
        }
      >
        {SPECIAL_TIERS.map((tier) => (
          <TierGroup
            key={tier}
            tier={tier}
            badges={shown.filter((badge) => badge.tier === tier)}
            onOpen={setOpenRouteId}
          />
        ))}
        {shown.length === 0 && (
          <CenteredMessage>Nothing matches that. Clear the search or switch the filter.</CenteredMessage>
        )}
      </Card>
      {open?.earned && (
        <SpecialCharterDetail
          route={open.route}
          tier={open.tier}
          earned={open.earned}
          onClose={() => setOpenRouteId(null)}
          onOpenLogbook={onOpenLogbook}
        />
      )}
    </>
  );
}

/**
 * The result is spread straight into a StatTile, so its keys have to match the tile's props. 3 of
 * 12 gives "3 / 12" and 25 percent.
 */
function progressFigures({ earned, total }: StampCount) {
  return { value: `${earned} / ${total}`, progressPercent: (earned / total) * 100 };
}

/**
 * Gets the unfiltered badges, which keeps these totals steady while the player searches.
 */
function ProgressRow({ badges }: { badges: readonly SpecialCharterBadge[] }) {
  const progress = summariseProgress(badges);
  const remaining = ({ earned, total }: StampCount) => total - earned;
  return (
    <div data-tour="career-specials" className="grid grid-cols-4 gap-3">
      <StatTile
        size="lg"
        label="Stamps earned"
        tone="accent"
        {...progressFigures(progress)}
        sub={
          progress.earned === 0 ? 'Fly a special job to open the collection' : `${remaining(progress)} still out there`
        }
      />
      {SPECIAL_TIERS.map((tier) => {
        // The same count feeds the fraction, the bar and the remainder: 5 of 8 leaves "3 to go",
        // and 8 of 8 reads "Complete".
        const count = progress.byTier[tier];
        return (
          <StatTile
            key={tier}
            size="lg"
            label={specialTierLabels[tier]}
            {...progressFigures(count)}
            valueClass={TIER_INK[tier].text}
            progressBarClass={TIER_INK[tier].bar}
            sub={remaining(count) === 0 ? 'Complete' : `${remaining(count)} to go`}
          />
        );
      })}
    </div>
  );
}

/**
 * The badges are already narrowed to this tier and to the current filter and search.
 */
interface TierGroupProps {
  tier: SpecialTier;
  badges: readonly SpecialCharterBadge[];
  onOpen: (routeId: string) => void;
}

/**
 * The heading counts what is shown, not the whole tier. With 2 stamped badges out of 6, the
 * "Stamped" filter turns 2/6 into 2/2.
 */
function TierGroup({ tier, badges, onOpen }: TierGroupProps) {
  const [expanded, setExpanded] = useState(true);
  const { earned, total } = countStamps(badges);
  // Comes after useState because hooks must run on each render. An empty group stays mounted and
  // merely draws nothing, so a tier the player has collapsed is still collapsed when its badges
  // return.
  if (total === 0) return null;

  return (
    <>
      <h3>
        <button
          type="button"
          aria-expanded={expanded}
          onClick={() => setExpanded(!expanded)}
          className="eyebrow flex w-full items-center gap-2 rounded-md py-2.5 text-subtle"
        >
          <ChevronRight size={14} className={cx('transition-transform', expanded && 'rotate-90')} />
          <span className={TIER_INK[tier].text}>{specialTierLabels[tier]}</span>
          <span className="flex-1 border-t" />
          {earned}/{total}
        </button>
      </h3>
      {expanded && (
        <div className="grid grid-cols-[repeat(auto-fill,minmax(6.5rem,1fr))] justify-items-center gap-3 pt-1 pb-4">
          {badges.map((badge) => (
            <SpecialCharterStamp key={badge.route.id} badge={badge} onOpen={() => onOpen(badge.route.id)} />
          ))}
        </div>
      )}
    </>
  );
}
