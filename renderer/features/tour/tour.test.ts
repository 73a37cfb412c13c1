/*
 * Checks the tour's rules without rendering anything: which steps the arc takes for a given pilot,
 * how progress is counted, which steps open by themselves, what counts as seen, how tokens are
 * filled and where a bubble lands. The step tests run on the real step lists, so adding, removing
 * or renaming an arc step means changing the expected ids and totals here.
 */
import { expect, test } from 'vitest';
import { fillTokens } from './guide.ts';
import { bubblePosition } from './overlay/bubblePosition.ts';
import { libraryTutorialSeen, readSeenSteps, tutorialSeenFor } from './seenSteps.ts';
import { TUTORIAL_STEPS } from './steps/arcSteps.ts';
import { resolvePayload, type TutorialFacts } from './steps/tutorialStep.ts';
import { dueAutoFireSteps, firstStep, nextStep, runProgress, type TourRun } from './tourRun.ts';

/**
 * Meets no condition but `path-zero`; the tests override single facts.
 */
const NEWCOMER: TutorialFacts = {
  careerPath: 'zero',
  hasUnreadMail: false,
  hasContract: false,
  hasActiveJob: false,
  specialOfferMailId: null,
};

/**
 * Follows `nextStep` until it gives nothing, so the test would hang if a step ever led back to an
 * earlier one.
 */
function walkArc(facts: TutorialFacts): TourRun[] {
  const moves: TourRun[] = [];
  for (let step = firstStep(TUTORIAL_STEPS, facts); step; ) {
    const run: TourRun = { kind: 'arc', steps: TUTORIAL_STEPS, step };
    moves.push(run);
    step = nextStep(run, facts);
  }
  return moves;
}

test.each([
  [{}, 'welcome.zero building dashboard line-check charter-board'],
  [
    { careerPath: 'airline', hasUnreadMail: true, hasContract: true, hasActiveJob: true },
    'welcome.airline building dashboard line-check inbox contracts roster briefing',
  ],
] as const)('the arc for %j', (facts, opening) => {
  const ids = walkArc({ ...NEWCOMER, ...facts }).map(({ step }) => step.id);
  expect(ids.join(' ')).toBe(`${opening} live-flight operations-center training fleet wrap`);
});

test('reading the mail during the tour does not renumber the steps', () => {
  const moves = walkArc({ ...NEWCOMER, hasUnreadMail: true }).slice(0, 6);
  const seen = new Set(moves.map(({ step }) => step.id));
  // The walk had unread mail, but progress is counted with facts that have none. The ten steps of
  // a newcomer and the inbox step already seen still make 11.
  expect(moves.map((run) => runProgress(run, seen, NEWCOMER)).slice(-2)).toEqual([
    { index: 4, total: 11 },
    { index: 5, total: 11 },
  ]);
});

test('a special offer fires the steps not yet seen, opening on its mail', () => {
  const facts = { ...NEWCOMER, specialOfferMailId: 'mail-7' };
  const payloads = (seen: string[]) =>
    dueAutoFireSteps(new Set(seen), facts).map((step) => resolvePayload(step, facts));
  // The first payload gets its mail id from the facts, the second is fixed in its step.
  expect(payloads([])).toEqual([{ inboxItemId: 'mail-7' }, { careerTab: 'specials' }]);
  expect(payloads(['special-charter'])).toEqual([{ careerTab: 'specials' }]);
  expect(payloads(libraryTutorialSeen(true))).toEqual([]);
  expect(dueAutoFireSteps(new Set(), NEWCOMER)).toEqual([]);
});

test('declining marks every step once; a first library career keeps its page tours', () => {
  const declined = tutorialSeenFor(false);
  // A set drops repeats but keeps the order, so equality proves that no id occurs twice.
  expect(declined).toEqual([...new Set(declined)]);
  expect(libraryTutorialSeen(true)).toEqual(declined.filter((id) => !id.startsWith('page.')));
});

test.each([
  ['', []],
  ['{broken', []],
  ['{"a":1}', []],
  ['["b",3,"a","b"]', ['b', 'a']],
])('the stored list %s', (text, ids) => {
  // Unreadable text and a non-array both give an empty set; the number is dropped and the repeated
  // `b` counts once.
  expect([...readSeenSteps(text)]).toEqual(ids);
});

test('tokens are filled, fall back when empty, and other braces stay', () => {
  expect(fillTokens('{name} of {homeBase} {constructor}', { name: '', homeBase: 'EHAM' })).toBe(
    'captain of EHAM {constructor}',
  );
});

test.each([
  ['right', { left: 0, top: 4 }, { left: 124, top: 16 }],
  ['right', { left: 900, top: 600 }, { left: 488, top: 420 }],
  ['below', { left: 0, top: 100 }, { left: 16, top: 162 }],
  ['below', { left: 900, top: 600 }, { left: 488, top: 420 }],
] as const)('a bubble %s of %j stays in the window', (place, corner, position) => {
  // This window limits left to 1024 - 520 - 16 = 488 and top to 640 - 220 = 420.
  expect(bubblePosition({ ...corner, width: 100, height: 40 }, place, { innerWidth: 1024, innerHeight: 640 })).toEqual(
    position,
  );
});
