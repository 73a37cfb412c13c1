import type { ViewId, ViewPayload } from '#shared/navigation.ts';
import type { CareerPath } from '#shared/pilot/pilot.ts';

/** What the guided tour needs to know to choose its steps. */
export interface TutorialFacts {
  careerPath: CareerPath;
  hasUnreadMail: boolean;
  hasContract: boolean;
  hasActiveJob: boolean;
  specialOfferMailId: string | null;
}

const CONDITIONS = {
  'unread-mail': (facts) => facts.hasUnreadMail,
  contract: (facts) => facts.hasContract,
  'active-job': (facts) => facts.hasActiveJob,
  'special-offer': (facts) => facts.specialOfferMailId !== null,
  'path-zero': (facts) => facts.careerPath === 'zero',
  'path-airline': (facts) => facts.careerPath === 'airline',
} satisfies Record<string, (facts: TutorialFacts) => boolean>;

type TutorialCondition = keyof typeof CONDITIONS;

export type BubblePlace = 'below' | 'right';

export interface TutorialStep {
  /** Stored in careers and the base name of the step's recording: never rename one. */
  id: string;
  /** A bar is docked along the bottom of the window, a bubble stands beside its anchor. */
  type: 'bar' | 'bubble';
  /** The screen to open. Without one the step shows over whatever is open. */
  view?: ViewId;
  viewPayload?: ViewPayload;
  dynamicPayload?: 'special-offer-mail';
  anchor?: string;
  /** Lit together with the anchor, and standing in for it when it is missing. */
  alsoAnchors?: readonly string[];
  place?: BubblePlace;
  spotlight?: boolean;
  requires?: readonly TutorialCondition[];
  eyebrow: string;
  heading?: string;
  body: string;
  welcome?: boolean;
  /** Outside the main arc. */
  standalone?: boolean;
  /** Opens by itself once its conditions hold. */
  autoFire?: boolean;
  pageTour?: boolean;
  /** Never read aloud by speech synthesis. */
  silent?: boolean;
}

/** The selector of the element that carries `data-tour={name}`. */
export function tourAnchor(name: string): string {
  return `[data-tour="${name}"]`;
}

export function meetsAll(conditions: readonly TutorialCondition[] | undefined, facts: TutorialFacts): boolean {
  return (conditions ?? []).every((condition) => CONDITIONS[condition](facts));
}

export function resolvePayload(step: TutorialStep, facts: TutorialFacts): ViewPayload | undefined {
  return step.dynamicPayload === 'special-offer-mail' && facts.specialOfferMailId
    ? { ...step.viewPayload, inboxItemId: facts.specialOfferMailId }
    : step.viewPayload;
}
