/*
 * Loads an airport's frequencies and shows them as a grid of cards, one for each run of rows of
 * the same type. The outer component only sets a key; the inner one loads the rows and picks
 * between error, loading, empty and filled.
 */
import { Radio } from 'lucide-react';
import { airportsApi } from '#renderer/data/clients.ts';
import { useAsync } from '#renderer/data/useAsync.ts';
import { Eyebrow } from '../Eyebrow.tsx';
import { type FrequencyGroup, formatMhz, groupFrequencies } from './frequencyGroups.ts';

/** Loads and lists one airport's frequencies. Another code starts it afresh. */
export function FrequencyTable({ icao }: { icao: string }) {
  // The key remounts the inner component when the code changes, so rows or an error of the former
  // airport can't linger under the new one.
  return <Frequencies key={icao} icao={icao} />;
}

function Frequencies({ icao }: { icao: string }) {
  const { data, error } = useAsync(() => airportsApi.frequencies(icao));
  // Tested before `data`, because a failed load without data would otherwise read as still
  // loading.
  if (error) return <p className="text-xs text-danger">{error.message}</p>;
  if (!data) return <p className="text-xs text-faint">Loading frequencies…</p>;
  if (data.length === 0) {
    return (
      <p className="text-xs text-faint">
        No frequencies on file. Uncontrolled fields often only have a CTAF/UNICOM channel which the source dataset may
        have omitted.
      </p>
    );
  }
  // Cards are keyed by their first row's id, not by title: a type that returns after another forms
  // a second group with the same title.
  return (
    <div className="@container">
      <div className="grid grid-cols-1 gap-2.5 @md:grid-cols-2 @2xl:grid-cols-3">
        {groupFrequencies(data).map((group) => (
          <StationCard key={group.rows[0].id} group={group} />
        ))}
      </div>
    </div>
  );
}

function StationCard({ group }: { group: FrequencyGroup }) {
  return (
    <div className="rounded-xl border bg-raised/35 px-3.5 py-3">
      <Eyebrow tone="accent" icon={<Radio />} className="mb-1.5">
        {group.title}
      </Eyebrow>
      <ul className="flex flex-col gap-1">
        {group.rows.map(({ id, type, description, mhz }) => (
          <li key={id} className="flex items-baseline justify-between gap-3">
            <span className="truncate text-xs text-subtle">{description || type}</span>
            <span className="figure text-note font-bold text-strong">{formatMhz(mhz)}</span>
          </li>
        ))}
      </ul>
    </div>
  );
}
