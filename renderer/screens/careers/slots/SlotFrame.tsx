/*
 * Supplies the parts that slot cards are built from: an outer section, a label, and a footer with
 * the switch and delete buttons. Frame and label take their wording from one helper, so the name
 * read out by assistive technology matches the one on screen. The footer picks its controls from
 * the career's active flag and passes clicks on to its parent, holding no state.
 */
import { ArrowRight, Trash2 } from 'lucide-react';
import type { ReactNode } from 'react';
import { Button } from '#renderer/ui/Button.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { IconButton } from '#renderer/ui/IconButton.tsx';
import { TearLine } from '#renderer/ui/ticket/Perforation.tsx';
import type { CareerSlot, CareerSummary } from '#shared/careers/careerSlots.ts';
import { twoDigits } from '#shared/text/twoDigits.ts';

/**
 * What a card for an occupied slot receives; it can be spread straight into SlotFooter, which adds
 * only a switch label and children.
 */
export interface TakenSlotProps {
  career: CareerSummary;
  busy: boolean;
  onSwitch: () => void;
  onDelete: () => void;
}

function slotName(slot: CareerSlot): string {
  return `Slot ${twoDigits(slot)}`;
}

interface SlotFrameProps {
  slot: CareerSlot;
  open?: boolean;
  className?: string;
  children: ReactNode;
}

/**
 * `open` changes nothing but the border and ring. Which career counts as open is for the caller to
 * decide.
 */
export function SlotFrame({ slot, open = false, className, children }: SlotFrameProps) {
  return (
    <section
      aria-label={slotName(slot)}
      className={cx(
        'flex flex-col overflow-hidden rounded-2xl border bg-surface shadow-paper',
        open && 'border-accent ring-2 ring-accent/45',
        className,
      )}
    >
      {children}
    </section>
  );
}

export function SlotLabel({ slot }: { slot: CareerSlot }) {
  return <Eyebrow tone="accent">{slotName(slot)}</Eyebrow>;
}

/** The open career can be neither switched to nor deleted. The children stand between those two. */
export function SlotFooter({
  career,
  busy,
  onSwitch,
  onDelete,
  switchLabel,
  children,
}: TakenSlotProps & { switchLabel: string; children?: ReactNode }) {
  // The auto top margin on the tear line pushes the footer to the bottom of the frame's column,
  // however short the content above it is.
  return (
    <>
      <TearLine className="mt-auto" />
      <div className="flex items-center gap-2 px-5 py-4 low:py-3">
        {career.active ? (
          <p className="flex-1 text-note text-subtle">The career you have open</p>
        ) : (
          <Button variant="primary" iconAfter={<ArrowRight />} disabled={busy} onClick={onSwitch} className="flex-1">
            {switchLabel}
          </Button>
        )}
        {children}
        {!career.active && (
          <IconButton
            label="Delete career"
            variant="secondary"
            icon={<Trash2 />}
            disabled={busy}
            onClick={onDelete}
            className="enabled:hover:border-danger enabled:hover:bg-danger/10 enabled:hover:text-danger"
          />
        )}
      </div>
    </>
  );
}
