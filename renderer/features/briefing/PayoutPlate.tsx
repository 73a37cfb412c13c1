/*
 * Shows a payout as a ticket-like plate, with the amount in large type above a dashed line and two
 * lesser figures below it. The amounts arrive as finished strings, so currency and rounding are
 * the caller's concern.
 */
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { Figure } from '#renderer/ui/figures/Figure.tsx';
import { PassportBand } from '#renderer/ui/page/PassportBand.tsx';

interface PayoutPlateProps {
  label: string;
  amount: string;
  /** How the amount comes about. */
  note?: string;
  /** Two lesser figures under the tear line. */
  stub: [label: string, value: string][];
}

/**
 * The stub's captions serve as React keys, so the two must differ.
 */
export function PayoutPlate({ label, amount, note, stub }: PayoutPlateProps) {
  return (
    <PassportBand gridSize={24} className="rounded-2xl p-5 shadow-plate">
      <Eyebrow tone="accent">{label}</Eyebrow>
      <div className="figure mt-1 text-4xl font-bold tracking-tight text-success">{amount}</div>
      {note && <p className="figure mt-1.5 text-mini text-muted">{note}</p>}
      <div className="mt-4 grid grid-cols-2 gap-4 border-t border-dashed border-tear pt-3">
        {stub.map(([caption, value]) => (
          <Figure key={caption} label={caption}>
            {value}
          </Figure>
        ))}
      </div>
    </PassportBand>
  );
}
