/*
 * Ties each manual chapter id to its page component and its list of questions, then derives the
 * lists that search and a popular selection need. Control runs once, from top to bottom, when the
 * module loads: CHAPTER_QUESTIONS is flattened into ALL_QUESTIONS, and POPULAR_QUESTIONS is looked
 * up in that. The constants must therefore stay in this order, because reading a const before its
 * line has run throws. CHAPTERS sets the order of the flattened list, not the key order of the
 * records.
 */
import type { ComponentType } from 'react';
import { MoneyChapter } from './career/MoneyChapter.tsx';
import { MONEY_QUESTIONS } from './career/moneyQuestions.tsx';
import { ProgressionChapter } from './career/ProgressionChapter.tsx';
import { PROGRESSION_QUESTIONS } from './career/progressionQuestions.tsx';
import { RatingsChapter } from './career/RatingsChapter.tsx';
import { ReputationChapter } from './career/ReputationChapter.tsx';
import { RATINGS_QUESTIONS } from './career/ratingsQuestions.tsx';
import { REPUTATION_QUESTIONS } from './career/reputationQuestions.tsx';
import { CHAPTERS, type ChapterId } from './chapters.ts';
import { CompletionChapter } from './flying/CompletionChapter.tsx';
import { COMPLETION_QUESTIONS } from './flying/completionQuestions.tsx';
import { DispatchChapter } from './flying/DispatchChapter.tsx';
import { DISPATCH_QUESTIONS } from './flying/dispatchQuestions.tsx';
import { LiveFlightChapter } from './flying/LiveFlightChapter.tsx';
import { LIVE_FLIGHT_QUESTIONS } from './flying/liveFlightQuestions.tsx';
import { ScoringChapter } from './flying/ScoringChapter.tsx';
import { SCORING_QUESTIONS } from './flying/scoringQuestions.tsx';
import { InboxChapter } from './living/InboxChapter.tsx';
import { INBOX_QUESTIONS } from './living/inboxQuestions.tsx';
import { SettingsChapter } from './living/SettingsChapter.tsx';
import { SETTINGS_QUESTIONS } from './living/settingsQuestions.tsx';
import { TroubleshootingChapter } from './living/TroubleshootingChapter.tsx';
import { TROUBLESHOOTING_QUESTIONS } from './living/troubleshootingQuestions.tsx';
import type { QuestionEntry } from './questionEntry.ts';
import { BridgeChapter } from './start/BridgeChapter.tsx';
import { BRIDGE_QUESTIONS } from './start/bridgeQuestions.tsx';
import { FirstFlightChapter } from './start/FirstFlightChapter.tsx';
import { FIRST_FLIGHT_QUESTIONS } from './start/firstFlightQuestions.tsx';
import { OverviewChapter } from './start/OverviewChapter.tsx';
import { OVERVIEW_QUESTIONS } from './start/overviewQuestions.tsx';
import { SimLinkChapter } from './start/SimLinkChapter.tsx';
import { SIM_LINK_QUESTIONS } from './start/simLinkQuestions.tsx';
import { AirlinesChapter } from './work/AirlinesChapter.tsx';
import { AIRLINES_QUESTIONS } from './work/airlinesQuestions.tsx';
import { CharterChapter } from './work/CharterChapter.tsx';
import { CHARTER_QUESTIONS } from './work/charterQuestions.tsx';
import { OwnAircraftChapter } from './work/OwnAircraftChapter.tsx';
import { OWN_AIRCRAFT_QUESTIONS } from './work/ownAircraftQuestions.tsx';
import { RotationChapter } from './work/RotationChapter.tsx';
import { ROTATION_QUESTIONS } from './work/rotationQuestions.tsx';

/**
 * The Record type makes the compiler reject a missing or unknown chapter id. It cannot notice two
 * chapters swapped, since the components all fit the same type.
 */
export const CHAPTER_CONTENT: Record<ChapterId, ComponentType> = {
  overview: OverviewChapter,
  'sim-link': SimLinkChapter,
  bridge: BridgeChapter,
  'first-flight': FirstFlightChapter,
  charter: CharterChapter,
  'own-aircraft': OwnAircraftChapter,
  airlines: AirlinesChapter,
  rotation: RotationChapter,
  dispatch: DispatchChapter,
  'live-flight': LiveFlightChapter,
  completion: CompletionChapter,
  scoring: ScoringChapter,
  progression: ProgressionChapter,
  ratings: RatingsChapter,
  reputation: ReputationChapter,
  money: MoneyChapter,
  inbox: InboxChapter,
  settings: SettingsChapter,
  troubleshooting: TroubleshootingChapter,
};

/**
 * A chapter without questions still needs its key, with an empty array. Ids must be unique across
 * these arrays, which the types do not check; with a duplicate, a lookup by id finds the first one
 * only.
 */
export const CHAPTER_QUESTIONS: Record<ChapterId, readonly QuestionEntry[]> = {
  overview: OVERVIEW_QUESTIONS,
  'sim-link': SIM_LINK_QUESTIONS,
  bridge: BRIDGE_QUESTIONS,
  'first-flight': FIRST_FLIGHT_QUESTIONS,
  charter: CHARTER_QUESTIONS,
  'own-aircraft': OWN_AIRCRAFT_QUESTIONS,
  airlines: AIRLINES_QUESTIONS,
  rotation: ROTATION_QUESTIONS,
  dispatch: DISPATCH_QUESTIONS,
  'live-flight': LIVE_FLIGHT_QUESTIONS,
  completion: COMPLETION_QUESTIONS,
  scoring: SCORING_QUESTIONS,
  progression: PROGRESSION_QUESTIONS,
  ratings: RATINGS_QUESTIONS,
  reputation: REPUTATION_QUESTIONS,
  money: MONEY_QUESTIONS,
  inbox: INBOX_QUESTIONS,
  settings: SETTINGS_QUESTIONS,
  troubleshooting: TROUBLESHOOTING_QUESTIONS,
};

export interface ChapterQuestion extends QuestionEntry {
  chapter: ChapterId;
}

/**
 * Each entry is copied with its chapter id added, so the source lists need not repeat it. Two
 * questions in one chapter and three in the next give five entries in a row. A chapter absent from
 * CHAPTERS contributes nothing.
 */
export const ALL_QUESTIONS: readonly ChapterQuestion[] = CHAPTERS.flatMap(({ id: chapter }) =>
  CHAPTER_QUESTIONS[chapter].map((entry) => ({ ...entry, chapter })),
);

/**
 * The order here is the order of POPULAR_QUESTIONS. These are plain strings to the compiler, so
 * renaming a question's id means changing it here by hand.
 */
export const POPULAR_IDS = [
  'do-i-need-the-bridge',
  'start-greyed-out',
  'no-contracts-for-new-rating',
  'connected-but-nothing',
  'soft-landing-scored-low',
  'pay-did-not-rise',
  'which-rating-first',
  'airline-wont-hire',
];

/**
 * An id that matches no question turns into an empty array, which flatMap drops: with one unknown
 * id among the eight, seven entries come out and nothing throws.
 */
export const POPULAR_QUESTIONS = POPULAR_IDS.flatMap((id) => ALL_QUESTIONS.find((entry) => entry.id === id) ?? []);
