/*
 * Gives the tabs one shared text for missing plan data.
 */
import { DashedNote } from '#renderer/ui/status/DashedNote.tsx';

export function PendingOfp() {
  return <DashedNote>Pending, fetch the SimBrief OFP from the Live Flight panel to populate this section.</DashedNote>;
}
