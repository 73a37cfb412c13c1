/*
 * Prints the head of the agreement: the airline's mark and name, its base, the contract number
 * with the date line, and a badge once the contract is in force. It only displays what it is
 * given.
 */
import { AirlineMark } from '#renderer/ui/airline/AirlineMark.tsx';
import { StatusDot } from '#renderer/ui/status/StatusDot.tsx';
import type { Airline } from '#shared/airlines/airline.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { contractNumber } from '../contractTexts.ts';
import { Divider, PartyLabel } from './typesetting.tsx';

interface LetterheadProps {
  airline: Airline;
  base: Airport | null;
  /**
   * Comes ready worded from the caller and is set after the contract number.
   */
  dateLine: string;
  executed: boolean;
}

export function Letterhead({ airline, base, dateLine, executed }: LetterheadProps) {
  const { icao, iata, name, brandColor, hubIcaos } = airline;
  // Without an IATA code the mark uses the first two ICAO letters, so "ABC" gives "AB". The base
  // falls back to the first listed hub, then to a dash. The contract line keeps its white space,
  // which preserves the double spaces around the dots in the date line.
  return (
    <div className="text-center">
      <div className="mb-3 flex items-center justify-center gap-4">
        <AirlineMark
          icao={icao}
          letters={iata ?? icao.slice(0, 2)}
          color={brandColor}
          className="size-13 rounded-full"
        />
        <span className="text-3xl font-bold text-accent">{name}</span>
      </div>
      <PartyLabel>
        {icao} · Flight Operations · {base?.icao ?? hubIcaos[0] ?? '-'}
      </PartyLabel>
      <Divider />
      <h2 className="text-4xl font-semibold">Employment Agreement</h2>
      <p className="figure mt-3 text-mini tracking-wider whitespace-pre-wrap text-faint">
        {`Contract ${contractNumber(airline)}\u00a0\u00a0·\u00a0\u00a0${dateLine}`}
      </p>
      {executed && (
        <p className="eyebrow mt-4 inline-flex items-center gap-2 rounded-sm border border-success px-3 py-1 text-success">
          <StatusDot tone="success" />
          IN SERVICE
        </p>
      )}
    </div>
  );
}
