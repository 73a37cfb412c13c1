/*
 * Picks one chip for an offer; a missing rating wins over the price, so insufficient funds show
 * just for rated types.
 */
import { Lock } from 'lucide-react';
import { Chip } from '#renderer/ui/Chip.tsx';

export function RatingPill({ rated, affordable }: { rated: boolean; affordable: boolean }) {
  if (!rated) return <Chip icon={<Lock />}>Need rating</Chip>;
  return affordable ? <Chip tone="accent">Available</Chip> : <Chip tone="warning">Insufficient funds</Chip>;
}
