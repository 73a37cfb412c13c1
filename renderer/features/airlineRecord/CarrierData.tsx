import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { KeyValueList, KeyValueRow } from '#renderer/ui/figures/KeyValueList.tsx';
import { CardHeader } from '#renderer/ui/page/CardHeader.tsx';
import type { Airline } from '#shared/airlines/airline.ts';
import { payoutMultiplier } from './airlineFacts.ts';

interface CarrierDataProps {
  airline: Airline;
  /**
   * Already formatted, so that this figure and the one over the map are the same text.
   */
  destinations: string;
  /**
   * Counts the hubs found in the world data, which can be fewer than the airline lists.
   */
  hubCount: number;
}

export function CarrierData({ airline, destinations, hubCount }: CarrierDataProps) {
  return (
    <section className="border-t bg-raised/35 p-6 @2xl:border-t-0 @2xl:border-l">
      <CardHeader title="Carrier data" className="mb-2" />
      <KeyValueList>
        <CarrierDatum label="Founded" value={airline.foundingYear ?? '-'} />
        <CarrierDatum label="Alliance" value={airline.alliance ?? 'Independent'} />
        <CarrierDatum label="Destinations" value={destinations} />
        <CarrierDatum label="Hubs" value={hubCount} />
        <CarrierDatum label="Min level" value={`LVL ${airline.minPilotLevel}`} tone="success" />
        <CarrierDatum label="Payout mult" value={payoutMultiplier(airline)} tone="success" />
      </KeyValueList>
    </section>
  );
}

function CarrierDatum({ label, value, tone }: { label: string; value: string | number; tone?: 'success' }) {
  return (
    <KeyValueRow label={<Eyebrow as="span">{label}</Eyebrow>} tone={tone}>
      {value}
    </KeyValueRow>
  );
}
