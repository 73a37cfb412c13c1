/*
 * Sets the airline and the pilot side by side as the two parties to the contract. Both go through
 * the same block of label, name and detail, so they stay alike in layout.
 */
import { countryName } from '#renderer/format/countries.ts';
import { findNationality } from '#renderer/format/nationalities.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import type { Airport } from '#shared/geo/airport.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { airlinePosition } from '#shared/pilot/ranks.ts';
import { PartyLabel } from './typesetting.tsx';

export function Parties({ airline, pilot, base }: { airline: Airline; pilot: Pilot; base: Airport | null }) {
  // The flag is undefined for a nationality that is not found. Filtering before the join keeps a
  // stray dot from the end of the line.
  const standing = [
    airlinePosition(pilot.level).toUpperCase(),
    `LVL ${pilot.level}`,
    findNationality(pilot.nationality)?.flag,
  ];
  // An airline with no known base is placed by its country instead, and a pilot without a callsign
  // is shown by name alone.
  return (
    <div className="grid grid-cols-2 gap-8 divide-x">
      <Party
        label="THE AIRLINE"
        name={airline.name}
        detail={base ? `${base.icao} · ${base.city}` : countryName(airline.country)}
      />
      <Party
        label="YOU, THE PILOT"
        name={pilot.callsign ? `${pilot.name} "${pilot.callsign}"` : pilot.name}
        detail={standing.filter(Boolean).join(' · ')}
      />
    </div>
  );
}

function Party({ label, name, detail }: { label: string; name: string; detail: string }) {
  return (
    <div className="min-w-0">
      <PartyLabel>{label}</PartyLabel>
      <div className="mt-1 text-xl font-bold wrap-break-word text-strong">{name}</div>
      <div className="figure mt-0.5 text-xs text-muted">{detail}</div>
    </div>
  );
}
