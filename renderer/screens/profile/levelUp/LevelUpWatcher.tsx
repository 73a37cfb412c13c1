import { useState } from 'react';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { LevelUpModal } from './LevelUpModal.tsx';
import type { LevelRise } from './unlocks.ts';

interface LevelUpWatcherProps {
  pilot: Pilot;
  /** A flight's result is on show. The celebration waits for it, so that no key meant for that dialog dismisses it. */
  waiting: boolean;
}

/** Celebrates each level above the highest that it has seen. The level that it finds at the start is not celebrated. */
export function LevelUpWatcher({ pilot, waiting }: LevelUpWatcherProps) {
  const [highestLevel, setHighestLevel] = useState(pilot.level);
  const [rise, setRise] = useState<LevelRise | null>(null);
  if (pilot.level > highestLevel) {
    setRise({ fromLevel: highestLevel, toLevel: pilot.level });
    setHighestLevel(pilot.level);
  }

  if (!rise || waiting) return null;
  return <LevelUpModal pilot={pilot} rise={rise} onClose={() => setRise(null)} />;
}
