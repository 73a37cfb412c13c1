/*
 * Renders the score sheet to static markup and compares its visible text, and checks the bounds of
 * the letter grades. The areas pass through `scoreComponents` first, so labels and deductions are
 * tested along with the layout.
 */
import { renderToStaticMarkup } from 'react-dom/server';
import { expect, test } from 'vitest';
import type { ScoreArea } from '#shared/flights/scoring/score.ts';
import { flightScoreGrade } from './grade.ts';
import { ScoreSheet } from './ScoreSheet.tsx';
import { scoreComponents } from './scoreComponents.ts';

/**
 * Each tag becomes a space and runs of spaces shrink to one, so neighbouring cells stay apart in
 * the text.
 */
function sheetText(costs: number[], total: number): string {
  const keys = ['landing', 'ontime'] as const;
  const areas: ScoreArea[] = costs.map((cost, index) => ({
    key: keys[index] ?? 'taxi',
    name: 'Long name',
    detail: '',
    weight: 0.5,
    reading: 'read',
    score: 80,
    cost,
  }));
  const markup = renderToStaticMarkup(<ScoreSheet components={scoreComponents({ areas })} total={total} />);
  return markup
    .replace(/<[^>]+>/g, ' ')
    .replace(/ +/g, ' ')
    .trim();
}

// In the first case 7 points are lost yet the total reads 85, not 93, which proves that the sheet
// doesn't compute it.
test.each([
  [[7, 0], 85, 'Landing read −7 80 On time read 80 Marked down 7 points. Flight score 85 out of 100.'],
  [[1], 99, 'Landing read −1 80 Marked down 1 point. Flight score 99 out of 100.'],
  [[0], 99, 'Landing read 80 Nothing marked against you. Flight score 99 out of 100.'],
  [[], 50, ''],
])('areas costing %j are summed up beside the total as given', (costs, total, text) => {
  expect(sheetText(costs, total)).toBe(text);
});

test('a grade begins at its bound, and the score is not rounded first', () => {
  const letters = [97, 96.9, 90, 85, 84.99, 75, 70, 60, 50, 49].map((score) => flightScoreGrade(score).letter);
  expect(letters.join(' ')).toBe('A+ A A A− B+ B B− C D E');
});
