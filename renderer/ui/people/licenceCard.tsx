import { Diamond } from 'lucide-react';
import { Eyebrow } from '../Eyebrow.tsx';
import { PassportBand } from '../page/PassportBand.tsx';

/** The head of a pilot's licence card. */
export function LicenceBand({ licenceClass }: { licenceClass: string }) {
  return (
    <PassportBand className="px-6 py-3" contentClassName="flex items-center justify-between">
      <Eyebrow tone="accent" icon={<Diamond className="fill-current text-passport-braid" />}>
        Velantra · Flight Crew Licence
      </Eyebrow>
      <Eyebrow>
        Class <span className="text-passport-braid">{licenceClass}</span>
      </Eyebrow>
    </PassportBand>
  );
}

/** The foot of a licence card: an ornament, for which a low window has no room. */
export function MachineReadableZone({ line1, line2 }: { line1: string; line2: string }) {
  return (
    <div
      aria-hidden
      className="figure @container overflow-hidden border-t border-dashed border-tear bg-raised/60 px-6 py-3 whitespace-nowrap text-subtle [font-variant-ligatures:none] short:py-2 low:hidden"
    >
      {/* Spaced so that the 44 characters span the card at any width. */}
      <div className="text-xs leading-5 tracking-[calc(100cqw/44-1ch)]">
        {line1}
        <br />
        {line2}
      </div>
    </div>
  );
}
