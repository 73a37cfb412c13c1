/*
 * Holds the career offers as data: the texts a card shows, and the piece of wizard state that
 * choosing it sets. CareerPathStep filters the list and hands choice to the state, while PathCard
 * draws the rest. Levels and sums come from the shared balancing constants, so the cards follow
 * when those change.
 */
import { BookOpen, GraduationCap, type LucideIcon, Plane } from 'lucide-react';
import type { Tone } from '#renderer/ui/tone.ts';
import {
  STARTING_LEVEL_AIRLINE_PATH,
  STARTING_LEVEL_ZERO_PATH,
  STARTING_MONEY_AIRLINE_PATH,
  STARTING_MONEY_ZERO_PATH,
} from '#shared/balancing/careerStart.ts';
import type { WizardState } from '../wizard/wizardState.ts';

export interface PathOffer {
  Icon: LucideIcon;
  /**
   * Also the React key of the card, so it must differ between offers.
   */
  title: string;
  tagline: string;
  description: string;
  /**
   * Shown as label and value in the order written, which holds for keys that are not whole
   * numbers. Each label can occur once per offer.
   */
  points: Record<string, string>;
  bestFor: string;
  cashLabel: string;
  /** Null when it differs from career to career. */
  cash: number | null;
  /**
   * Set by hand for each offer and not derived from the sign of cash, so a change of sign in the
   * balancing constants calls for a look here.
   */
  cashTone: Tone;
  /** What choosing it changes. */
  choice: Partial<WizardState> & Pick<WizardState, 'careerPath' | 'fromLibrary'>;
}

/**
 * The order here is the order on screen. The first and last offers reset airlineLicense, so no jet
 * rating lingers after a change of path. The airline offer leaves it out, so clicking that card
 * again keeps the jet already picked. An offer with fromLibrary true is dropped when the library
 * is not offered.
 */
export const PATH_OFFERS: readonly PathOffer[] = [
  {
    Icon: GraduationCap,
    title: 'From zero',
    tagline: 'Flight school graduate',
    description:
      'A fresh single-engine licence and nothing else. Charter work buys the hours, the hours buy the ratings, and the ratings are what an airline asks to see.',
    points: {
      'You hold': `Cessna 172 rating, level ${STARTING_LEVEL_ZERO_PATH}`,
      'You fly': 'Light charter out of your home field',
      Airliner: 'Several ratings and a lot of hours away',
    },
    bestFor:
      'Flying the whole route, from a training aircraft up to a jet. It is the longer way round, and every rung is yours.',
    cashLabel: 'Starting cash',
    cash: STARTING_MONEY_ZERO_PATH,
    cashTone: 'success',
    choice: { careerPath: 'zero', fromLibrary: false, airlineLicense: null },
  },
  {
    Icon: Plane,
    title: 'Airline pilot',
    tagline: 'Type-rated and hireable',
    description:
      'Sim school is behind you and it was paid for on credit. You hold a jet rating and a logbook to match, so airlines will take your application on day one.',
    points: {
      'You hold': `A jet type rating, level ${STARTING_LEVEL_AIRLINE_PATH}`,
      'You fly': 'An airline roster, from the first week',
      'The catch': 'Training debt to clear before you profit',
    },
    bestFor: 'Getting into an airliner straight away. You skip the light aircraft entirely, and you start owing money.',
    cashLabel: 'Training debt',
    cash: STARTING_MONEY_AIRLINE_PATH,
    cashTone: 'danger',
    choice: { careerPath: 'airline', fromLibrary: false },
  },
  {
    Icon: BookOpen,
    title: 'Ready-made',
    tagline: 'From the career library',
    description:
      'Skip the start and take over a pilot who is already flying. The career library has airline captains, business jet pilots and bush flyers, each with a flight briefed and waiting.',
    points: {
      'You hold': 'The ratings and hours of the career you pick',
      'You fly': 'Their aircraft, from their base',
      'You keep': 'Your own name, photo and callsign',
    },
    bestFor: 'Starting in the middle of the kind of flying you like, without working up to it.',
    cashLabel: 'Starting cash',
    cash: null,
    cashTone: 'neutral',
    choice: { careerPath: null, fromLibrary: true, airlineLicense: null },
  },
];
