/*
 * Draws a round help button that asks the tutorial context to start the tour for the given view.
 * It must be rendered inside a `TutorialProvider`, even for a view without a tour, because the
 * context is read before that check.
 */
import { CircleHelp } from 'lucide-react';
import { cx } from '#renderer/ui/cx.ts';
import { IconButton } from '#renderer/ui/IconButton.tsx';
import type { ViewId } from '#shared/navigation.ts';
import { hasPageTour } from './steps/pageTours.ts';
import { useTutorial } from './TutorialProvider.tsx';

/**
 * Class sets for the surface behind the button; the keys double as the allowed values of `tone`.
 */
const TONE = {
  navy: 'border-passport-text/20 bg-passport-text/10 text-passport-text enabled:hover:bg-passport-text/20 enabled:hover:text-passport-text',
  paper: 'border-border-strong bg-surface',
};

/** Starts the screen's page tour. A screen without one gets no button. */
export function PageHelpButton({ view, tone = 'navy' }: { view: ViewId; tone?: keyof typeof TONE }) {
  const { startPageTour } = useTutorial();
  if (!hasPageTour(view)) return null;
  return (
    <IconButton
      label="Explain this page"
      title="What am I looking at?"
      icon={<CircleHelp />}
      onClick={() => startPageTour(view)}
      className={cx('size-8 rounded-full', TONE[tone])}
    />
  );
}
