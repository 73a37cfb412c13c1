/*
 * Shows what an owned aircraft would bring if sold now, and starts the sale. All figures come from
 * one saleLedger call, so the price on the confirm button matches the one under "You receive". The
 * only state here is whether the sale is armed; the busy flag and the refusal come from the shared
 * actions.
 */
import { useState } from 'react';
import { useFormat } from '#renderer/format/useFormat.ts';
import { ConditionChip } from '#renderer/ui/aircraft/ConditionChip.tsx';
import { Button } from '#renderer/ui/Button.tsx';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { Figure } from '#renderer/ui/figures/Figure.tsx';
import { KeyValueList, KeyValueRow } from '#renderer/ui/figures/KeyValueList.tsx';
import { ProgressBar } from '#renderer/ui/figures/ProgressBar.tsx';
import { CardHeader } from '#renderer/ui/page/CardHeader.tsx';
import { PassportBand } from '#renderer/ui/page/PassportBand.tsx';
import { ActionErrorBanner } from '#renderer/ui/status/ActionErrorBanner.tsx';
import type { OwnedAircraft } from '#shared/aircraft/ownedAircraft.ts';
import { saleLedger } from './airframeFigures.ts';
import type { OwnedActions } from './useOwnedActions.ts';

interface ValuationCardProps {
  owned: OwnedAircraft;
  actions: OwnedActions;
}

export function ValuationCard({ owned, actions }: ValuationCardProps) {
  const { currency } = useFormat();
  // For a purchase price of 200,000 and a wear fraction of 0.1, wearAmount is 20,000. If the sale
  // price then comes to 170,000, retainedPercent is 85. It is clamped to 0 to 100, so the progress
  // bar stays in range even if the price lies above what was paid.
  const { conditionGrade, wearFraction, wearAmount, dealerCut, retainedPercent, salePrice } = saleLedger(owned);

  return (
    <PassportBand className="rounded-xl p-5" contentClassName="flex flex-col gap-4">
      <CardHeader level={3} title="Sell estimate" action={<ConditionChip grade={conditionGrade} onNavy />} />
      <KeyValueList className="-my-2">
        <KeyValueRow label="Bought for">{currency(owned.purchasePrice)}</KeyValueRow>
        <KeyValueRow label="Time-based wear" tone="neutral">
          {wearFraction === 0 ? '−0%' : <span className="text-sunset">−{currency(wearAmount)}</span>}
        </KeyValueRow>
        <KeyValueRow label="Dealer fee">
          <span className="text-sunset">−{currency(dealerCut)}</span>
        </KeyValueRow>
      </KeyValueList>
      <div>
        <Eyebrow className="mb-2 flex justify-between">
          Value retained <b className="text-strong">{retainedPercent}%</b>
        </Eyebrow>
        <ProgressBar percent={retainedPercent} tone="success" />
      </div>
      <div className="border-t border-dashed border-tear pt-4">
        <Figure label="You receive" size="lg" tone="success">
          {currency(salePrice)}
        </Figure>
        <p className="text-xs text-subtle">Settles instantly to your balance</p>
      </div>
      <SaleControls owned={owned} actions={actions} price={currency(salePrice)} />
    </PassportBand>
  );
}

/** A sale cannot be undone, so it takes two presses; the second half of a double click does not count as one. */
function SaleControls({ owned, actions, price }: ValuationCardProps & { price: string }) {
  // Stays true when a sale is refused, so the banner appears and the confirm button can be pressed
  // again.
  const [armed, setArmed] = useState(false);
  const error = actions.errorOf('sale');

  // Arming and cancelling both drop the last refusal. The banner is merely hidden while unarmed,
  // so an old message would otherwise come back with the next arming.
  function toggleArmed(): void {
    actions.clearError();
    setArmed(!armed);
  }

  // `event.detail` is the click count. A single click gives 1 and a keyboard press gives 0, so
  // both pass the test. Cancel is disabled while a request runs, so the controls cannot be
  // disarmed in the middle of a sale.
  return (
    <>
      {armed && error && <ActionErrorBanner message={error} />}
      <div className="flex gap-2 *:last:flex-1">
        <Button variant={armed ? 'secondary' : 'danger-soft'} disabled={armed && actions.busy} onClick={toggleArmed}>
          {armed ? 'Cancel' : 'Sell aircraft'}
        </Button>
        {armed && (
          <Button
            variant="danger"
            busy={actions.busy}
            onClick={(event) => event.detail < 2 && actions.sellOwned(owned.id)}
          >
            {actions.busy ? 'Selling…' : `Confirm ${price}`}
          </Button>
        )}
      </div>
    </>
  );
}
