import type { SkipBudget } from '#shared/airlines/skipRules.ts';

export type Pip = 'spent' | 'this' | 'free';

/** The block's free skips as they stand with the next one counted. */
export function allowancePips({ free, used }: SkipBudget): Pip[] {
  return Array.from({ length: free }, (_, pip) => {
    if (pip < used) return 'spent';
    return pip === used ? 'this' : 'free';
  });
}

export function allowanceSentence({ free, used, freeLeft, nextCosts }: SkipBudget): string {
  if (!nextCosts) {
    return freeLeft > 1
      ? `${freeLeft - 1} of ${free} still free after this.`
      : 'That is the last free one. Anything after it is charged.';
  }
  const gone = `Your ${free === 1 ? 'one free skip is' : `${free} free skips are`} gone`;
  return used > free
    ? `${gone}, and this is charged skip number ${used - free + 1} on this block.`
    : `${gone}. Every leg you hand back from here is charged.`;
}
