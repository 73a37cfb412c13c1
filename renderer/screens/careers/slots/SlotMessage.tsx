/*
 * Lays out the slot label at the top with an icon, heading and short text centred in the space
 * below it. It is shared by cards that have no pilot to present, and they supply all the wording.
 */
import type { ReactNode } from 'react';
import { IconTile } from '#renderer/ui/IconTile.tsx';
import type { Tone } from '#renderer/ui/tone.ts';
import type { CareerSlot } from '#shared/careers/careerSlots.ts';
import { SlotLabel } from './SlotFrame.tsx';

interface SlotMessageProps {
  slot: CareerSlot;
  icon: ReactNode;
  /**
   * When left out, IconTile receives undefined and the choice of tone is its own.
   */
  tone?: Tone;
  heading: string;
  text: string;
}

/** The face of a slot that has no pilot to show. */
export function SlotMessage({ slot, icon, tone, heading, text }: SlotMessageProps) {
  return (
    <div className="flex flex-1 flex-col px-5 pt-4.5">
      <SlotLabel slot={slot} />
      <div className="flex flex-1 flex-col items-center justify-center py-6 text-center">
        <IconTile icon={icon} tone={tone} size="lg" />
        <h2 className="mt-4 text-lg font-bold tracking-tight">{heading}</h2>
        <p className="mt-1 max-w-72 text-note text-pretty wrap-anywhere text-subtle">{text}</p>
      </div>
    </div>
  );
}
