/*
 * Renders an airport as a full-width toggle button, with city, name and country at the left and
 * the codes and a check mark at the right. It keeps no state: the parent passes `selected` and
 * changes it in answer to `onClick`.
 */
import { countryName } from '#renderer/format/countries.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { CheckMark } from '../CheckMark.tsx';
import { Chip } from '../Chip.tsx';
import { cx } from '../cx.ts';

/** One airport in a list to pick from. */
export function AirportRow({
  airport,
  selected,
  onClick,
}: {
  airport: Airport;
  selected: boolean;
  onClick: () => void;
}) {
  // The IATA slot has a fixed width even without a code, and an unselected check mark is invisible
  // but still takes its space. Selecting a row or lacking a code therefore shifts nothing
  // sideways.
  return (
    <button
      type="button"
      aria-pressed={selected}
      onClick={onClick}
      className={cx(
        'flex w-full items-center gap-1.5 border-l-3 py-2.5 pr-3 pl-3.5 text-left -outline-offset-2 transition-colors',
        selected ? 'border-accent bg-accent/8' : 'border-transparent hover:bg-raised/60',
      )}
    >
      <span className="min-w-0 flex-1">
        <span className="block truncate text-note text-muted">
          <span className="font-semibold text-strong">{airport.city}</span> - {airport.name}
        </span>
        <span className="block truncate text-xs text-subtle">{countryName(airport.country)}</span>
      </span>
      <Chip className={cx(selected && 'bg-accent text-on-accent')}>{airport.icao}</Chip>
      <span className="flex w-10 shrink-0">
        {airport.iata && <Chip className="border border-border-strong bg-transparent">{airport.iata}</Chip>}
      </span>
      <CheckMark on={selected} className={cx('ml-1', !selected && 'invisible')} />
    </button>
  );
}
