import type { CareerSlot } from '#shared/careers/careerSlots.ts';

/** Where a career from the library starts: in the open career, which has no pilot, or in a free slot. */
export type LibraryTarget =
  { kind: 'open' } | { kind: 'slot'; freeSlots: readonly CareerSlot[]; initialSlot: CareerSlot };
