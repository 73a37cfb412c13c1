/*
 * Draws a job's route on two lines, the airport codes above and their cities below. A ferry hint
 * can join the first line and a chaining hint the second. In a wide cell both lines give each end
 * the same minimum width, which is what keeps a city under its code.
 */
import { ArrowRight, Bookmark, CornerDownRight } from 'lucide-react';
import { formatNumber } from '#renderer/format/numbers.ts';
import { Chip } from '#renderer/ui/Chip.tsx';
import { cx } from '#renderer/ui/cx.ts';
import type { JobTerms } from '#shared/flights/flightContract.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { CodeLink } from './CodeLink.tsx';

/** In a wide cell each city is centred under its code; in a narrow one the two share their line. */
const ENDPOINT = '@xs:min-w-26 @xs:text-center';

/** As low as a line of the cell. */
const HINT = 'h-4 shrink-0 gap-0.5 px-1.5 text-3xs tracking-normal normal-case [&_svg]:size-2.5';

export interface RouteCellProps {
  contract: Pick<JobTerms, 'departureIcao' | 'arrivalIcao'>;
  /**
   * Null for an unknown airport: its city is left blank, while the code still shows because it
   * comes from `contract`.
   */
  departure: Airport | null;
  arrival: Airport | null;
  /**
   * Receives the code of the end that was clicked; without it the codes are plain text.
   */
  onAirportClick?: (icao: string) => void;
  pinned?: boolean;
  /** From where the pilot stands to the job's departure. */
  ferryFromCurrentNm?: number | null;
  /** The airport through which the job chains with the selected one. */
  continuesFromIcao?: string | null;
}

/**
 * In a wide cell the bookmark is positioned absolutely, so the codes of a pinned job do not shift
 * against those in the rows around it.
 */
export function RouteCell({
  contract,
  departure,
  arrival,
  onAirportClick,
  pinned,
  ferryFromCurrentNm,
  continuesFromIcao,
}: RouteCellProps) {
  // Undefined, null and 0 all end up as 0, so a single test hides the chip; 120 gives "+120 NM".
  const ferryNm = ferryFromCurrentNm ?? 0;
  return (
    <div className="@container flex min-w-0 flex-col gap-0.5">
      <div className="relative flex items-center gap-1">
        {pinned && (
          <Bookmark
            size={13}
            role="img"
            aria-label="Pinned"
            className="left-0 fill-current text-warning @xs:absolute"
          />
        )}
        <Code icao={contract.departureIcao} onClick={onAirportClick} />
        <ArrowRight size={14} className="text-faint" />
        <Code icao={contract.arrivalIcao} onClick={onAirportClick} />
        {ferryNm > 0 && (
          <Chip tone="warning" className={HINT}>
            +{formatNumber(ferryNm)} NM
          </Chip>
        )}
      </div>
      <div className="flex items-center gap-1 text-mini leading-4 text-subtle">
        <City airport={departure} />
        <span aria-hidden className="shrink-0 @xs:invisible @xs:w-3.5">
          ·
        </span>
        <City airport={arrival} />
        {continuesFromIcao && (
          <Chip tone="success" icon={<CornerDownRight />} className={HINT}>
            <span className="@max-[14rem]:sr-only">Chains from {continuesFromIcao}</span>
          </Chip>
        )}
      </div>
    </div>
  );
}

/**
 * `onClick` accepts undefined explicitly, so `RouteCell` can hand on its optional handler as it
 * is.
 */
function Code({ icao, onClick }: { icao: string; onClick: ((icao: string) => void) | undefined }) {
  return (
    <span className={ENDPOINT}>
      <CodeLink code={icao} onClick={onClick} className="text-lead leading-4.5" />
    </span>
  );
}

/**
 * The span is rendered even without a city, because in a wide cell its minimum width holds the
 * place and keeps the arrival's city under the arrival's code.
 */
function City({ airport }: { airport: Airport | null }) {
  return <span className={cx('truncate', ENDPOINT)}>{airport?.city}</span>;
}
