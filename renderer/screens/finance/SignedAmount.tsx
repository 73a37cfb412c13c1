import { useFormat } from '#renderer/format/useFormat.ts';
import { TONE_TEXT } from '#renderer/ui/tone.ts';

/** Money in carries a plus and the colour of cash; money out keeps the colour of the text around it. */
export function SignedAmount({ amount }: { amount: number }) {
  const { currency } = useFormat();
  return amount > 0 ? <span className={TONE_TEXT.cash}>+{currency(amount)}</span> : currency(amount);
}
