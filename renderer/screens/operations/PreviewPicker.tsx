/*
 * Lets a developer choose which sample messages the console shows. The choice is held behind the
 * occ API and not in this component: each click sends the complete new selection, then reads it
 * back, and the pills and the summary follow from that answer.
 */
import { occApi } from '#renderer/data/clients.ts';
import { thenReload } from '#renderer/data/thenReload.ts';
import { useAction } from '#renderer/data/useAction.ts';
import { useAsync } from '#renderer/data/useAsync.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { ChoiceCard } from '#renderer/ui/form/ChoiceCard.tsx';
import { Disclosure } from '#renderer/ui/form/Disclosure.tsx';
import { ActionErrorBanner } from '#renderer/ui/status/ActionErrorBanner.tsx';
import { SEVERITY_LOOK } from '#renderer/ui/status/consoleLook.ts';
import { StatusDot } from '#renderer/ui/status/StatusDot.tsx';

/** Development builds only: puts sample messages on the console, to look at them without flying for each. */
export function PreviewPicker() {
  const { data: catalogue } = useAsync(occApi.debugPreviewCatalogue);
  // Null stands for the live console, while an empty array is a preview with no messages. The
  // summary and the "Back to live" button rely on that difference.
  const { data: selection, refetch } = useAsync(occApi.debugPreviewState);
  const preview = useAction(thenReload(occApi.debugPreviewSet, refetch));
  // Without a catalogue there is nothing to pick, so the panel stays away while it loads or if it
  // fails to.
  if (!catalogue) return null;

  const chosen = selection ?? [];
  // Adds or removes one id and sends the whole list. With a and b chosen, clicking a sends [b] and
  // clicking c sends [a, b, c]. From the live console, the first click starts a preview of that
  // one message.
  const toggle = (id: string) =>
    preview.run(chosen.includes(id) ? chosen.filter((other) => other !== id) : [...chosen, id]);

  return (
    <Disclosure
      label="Preview messages"
      className="order-2"
      summary={selection ? `${chosen.length} of ${catalogue.length} shown` : 'Live console'}
    >
      <div className="flex flex-col gap-3">
        {preview.error && <ActionErrorBanner message={preview.error} />}
        <div className="flex gap-2">
          <Button size="sm" onClick={() => preview.run(catalogue.map(({ id }) => id))}>
            Show all
          </Button>
          <Button size="sm" onClick={() => preview.run([])}>
            Show none
          </Button>
          <Button size="sm" disabled={selection === null} onClick={() => preview.run(null)}>
            Back to live
          </Button>
        </div>
        <div className="flex flex-wrap gap-1.5">
          {catalogue.map(({ id, title, severity }) => (
            <ChoiceCard key={id} shape="pill" selected={chosen.includes(id)} onClick={() => toggle(id)}>
              <StatusDot tone={SEVERITY_LOOK[severity].tone} />
              {title}
            </ChoiceCard>
          ))}
        </div>
      </div>
    </Disclosure>
  );
}
