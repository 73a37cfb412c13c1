/*
 * Shows the dialog that celebrates a rise from one level to a higher one. The rise goes to the
 * header, the promotions and the unlock lists, which each work out their own part from its two
 * levels, while the milestone line needs the new level alone. The parts enter in a staggered
 * sequence, with start times that run from 80 ms for the chip at the top to 900 ms for the button.
 * No state is kept here, so closing means calling onClose and letting the parent stop rendering
 * the dialog.
 */
import { Button } from '#renderer/ui/Button.tsx';
import { Chip } from '#renderer/ui/Chip.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { DialogFrame } from '#renderer/ui/dialog/DialogFrame.tsx';
import { PinnedFoot } from '#renderer/ui/PinnedFoot.tsx';
import { PassportBand } from '#renderer/ui/page/PassportBand.tsx';
import { ScrollArea } from '#renderer/ui/ScrollArea.tsx';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { insigniaForPilot } from '#shared/pilot/ranks.ts';
import './levelUp.css';
import { ChevronRight, Flag, Sparkles, TrendingUp } from 'lucide-react';
import { entrance } from './entrance.ts';
import { Promotions } from './Promotions.tsx';
import { UnlockSections } from './UnlockSections.tsx';
import { type LevelRise, nextMilestoneAfter } from './unlocks.ts';

/**
 * The single space is how KeyboardEvent.key names the space bar.
 */
const CLOSING_KEYS = ['Escape', 'Enter', ' '];
/**
 * The light is a pseudo-element of the backdrop, so it needs no markup of its own, and max-w-full
 * keeps the wide shape inside a narrow window.
 */
const GLOW =
  'before:absolute before:h-3/5 before:w-200 before:max-w-full before:animate-pulse before:rounded-full before:bg-linear-to-br before:from-passport-braid/30 before:to-accent/30 before:blur-3xl';

interface LevelUpModalProps {
  pilot: Pilot;
  /**
   * Expected to go upwards: LevelUpWatcher builds one only when the pilot's level exceeds the
   * highest it has seen.
   */
  rise: LevelRise;
  onClose: () => void;
}

/**
 * The header, the promotions and the foot with the button refuse to shrink. On a low window the
 * scroll area between them has to give up the height, which keeps the button in view.
 */
export function LevelUpModal({ pilot, rise, onClose }: LevelUpModalProps) {
  return (
    <DialogFrame
      foremost
      onClose={onClose}
      closingKeys={CLOSING_KEYS}
      label="Level up"
      backdropClassName={cx('animate-[level-up-backdrop_280ms_ease-out]', GLOW)}
      className="flex max-w-3xl animate-[level-up-card_520ms_cubic-bezier(0.3,1.35,0.5,1)] flex-col overflow-hidden"
    >
      <Header name={pilot.name} rise={rise} />
      <Promotions ladder={insigniaForPilot(pilot).ladder} rise={rise} />
      <ScrollArea label="Now within reach">
        <div className="flex flex-col gap-4 px-6 py-5 short:py-3">
          <UnlockSections licenses={pilot.licenses} rise={rise} />
          <NextMilestone level={rise.toLevel} />
        </div>
        <PinnedFoot />
      </ScrollArea>
      <div {...entrance(900)} className="flex shrink-0 justify-center border-t px-6 py-4 short:py-2.5">
        <Button autoFocus variant="primary" size="lg" icon={<TrendingUp />} onClick={onClose}>
          Continue your career
        </Button>
      </div>
    </DialogFrame>
  );
}

function Header({ name, rise: { fromLevel, toLevel } }: { name: string; rise: LevelRise }) {
  // A rise from 7 to 10 adds a "+3 levels" chip. A rise by one level adds none, as the line "L7 >
  // L8" already says it.
  const gained = toLevel - fromLevel;
  return (
    <PassportBand
      plane="md"
      className="shrink-0 px-6 py-6 short:py-3"
      contentClassName="flex flex-col items-center gap-2 short:gap-1"
    >
      <Chip {...entrance(80)} tone="braid" icon={<Sparkles />}>
        Level up <Sparkles />
      </Chip>
      <div className="relative">
        <div
          aria-hidden
          className="absolute -inset-x-8 inset-y-0 animate-pulse rounded-full bg-passport-braid/25 blur-2xl"
        />
        <div className="figure relative animate-[level-up-number_720ms_cubic-bezier(0.3,1.4,0.5,1)_200ms_backwards] text-8xl font-bold text-passport-braid short:text-6xl">
          {toLevel}
        </div>
      </div>
      <div {...entrance(380)} className="figure flex items-center gap-1.5 text-note text-muted">
        L{fromLevel} <ChevronRight size={14} /> <b className="text-strong">L{toLevel}</b>
        {gained > 1 && (
          <Chip tone="accent" className="ml-1">
            +{gained} levels
          </Chip>
        )}
      </div>
      <h2 {...entrance(480)} className="text-center text-2xl font-bold tracking-tight wrap-anywhere short:text-xl">
        Congratulations, {name}
      </h2>
    </PassportBand>
  );
}

/**
 * Looks above the new level, so a milestone reached by this very rise is not announced as the next
 * one. A rise from 7 to 10 points to the Senior tier at L20, and from level 20 on the line is left
 * out.
 */
function NextMilestone({ level }: { level: number }) {
  const milestone = nextMilestoneAfter(level);
  if (!milestone) return null;
  return (
    <p {...entrance(800)} className="flex items-center justify-center gap-2 text-note text-subtle">
      <Flag size={14} />
      <span>
        Next milestone: <b className="text-strong">{milestone.label}</b> · at L{milestone.atLevel}
      </span>
    </p>
  );
}
