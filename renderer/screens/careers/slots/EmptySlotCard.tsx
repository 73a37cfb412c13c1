/*
 * Shows a careers slot that holds no career: the shared slot frame with a dashed border, a
 * message, and three buttons that lead to a new career, a ready-made one or an imported file. It
 * keeps no state and does no work of its own, since each button only calls back to the parent.
 */
import { BookOpen, Plus, Upload } from 'lucide-react';
import { Button } from '#renderer/ui/Button.tsx';
import type { CareerSlot } from '#shared/careers/careerSlots.ts';
import { SlotFrame } from './SlotFrame.tsx';
import { SlotMessage } from './SlotMessage.tsx';

interface EmptySlotCardProps {
  slot: CareerSlot;
  /**
   * Disables all three buttons together, so a second action cannot be started from this card while
   * one is running.
   */
  busy: boolean;
  /**
   * None of the three callbacks is passed the slot, so the parent has to bind them to the same
   * slot it hands in.
   */
  onStart: () => void;
  onBrowse: () => void;
  onImport: () => void;
}

export function EmptySlotCard({ slot, busy, onStart, onBrowse, onImport }: EmptySlotCardProps) {
  return (
    <SlotFrame slot={slot} className="border-dashed border-border-strong bg-surface/40 shadow-none">
      <SlotMessage
        slot={slot}
        icon={<Plus />}
        heading="An empty logbook"
        text="Start another pilot from scratch, step into one who is already flying, or bring in a career another pilot sent you."
      />
      <div className="mx-auto flex w-full max-w-sm flex-col gap-2 px-5 pb-5">
        <Button variant="primary" icon={<Plus />} disabled={busy} onClick={onStart}>
          Start a new career
        </Button>
        <Button icon={<BookOpen />} disabled={busy} onClick={onBrowse}>
          Pick a ready-made career
        </Button>
        <Button icon={<Upload />} disabled={busy} onClick={onImport}>
          Import a career file
        </Button>
      </div>
    </SlotFrame>
  );
}
