/*
 * Closes the sidebar with a button that shows who the pilot is and how far the career has come.
 * The pilot prop supplies the name, picture, level and rank, while the flight time comes from the
 * pilot context.
 */
import { usePilot } from '#renderer/data/pilot/PilotProvider.tsx';
import { formatCareerTime } from '#renderer/format/careerTime.ts';
import { pilotAvatarSrc } from '#renderer/ui/art/pilotAvatars.ts';
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { RankInsignia } from '#renderer/ui/people/RankInsignia.tsx';
import { levelProgress } from '#shared/pilot/levelProgress.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { insigniaForPilot, positionForPilot } from '#shared/pilot/ranks.ts';
import { AvatarWithProgress } from './AvatarWithProgress.tsx';
import { entryLook } from './entryLook.ts';

export function PilotFooter({ pilot, active, onClick }: { pilot: Pilot; active: boolean; onClick: () => void }) {
  const { flightMinutes } = usePilot();
  // Destructuring takes the first whole code point, where an index of 0 could cut a surrogate pair
  // in half. An empty name falls back to an empty string, so toUpperCase still has a string to
  // work on.
  const [initial = ''] = pilot.name;
  // The aria-label replaces the inner text as the button's accessible name, so the name, time and
  // rank are visual only.
  return (
    <button
      type="button"
      aria-label="Open pilot profile"
      aria-current={active ? 'page' : undefined}
      onClick={onClick}
      className={cx(entryLook(active), 'flex items-center gap-3 px-4 py-3 short:py-1.5')}
    >
      <AvatarWithProgress
        avatarSrc={pilotAvatarSrc(pilot)}
        initial={initial.toUpperCase()}
        level={pilot.level}
        percent={levelProgress(pilot.level, pilot.xp).percent}
      />
      <span className="min-w-0 flex-1">
        <span className="flex flex-wrap items-baseline gap-x-2">
          <span className="truncate text-note font-semibold text-strong">{pilot.name}</span>
          <span className="figure text-2xs text-faint">{formatCareerTime(flightMinutes)}</span>
        </span>
        <Eyebrow as="span" className="block truncate text-3xs tracking-wider">
          {positionForPilot(pilot)}
        </Eyebrow>
      </span>
      <RankInsignia insignia={insigniaForPilot(pilot)} size="sm" />
    </button>
  );
}
