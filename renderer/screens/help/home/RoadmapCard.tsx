/*
 * Shows a roadmap written into this module as one list with finished, upcoming and sealed entries.
 * The card decides the stage of each entry by the array it comes from, and the row turns that
 * stage into a tone, a Done chip or a blur. There are no props or state, so the roadmap changes
 * only by editing the constants.
 */
import { Check, Gamepad2, Lock, Plane, Route, Trophy, Users } from 'lucide-react';
import type { ReactNode } from 'react';
import { Chip } from '#renderer/ui/Chip.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { IconTile } from '#renderer/ui/IconTile.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';

interface RoadmapItem {
  icon: ReactNode;
  title: string;
  blurb: string;
}

/**
 * An item does not store its stage: moving it from NEXT to this array is enough to give it the
 * success tone and the chip. Titles are the React keys, so they must be unique within each array.
 */
const DONE: RoadmapItem[] = [
  { icon: <Plane />, title: 'X-Plane support', blurb: 'The whole career, scoring included, now flies in X-Plane too.' },
  { icon: <Users />, title: 'Multiple careers', blurb: 'Keep several pilots going, each with a life of their own.' },
];

const NEXT: RoadmapItem[] = [
  { icon: <Gamepad2 />, title: 'Console support', blurb: 'A way in for pilots who fly on a games console.' },
  { icon: <Trophy />, title: 'Achievements', blurb: 'Notable flights get their due, next to the logbook.' },
  { icon: <Route />, title: 'New special routes', blurb: 'More of the long charters that come up only once.' },
];

/**
 * Rendered twice as a placeholder. The words remain in the page behind the blur, so they should
 * stay as general as they are.
 */
const SEALED: RoadmapItem = {
  icon: <Lock />,
  title: 'Not announced',
  blurb: 'The hangar doors stay shut until there is something to show.',
};

/**
 * The keys also define the stages a row accepts, so a new stage starts with an entry here.
 */
const STAGE_TONE = { done: 'success', next: 'accent', sealed: 'neutral' } as const;

function RoadmapRow({ item, stage }: { item: RoadmapItem; stage: keyof typeof STAGE_TONE }) {
  // A sealed row hides its text from sight with a blur and from screen readers with aria-hidden.
  // The sr-only sentence takes its place, or they would meet a list item with nothing to read.
  const sealed = stage === 'sealed';
  return (
    <li className="relative flex gap-3">
      <IconTile icon={item.icon} tone={STAGE_TONE[stage]} size="sm" />
      <div aria-hidden={sealed} className={cx('min-w-0', sealed && 'blur-[5px] select-none')}>
        <div className="flex flex-wrap items-center gap-x-2 text-note font-semibold text-strong">
          {item.title}
          {stage === 'done' && (
            <Chip tone="success" icon={<Check />}>
              Done
            </Chip>
          )}
        </div>
        <p className="mt-0.5 text-xs text-subtle">{item.blurb}</p>
      </div>
      {sealed && <span className="sr-only">Another item, not announced yet.</span>}
    </li>
  );
}

export function RoadmapCard() {
  return (
    <Card title="Roadmap" subtitle="Up next">
      <ul className="grid gap-5 max-xl:grid-cols-2">
        {DONE.map((item) => (
          <RoadmapRow key={item.title} item={item} stage="done" />
        ))}
        {NEXT.map((item) => (
          <RoadmapRow key={item.title} item={item} stage="next" />
        ))}
        <RoadmapRow item={SEALED} stage="sealed" />
        <RoadmapRow item={SEALED} stage="sealed" />
      </ul>
    </Card>
  );
}
