/*
 * Offers the aircraft a scan recognised, split into certain and probable matches, for the player
 * to confirm. Ticks are kept locally and merged into the selection only by the add button, which
 * then closes the panel. Types already in the hangar appear ticked and locked, so the list shows
 * the complete find without offering them twice.
 */
import { useState } from 'react';
import { Button } from '#renderer/ui/Button.tsx';
import { Chip } from '#renderer/ui/Chip.tsx';
import { Checkbox } from '#renderer/ui/form/Checkbox.tsx';
import { CardHeader } from '#renderer/ui/page/CardHeader.tsx';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import type { AircraftScanResult } from '#shared/sim/aircraftScan.ts';
import type { Selection } from './FamilyList.tsx';
import { withCodes } from './hangarSelection.ts';

/**
 * The groups appear in this order, and one without matches is skipped. `confidence` has to equal
 * the values used in the scan result, because it is what the matches are filtered by.
 */
const GROUPS = [
  { confidence: 'exact', title: 'Detected', subtitle: 'Matched by type code' },
  { confidence: 'suggested', title: 'Probably these', subtitle: 'Tick the right ones' },
] as const;

interface ScanMatchesProps extends Selection {
  result: AircraftScanResult;
  aircraft: readonly AircraftType[];
  onClose: () => void;
}

/** What a scan found. Nothing reaches the hangar until the player adds it, and nothing is ever taken out. */
export function ScanMatches({ result: { matches, unknown }, aircraft, value, onChange, onClose }: ScanMatchesProps) {
  // Exact matches start ticked and suggestions do not, so a guess needs a deliberate click. The
  // initial set is computed once, at mount. A further scan clears the report first, which removes
  // this panel, so its results start with fresh ticks.
  const [ticked, setTicked] = useState(
    () => new Set(matches.filter(({ confidence }) => confidence === 'exact').map(({ code }) => code)),
  );
  // Leaves out what the hangar already holds, so the button counts real additions. With B738 and
  // A20N ticked and B738 held, it offers to add 1.
  const additions = [...ticked].filter((code) => !value.has(code));

  function add() {
    onChange(withCodes(value, additions, true));
    onClose();
  }

  return (
    <section aria-label="Scan results" className="flex animate-fade-in flex-col gap-4 rounded-xl border bg-raised p-4">
      {GROUPS.map(({ confidence, title, subtitle }) => {
        const found = matches.filter((match) => match.confidence === confidence);
        if (found.length === 0) return null;
        // A code the catalogue does not list is shown as the bare code instead of a name.
        return (
          <div key={confidence}>
            <CardHeader title={title} subtitle={subtitle} />
            <div className="mt-2.5 grid grid-cols-[repeat(auto-fill,minmax(17rem,1fr))] gap-x-4 gap-y-2">
              {found.map(({ code, packageName }) => (
                <Checkbox
                  key={code}
                  checked={ticked.has(code) || value.has(code)}
                  disabled={value.has(code)}
                  onChange={(on) => setTicked(withCodes(ticked, [code], on))}
                >
                  <span className="font-semibold text-strong">
                    {aircraft.find((type) => type.code === code)?.name ?? code}
                  </span>{' '}
                  {value.has(code) && <Chip>In hangar</Chip>}
                  <span className="figure block truncate text-mini text-subtle">{packageName}</span>
                </Checkbox>
              ))}
            </div>
          </div>
        );
      })}
      <div className="flex items-center gap-2">
        <p className="mr-auto text-xs text-subtle">
          {unknown.length > 0 && `${unknown.length} more found with no match in the catalogue.`}
        </p>
        <Button variant="ghost" size="sm" onClick={onClose}>
          Dismiss
        </Button>
        <Button variant="soft" size="sm" disabled={additions.length === 0} onClick={add}>
          {additions.length > 0 ? `Add ${additions.length} to hangar` : 'Nothing to add'}
        </Button>
      </div>
    </section>
  );
}
