/*
 * A checkbox for replaying the tour, fully controlled by its parent: it keeps no state, and the
 * accent border follows the checked input through CSS, so the two cannot disagree.
 */
import { Checkbox } from '#renderer/ui/form/Checkbox.tsx';

export function TourChoice({ checked, onChange }: { checked: boolean; onChange: (checked: boolean) => void }) {
  return (
    <Checkbox
      checked={checked}
      onChange={onChange}
      className="gap-3 rounded-2xl border bg-surface p-4 shadow-paper transition-colors has-checked:border-accent"
    >
      <span className="block text-sm font-semibold text-strong">Show me around again</span>
      <span className="mt-0.5 block text-muted">
        Replays the guided tour and the page walkthroughs in this career. Your starter checklist and its bonus are there
        either way.
      </span>
    </Checkbox>
  );
}
