import { useEffect, useState } from 'react';
import { withToggled } from '#renderer/data/withToggled.ts';
import { loadPinned, savePinned } from './pinnedJobs.ts';

/** The jobs that a career has pinned. The key must stay the same for as long as the caller is mounted. */
export function usePinnedCharter(pinKey: string) {
  const [pinned, setPinned] = useState(() => loadPinned(localStorage, pinKey));
  useEffect(() => savePinned(localStorage, pinKey, pinned), [pinKey, pinned]);
  return { pinned, toggle: (id: string) => setPinned((ids) => withToggled(ids, id)) };
}
