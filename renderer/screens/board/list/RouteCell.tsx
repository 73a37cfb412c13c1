/*
 * Draws the route of a job as two airport codes with an arrow between them, followed by up to two
 * small hint chips that wrap below when the row is narrow. `RouteCell` pairs each code of the
 * contract with its airport record and hands both to `Endpoint`, which sets the city under the
 * code. The click handler travels unchanged through both components to `CodeLink`.
 */
import { ArrowRight, Bookmark, CornerDownRight } from 'lucide-react';
import { formatNumber } from '#renderer/format/numbers.ts';
import { Chip } from '#renderer/ui/Chip.tsx';
import type { JobTerms } from '#shared/flights/flightContract.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { CodeLink } from './CodeLink.tsx';

/** Small enough for two to share a third line of a row. */
const HINT = 'h-4 gap-0.5 px-1.5 text-3xs tracking-normal normal-case [&_svg]:size-2.5';

export interface RouteCellProps {
  contract: Pick<JobTerms, 'departureIcao' | 'arrivalIcao'>;
  /**
   * With null the code still shows and only the city under it is left out; the same holds for the
   * arrival.
   */
  departure: Airport | null;
  arrival: Airport | null;
  onAirportClick?: (icao: string) => void;
  pinned?: boolean;
  /** From where the pilot stands to the job's departure. */
  ferryFromCurrentNm?: number | null;
  /** The airport through which the job chains with the selected one. */
  continuesFromIcao?: string | null;
}

export function RouteCell({
  contract,
  departure,
  arrival,
  onAirportClick,
  pinned,
  ferryFromCurrentNm,
  continuesFromIcao,
}: RouteCellProps) {
  // Null and undefined both become 0, and the chip asks for more than 0, so neither a missing
  // distance nor a zero one leaves a chip in the row.
  const ferryNm = ferryFromCurrentNm ?? 0;
  return (
    <div className="flex min-w-0 flex-wrap items-center gap-x-2 gap-y-0.5">
      <div className="relative flex items-center gap-1">
        {pinned && (
          <Bookmark
            size={13}
            role="img"
            aria-label="Pinned"
            className="absolute top-1 -left-0.5 fill-current text-warning"
          />
        )}
        <Endpoint icao={contract.departureIcao} airport={departure} onClick={onAirportClick} />
        <ArrowRight size={14} className="shrink-0 text-faint" />
        <Endpoint icao={contract.arrivalIcao} airport={arrival} onClick={onAirportClick} />
      </div>
      <div className="flex min-w-0 gap-1 overflow-hidden empty:hidden">
        {continuesFromIcao && (
          <Chip tone="success" icon={<CornerDownRight />} className={HINT}>
            Chains from {continuesFromIcao}
          </Chip>
        )}
        {ferryNm > 0 && (
          <Chip tone="warning" className={HINT}>
            +{formatNumber(ferryNm)} NM
          </Chip>
        )}
      </div>
    </div>
  );
}

interface EndpointProps {
  icao: string;
  airport: Airport | null;
  /**
   * Required although it may be undefined, so `RouteCell` has to pass its optional handler on
   * explicitly.
   */
  onClick: ((icao: string) => void) | undefined;
}

/**
 * The fixed width gives both ends the same room, so the arrow keeps its place from row to row
 * while a long city name is cut short.
 */
function Endpoint({ icao, airport, onClick }: EndpointProps) {
  return (
    <div className="flex w-20 flex-col items-center">
      <CodeLink code={icao} onClick={onClick} className="text-lead leading-4.5" />
      {airport?.city && <span className="max-w-full truncate text-mini leading-3.5 text-subtle">{airport.city}</span>}
    </div>
  );
}
