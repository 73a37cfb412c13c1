/*
 * Stacks a job's payout over its miles, which `JobRow` takes from the contract's `xpReward`.
 */
import { useFormat } from '#renderer/format/useFormat.ts';

export function RewardStack({ payout, miles }: { payout: number; miles: number }) {
  const format = useFormat();
  return (
    <div className="figure text-right whitespace-nowrap">
      <div className="font-bold text-success">{format.currency(payout)}</div>
      <div className="text-mini text-accent-bright">{miles} miles</div>
    </div>
  );
}
