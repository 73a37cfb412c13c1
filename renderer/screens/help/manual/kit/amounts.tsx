import { useFormat } from '#renderer/format/useFormat.ts';

/** A sum in running text, in the display currency. */
export function Money({ amount }: { amount: number }) {
  return useFormat().currency(amount);
}

/** A distance in running text, in the display unit. */
export function Distance({ nm }: { nm: number }) {
  return <span className="whitespace-nowrap">{useFormat().distance(nm)}</span>;
}
