/*
 * Lets the player pick one of several career slots. The switch works with text, so each slot goes
 * in as its `twoDigits` form, and a choice is turned back by finding the slot with that same form.
 * If none matches, the slot already chosen is reported again.
 */
import { Field } from '#renderer/ui/form/Field.tsx';
import { Segmented } from '#renderer/ui/form/Segmented.tsx';
import type { CareerSlot } from '#shared/careers/careerSlots.ts';
import { twoDigits } from '#shared/text/twoDigits.ts';

interface SlotPickerProps {
  label: string;
  slots: readonly CareerSlot[];
  chosen: CareerSlot;
  onChange: (slot: CareerSlot) => void;
}

/** Draws nothing unless there is a choice. */
export function SlotPicker({ label, slots, chosen, onChange }: SlotPickerProps) {
  if (slots.length < 2) return null;
  return (
    <Field label={label}>
      <Segmented
        value={twoDigits(chosen)}
        options={slots.map(twoDigits).map((slot) => ({ value: slot, label: slot }))}
        onChange={(value) => onChange(slots.find((slot) => twoDigits(slot) === value) ?? chosen)}
      />
    </Field>
  );
}
