/*
 * Shows a career that cannot be played as it stands, in one of two guises: unreadable, in danger
 * colours, or merely lacking its setup. Both share the same frame, message and footer.
 */
import { TriangleAlert, UserPen } from 'lucide-react';
import { unfinishedWording } from '#renderer/features/careerSlots/slotWording.ts';
import { cx } from '#renderer/ui/cx.ts';
import { SlotFooter, SlotFrame, type TakenSlotProps } from './SlotFrame.tsx';
import { SlotMessage } from './SlotMessage.tsx';

/** A career whose setup was never finished, or whose file cannot be read. */
export function UnfinishedCard(card: TakenSlotProps) {
  const { slot, active } = card.career;
  const unreadable = card.career.unreadable !== null;
  // An unreadable career is never framed as open, even when active. An active one also gets no
  // footer at all, so the footer's line about the open career does not appear here.
  return (
    <SlotFrame slot={slot} open={active && !unreadable} className={cx(unreadable && 'border-danger/50')}>
      <SlotMessage
        slot={slot}
        icon={unreadable ? <TriangleAlert /> : <UserPen />}
        tone={unreadable ? 'danger' : 'neutral'}
        {...unfinishedWording(card.career)}
      />
      {!active && <SlotFooter {...card} switchLabel={unreadable ? 'Try to open' : 'Finish setup'} />}
    </SlotFrame>
  );
}
