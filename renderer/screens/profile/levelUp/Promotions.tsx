/*
 * Shows up to two tiles for what a rise in level has changed: the rank title and the career tier.
 * Each is looked up for the old and for the new level, and its tile appears only where the two
 * results differ. Many rises change neither, and then the whole row disappears.
 */
import { Award, ChevronRight, Star } from 'lucide-react';
import type { ReactNode } from 'react';
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { Inset } from '#renderer/ui/page/Inset.tsx';
import { RankInsignia } from '#renderer/ui/people/RankInsignia.tsx';
import { TONE_TINT, type Tone } from '#renderer/ui/tone.ts';
import { insigniaForLevel, type RankLadder } from '#shared/pilot/ranks.ts';
import { entrance } from './entrance.ts';
import { type LevelRise, visualTierForLevel } from './unlocks.ts';

/** Both ranks are read from the ladder that the pilot is on now. */
export function Promotions({ ladder, rise: { fromLevel, toLevel } }: { ladder: RankLadder; rise: LevelRise }) {
  // The titles are compared, not the levels, so a rise that stays within one rank gives no tile.
  const [oldRank, newRank] = [insigniaForLevel(fromLevel, ladder), insigniaForLevel(toLevel, ladder)];
  // A rise from 7 to 10 leads from Cadet to Established. One from 11 to 19 stays in Established
  // and gives no tile, and one from 9 to 20 shows Cadet to Senior without the stage between.
  const [oldTier, newTier] = [visualTierForLevel(fromLevel), visualTierForLevel(toLevel)];

  // React renders a false child as nothing, which lets empty:hidden match when both conditions
  // fail. A permanent child in here would keep the border and padding on show.
  return (
    <div
      {...entrance(600, 520)}
      className="flex shrink-0 gap-4 border-b border-dashed border-tear px-6 py-4 empty:hidden short:py-2.5"
    >
      {oldRank.title !== newRank.title && (
        <PromotionTile
          icon={<Award />}
          caption="New rank"
          oldValue={oldRank.title}
          newValue={newRank.title}
          tone="braid"
          mark={<RankInsignia insignia={newRank} />}
        />
      )}
      {oldTier.id !== newTier.id && (
        <PromotionTile
          icon={<Star />}
          caption="Career tier"
          oldValue={oldTier.label}
          newValue={newTier.label}
          tone={newTier.id === 'senior' ? 'braid' : 'accent'}
        />
      )}
    </div>
  );
}

interface PromotionTileProps {
  icon: ReactNode;
  caption: string;
  oldValue: string;
  newValue: string;
  /**
   * Sets both the tint of the tile and the colour of its caption, so the two stay in step.
   */
  tone: Tone;
  /**
   * Only the rank tile passes one. Without it the text stands alone in the tile.
   */
  mark?: ReactNode;
}

function PromotionTile({ icon, caption, oldValue, newValue, tone, mark }: PromotionTileProps) {
  return (
    <Inset className={cx('flex flex-1 items-center justify-between gap-3 py-3 short:py-2', TONE_TINT[tone])}>
      <div>
        <Eyebrow tone={tone} icon={icon}>
          {caption}
        </Eyebrow>
        <div className="mt-1 flex flex-wrap items-center gap-x-1.5">
          <s className="text-note text-muted">{oldValue}</s>
          <ChevronRight size={14} />
          <b className="text-lead text-strong">{newValue}</b>
        </div>
      </div>
      {mark}
    </Inset>
  );
}
