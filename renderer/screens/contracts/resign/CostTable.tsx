/*
 * Lists what leaving an airline costs, row by row, down to a total. The figures arrive ready-made
 * in a LeavingCost, and this code only formats them and picks their wording and colour.
 */
import { useFormat } from '#renderer/format/useFormat.ts';
import { KeyValueList, KeyValueRow } from '#renderer/ui/figures/KeyValueList.tsx';
import { TIERS } from '#shared/aircraft/tiers.ts';
import { CANCEL_REPUTATION_HIT_AIRLINE } from '#shared/balancing/penalties.ts';
import type { LeavingCost } from './leavingCost.ts';

export function CostTable({ cost, cancelsLeg }: { cost: LeavingCost; cancelsLeg: boolean }) {
  // The sums are not checked against each other here. grandTotal already contains cancelMoney, so
  // cancelsLeg has to be true whenever the cost was worked out with a held leg, or the total would
  // exceed the rows shown.
  const { currency } = useFormat();
  const { severance, bond, starterTier, hoursToClear, cancelMoney, grandTotal } = cost;
  const bondHint = starterTier
    ? `${TIERS[starterTier].label} rating clawback, amortizes over ${hoursToClear}h`
    : 'No bond, airline has no resolvable starter tier';
  // Severance and bond keep their rows at zero, in muted ink. The cancel row depends on the flag
  // and not on its amount, because it also announces the reputation loss.
  return (
    <KeyValueList className="rounded-xl border bg-raised/35 px-4 py-1">
      <CostRow
        label="Severance"
        hint="Flat fee. Waived on an immediate no-fly back-out."
        value={currency(severance)}
        tone={severance > 0 ? 'default' : 'muted'}
      />
      <CostRow label="Training bond" hint={bondHint} value={currency(bond)} tone={bond > 0 ? 'danger' : 'muted'} />
      {cancelsLeg && (
        <CostRow
          label="Active-flight cancel"
          hint={`Money penalty + ${CANCEL_REPUTATION_HIT_AIRLINE} reputation`}
          value={currency(cancelMoney)}
          tone="danger"
        />
      )}
      <KeyValueRow total label="Total" tone={grandTotal > 0 ? 'danger' : 'success'}>
        {grandTotal > 0 ? currency(grandTotal) : 'Free'}
      </KeyValueRow>
    </KeyValueList>
  );
}

/**
 * Keyed by the tones a CostRow accepts, since its tone type is derived from this object.
 */
const VALUE_INKS = { default: 'text-strong', danger: 'text-danger', muted: 'text-faint' };

interface CostRowProps {
  label: string;
  hint: string;
  value: string;
  tone: keyof typeof VALUE_INKS;
}

function CostRow({ label, hint, value, tone }: CostRowProps) {
  const caption = (
    <>
      <div className="font-semibold text-strong">{label}</div>
      <div className="text-xs">{hint}</div>
    </>
  );
  return (
    <KeyValueRow label={caption}>
      <span className={VALUE_INKS[tone]}>{value}</span>
    </KeyValueRow>
  );
}
