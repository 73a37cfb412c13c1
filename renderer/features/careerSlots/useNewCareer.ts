import { createContext } from 'react';
import { useRequiredContext } from '#renderer/data/useRequiredContext.ts';
import type { CareerSlot } from '#shared/careers/careerSlots.ts';

interface NewCareer {
  /** Opens the setup wizard for an empty slot, over whatever the window shows. */
  start: (slot: CareerSlot) => void;
}

export const NewCareerContext = createContext<NewCareer | null>(null);

export function useNewCareer(): NewCareer {
  return useRequiredContext(NewCareerContext, 'useNewCareer must be used inside the app shell');
}
