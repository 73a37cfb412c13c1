/*
 * Draws the tiers as a vertical ladder of buttons joined by a line, for picking the one to look
 * at. The selection belongs to the parent: a click reports the tier through onSelect, and the
 * highlight moves when `selected` comes back changed. The colours of the numbered discs and of the
 * counts follow the tier's status through TIER_LOOK, while the highlight of the row follows the
 * selection, so the two are independent.
 */
import { Check } from 'lucide-react';
import { cx } from '#renderer/ui/cx.ts';
import { Card } from '#renderer/ui/page/Card.tsx';
import { TONE_TEXT } from '#renderer/ui/tone.ts';
import type { AircraftTier } from '#shared/aircraft/aircraftType.ts';
import { TIERS } from '#shared/aircraft/tiers.ts';
import { plural } from '#shared/text/plural.ts';
import type { TierGroup } from './tierLadder.ts';
import { TIER_LOOK } from './tierLook.ts';

interface TierSpineProps {
  /**
   * Drawn from top to bottom in the order given, and numbered by it.
   */
  tiers: readonly TierGroup[];
  /**
   * Undefined highlights no row.
   */
  selected: AircraftTier | undefined;
  onSelect: (tier: AircraftTier) => void;
}

/** The ladder of licence classes. */
export function TierSpine({ tiers, selected, onSelect }: TierSpineProps) {
  // The `group` class on the list item lets a row know whether it is the first or the last, which
  // its connecting line depends on.
  return (
    <Card
      title="Progression"
      padding="none"
      headerClassName="mx-5 mt-5 mb-3"
      className="max-h-full w-60 shrink-0 self-start overflow-y-auto pb-2 @4xl:w-72.5"
    >
      <ol>
        {tiers.map((group, index) => (
          <li key={group.tier} className="group">
            <SpineRow
              group={group}
              position={index + 1}
              active={group.tier === selected}
              onSelect={() => onSelect(group.tier)}
            />
          </li>
        ))}
      </ol>
    </Card>
  );
}

interface SpineRowProps {
  group: TierGroup;
  /**
   * Counted from one. It is the place in the list shown, so tiers left out of `tiers` leave no gap
   * in the numbers.
   */
  position: number;
  active: boolean;
  onSelect: () => void;
}

/**
 * Each row draws its own piece of the line over its full height, and the pieces meet to form the
 * ladder. The first piece starts at half height and the last ends there, so the line doesn't stick
 * out past the discs; with a single tier both apply and nothing of it remains. A finished tier
 * shows a tick in place of its position, and a locked label is dimmed unless its row is selected.
 */
function SpineRow({ group: { tier, status, entries, held, minLevel }, position, active, onSelect }: SpineRowProps) {
  // The disc is positioned too and comes after the line in the markup, so it covers the line where
  // they cross.
  const { node, tone } = TIER_LOOK[status];
  return (
    <button
      type="button"
      aria-current={active || undefined}
      onClick={onSelect}
      className={cx(
        'relative flex w-full items-center gap-3 border-l-3 py-2.5 pr-5 pl-4 text-left -outline-offset-2 transition-colors',
        active ? 'border-accent bg-accent/9' : 'border-transparent hover:bg-raised/55',
      )}
    >
      <span
        aria-hidden
        className={cx(
          'absolute inset-y-0 left-7 w-0.5 -translate-x-1/2 group-first:top-1/2 group-last:bottom-1/2',
          status === 'done' ? 'bg-success/45' : 'bg-border-strong',
        )}
      />
      <span
        aria-hidden
        className={cx('figure relative grid size-6 shrink-0 place-items-center rounded-full text-mini font-bold', node)}
      >
        {status === 'done' ? <Check size={13} strokeWidth={3} /> : position}
      </span>
      <span className="min-w-0 flex-1">
        <span className={cx('block font-semibold', status === 'locked' && !active ? 'text-subtle' : 'text-strong')}>
          {TIERS[tier].label}
        </span>
        <span className="figure block text-2xs text-subtle">
          L{minLevel} · {plural(entries.length, 'course')}
        </span>
      </span>
      <span className={cx('figure text-xs font-semibold', status === 'locked' ? 'text-faint' : TONE_TEXT[tone])}>
        {held}/{entries.length}
      </span>
    </button>
  );
}
