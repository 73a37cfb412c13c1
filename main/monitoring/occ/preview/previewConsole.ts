import type { OccMessage, OccSnapshot } from '#shared/occ/occSnapshot.ts';
import { headerState, withOpenItems } from '../consoleStatus.ts';
import { deriveOccSnapshot } from '../deriveOccSnapshot.ts';
import { sampleInput } from './samples.ts';
import { situations } from './situations.ts';

/** The catalogue for development builds. It is raised by the real rules, so it cannot drift from them. */
export function previewOccMessages(now: number): OccMessage[] {
  return Object.values(situations(now))
    .flatMap((situation) => deriveOccSnapshot(sampleInput(now, situation)).messages)
    .filter((message, index, all) => all.findIndex(({ id }) => id === message.id) === index)
    .map((message) => ({ ...message, id: `preview.${message.id}` }));
}

/** The chosen samples, in catalogue order, over the real flight strip and tiles. */
export function previewOccSnapshot(real: OccSnapshot, now: number, selection: readonly string[]): OccSnapshot {
  const messages = previewOccMessages(now).filter(({ id }) => selection.includes(id));
  const systems = real.systems.map((tile) => withOpenItems(tile, messages));
  return { state: headerState(messages), flight: real.flight, messages, systems, computedAt: now };
}
