import type { Insignia } from '#shared/pilot/ranks.ts';
import { joinWithAnd } from '#shared/text/joinWithAnd.ts';
import { plural } from '#shared/text/plural.ts';

const BAR_WORDS = ['no', 'one', 'two', 'three', 'four'];

/** The insignia in words: "Training Captain, four bars, a command wing and 1 star". */
export function insigniaLabel({ title, bars, thin, wing, stars }: Insignia): string {
  const parts = [
    bars > 0 && `${BAR_WORDS[bars]} ${bars === 1 ? 'bar' : 'bars'}`,
    thin && 'a thin bar',
    wing && 'a command wing',
    stars > 0 && plural(stars, 'star'),
  ];
  return `${title}, ${joinWithAnd(parts.filter((part) => part !== false))}`;
}
