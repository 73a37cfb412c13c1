/*
 * Lays out the frame around a wizard step: checklist at the side, title on top, a scrolling body,
 * and the buttons at the foot. It makes no decisions about the flow, as the caller says which
 * buttons exist, what they do and whether going on is allowed. Header and footer stay put while
 * only the body scrolls.
 */
import { ArrowLeft, ArrowRight } from 'lucide-react';
import type { ReactNode } from 'react';
import { Button } from '#renderer/ui/Button.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { PinnedFoot } from '#renderer/ui/PinnedFoot.tsx';
import { ScrollArea } from '#renderer/ui/ScrollArea.tsx';
import { CancelButton } from './CancelButton.tsx';
import { ChecklistSidebar, type SidebarOptions } from './ChecklistSidebar.tsx';
import type { StepHeading } from './wizardSteps.ts';

const WIDTHS = { default: 'max-w-4xl', wide: 'max-w-6xl' };

/** Room for a scrollbar beside every part of the step, or the one that scrolls would stand out of line. */
const GUTTER = 'overflow-hidden [scrollbar-gutter:stable]';

/**
 * The title and subtitle inherited here are those of the page, while steps holds the shorter ones
 * for the checklist.
 */
interface WizardShellProps extends StepHeading, SidebarOptions {
  /**
   * Zero-based. It marks the place in the checklist and is also the key of the scroll area.
   */
  step: number;
  steps: readonly StepHeading[];
  width: keyof typeof WIDTHS;
  /**
   * Without it the Back button turns invisible but keeps its place, so the other buttons do not
   * shift between steps.
   */
  onBack?: () => void;
  /**
   * The skip button is drawn only when this is given. It is not affected by continueDisabled.
   */
  onSkip?: () => void;
  skipLabel?: string;
  onContinue: () => void;
  continueDisabled: boolean;
  continueLabel?: string;
  /**
   * Swaps the accent for the success colour and drops the arrow, since no step follows.
   */
  isFinal: boolean;
  children: ReactNode;
}

/**
 * The rest props are the checklist's steps, the heading and the cancel options. They are passed on
 * whole, so an option added to the sidebar's props gets there without a change here.
 */
export function WizardShell({
  step,
  title,
  subtitle,
  width,
  onBack,
  onSkip,
  skipLabel = 'Skip for now',
  onContinue,
  continueDisabled,
  continueLabel = 'Continue',
  isFinal,
  children,
  ...sidebar
}: WizardShellProps) {
  // Shared by header, body and footer so that their edges line up at either width.
  const column = cx('mx-auto w-full px-8', WIDTHS[width]);
  // Keying the scroll area by step mounts a fresh one on each move, so a new step opens at its top
  // and the fade-in plays again. Under one key, the scroll position of a long step would carry
  // over to the next.
  return (
    <div className="flex h-full bg-canvas">
      <ChecklistSidebar current={step} {...sidebar} />
      <main className="flex min-w-0 flex-1 flex-col">
        <header aria-live="polite" className={cx(GUTTER, 'shrink-0')}>
          <div className={cx(column, 'pt-10 pb-5 short:pt-5 short:pb-3')}>
            {/* A narrow window hides the sidebar, and the one at its foot. */}
            <CancelButton {...sidebar} className="mb-2 md:hidden" />
            <h1 className="text-4xl font-bold tracking-tight short:text-2xl">{title}</h1>
            <p className="mt-2 text-lead text-muted short:mt-0.5 short:text-sm">{subtitle}</p>
          </div>
        </header>
        <ScrollArea key={step} label={title} className="flex-1 [scrollbar-gutter:stable]">
          <div className={cx(column, 'flex min-h-full animate-fade-in flex-col gap-4 pt-1 pb-6')}>{children}</div>
          <PinnedFoot />
        </ScrollArea>
        <footer className={cx(GUTTER, 'shrink-0 border-t border-dashed border-tear bg-surface/60')}>
          <div className={cx(column, 'flex items-center gap-3 py-4 short:py-2.5')}>
            <Button
              size="lg"
              icon={<ArrowLeft />}
              disabled={!onBack}
              onClick={onBack}
              className="mr-auto disabled:invisible"
            >
              Back
            </Button>
            {onSkip && (
              <Button variant="ghost" size="lg" onClick={onSkip} className="font-medium underline underline-offset-4">
                {skipLabel}
              </Button>
            )}
            <Button
              variant="primary"
              size="lg"
              iconAfter={!isFinal && <ArrowRight />}
              disabled={continueDisabled}
              onClick={onContinue}
              className={cx('min-w-36', isFinal && '[--accent:var(--success)]')}
            >
              {continueLabel}
            </Button>
          </div>
        </footer>
      </main>
    </div>
  );
}
