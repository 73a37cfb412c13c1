/*
 * Renders three shortcut buttons from one local array, so they share the same markup and differ
 * only in their data. One opens the guide and the other two open the feedback form with its kind
 * already chosen. The array is built inside the component because its entries use the callbacks
 * passed in.
 */
import { Bug, ChevronRight, Lightbulb, PlaneTakeoff } from 'lucide-react';
import { IconTile } from '#renderer/ui/IconTile.tsx';
import type { FeedbackKind } from '../feedback/formTexts.ts';

export function QuickActions({
  openGuide,
  openForm,
}: {
  openGuide: () => void;
  openForm: (kind: FeedbackKind) => void;
}) {
  // The closing "as const" keeps each tone a literal such as 'danger'; otherwise it would widen to
  // string and no longer fit a prop limited to named tones. Titles double as React keys, so they
  // must differ.
  const quickActions = [
    {
      icon: <PlaneTakeoff />,
      tone: 'accent',
      title: 'Getting started',
      blurb: 'From linking your simulator to your first completed job.',
      cta: 'Open guide',
      run: openGuide,
    },
    {
      icon: <Bug />,
      tone: 'danger',
      title: 'Report a bug',
      blurb: 'Tell us what went wrong and the steps that bring it back.',
      cta: 'Report it',
      // Wrapped so that the form receives the kind and not the click event. openGuide takes no
      // arguments, so it can be used as the handler directly.
      run: () => openForm('bug'),
    },
    {
      icon: <Lightbulb />,
      tone: 'braid',
      title: 'Request a feature',
      blurb: 'Propose something that would make your flying day better.',
      cta: 'Suggest an idea',
      run: () => openForm('feature'),
    },
  ] as const;

  return (
    <div className="grid grid-cols-3 gap-4">
      {quickActions.map(({ icon, tone, title, blurb, cta, run }) => (
        <button
          key={title}
          type="button"
          onClick={run}
          className="flex gap-3.5 rounded-2xl border bg-surface p-4 text-left shadow-paper transition hover:border-accent/50 hover:shadow-lifted"
        >
          <IconTile icon={icon} tone={tone} />
          <span className="flex min-w-0 flex-col gap-0.5">
            <span className="text-lead font-semibold text-strong">{title}</span>
            <span className="text-note text-muted">{blurb}</span>
            <span className="mt-auto flex items-center gap-0.5 pt-1.5 text-xs font-semibold text-accent-bright">
              {cta}
              <ChevronRight size={14} />
            </span>
          </span>
        </button>
      ))}
    </div>
  );
}
