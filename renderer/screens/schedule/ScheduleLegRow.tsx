import { MapPin } from 'lucide-react';
import { DetailsButton } from '#renderer/features/jobBoard/DetailsButton.tsx';
import { blockTime } from '#renderer/format/legTimes.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { Chip } from '#renderer/ui/Chip.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { Figure } from '#renderer/ui/figures/Figure.tsx';
import { ListRow } from '#renderer/ui/table/ListRow.tsx';
import { BarcodeStrip } from '#renderer/ui/ticket/BarcodeStrip.tsx';
import { Perforation, TearLine } from '#renderer/ui/ticket/Perforation.tsx';
import { TONE_TINT, type Tone } from '#renderer/ui/tone.ts';
import type { ScheduleLeg, ScheduleLegStatus } from '#shared/airlines/airlineSchedule.ts';
import { toIcaoFlightNumber } from '#shared/airlines/flightNumber.ts';
import type { FlightContract } from '#shared/flights/flightContract.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { twoDigits } from '#shared/text/twoDigits.ts';
import { RouteEnds } from './RouteEnds.tsx';

/** The trip that the pilot must make before a leg. */
export interface PositioningBand {
  fromIcao: string;
  viaIcaos: string[];
  distanceNm: number;
  /** 0 when the airline pays. */
  cost: number;
}

const STATUS_LOOK: Record<ScheduleLegStatus, { label: string; tone: Tone; chip?: string; ink?: string }> = {
  pending: { label: 'Scheduled', tone: 'neutral', chip: 'border bg-transparent' },
  active: { label: 'Active', tone: 'accent', chip: 'bg-accent text-on-accent dark:text-on-accent' },
  completed: { label: 'Flown', tone: 'success', ink: 'opacity-70' },
  skipped: { label: 'Skipped', tone: 'neutral', ink: 'opacity-45' },
};

interface ScheduleLegRowProps {
  legIndex: number;
  leg: ScheduleLeg;
  contract: FlightContract;
  departure: Airport | null;
  arrival: Airport | null;
  selected: boolean;
  onClick: () => void;
  onSeeDetails?: () => void;
  positioning?: PositioningBand | null;
}

/** One leg as a ticket. In a narrow `@container` its stub moves from the side to the foot. */
export function ScheduleLegRow({
  legIndex,
  leg,
  contract,
  departure,
  arrival,
  selected,
  onClick,
  onSeeDetails,
  positioning,
}: ScheduleLegRowProps) {
  const number = twoDigits(legIndex + 1);
  const { departureIcao, arrivalIcao } = contract;
  const reference = `${contract.airlineIcao ?? 'CHT'}-${leg.fl}-${number}`;
  // A spent ticket fades, but for its button, which still works.
  const { ink } = STATUS_LOOK[leg.status];

  return (
    <ListRow
      label={`Leg ${number}, ${departureIcao} to ${arrivalIcao}`}
      selected={selected}
      onSelect={onClick}
      className={cx(
        'items-stretch gap-0 overflow-hidden rounded-2xl border-0 bg-surface p-0 inset-ring transition-shadow hover:bg-surface @max-2xl:flex-col',
        selected ? 'shadow-lifted inset-ring-accent' : 'shadow-paper inset-ring-border hover:inset-ring-border-strong',
      )}
    >
      {selected && <span aria-hidden className="absolute inset-y-0 left-0 w-1 bg-accent" />}
      <div className={cx('flex min-w-0 flex-1 flex-col gap-3.5 px-5 py-4 low:gap-2.5 low:py-3', ink)}>
        <div className="flex items-center gap-2.5">
          <span className="figure text-xs font-semibold text-faint">{number}</span>
          <span className="truncate text-note font-semibold text-strong">{contract.airlineName ?? 'Charter'}</span>
          <Chip className="mr-auto rounded-md">{toIcaoFlightNumber(leg.fl, null, contract.airlineIcao ?? '')}</Chip>
          <StatusChip status={leg.status} selected={selected} />
        </div>
        {positioning && <PositioningLine {...positioning} toIcao={departureIcao} />}
        <RouteEnds
          from={{ code: departureIcao, note: departure?.city ?? '-' }}
          to={{ code: arrivalIcao, note: arrival?.city ?? '-' }}
          tone="accent"
        />
        <LegFigures leg={leg} contract={contract} />
      </div>
      <Perforation className="@max-2xl:hidden" />
      <TearLine className="@2xl:hidden" />
      <div className="flex shrink-0 items-center justify-between gap-3 px-5 py-2.5 @2xl:w-47 @2xl:flex-col @2xl:items-stretch @2xl:p-4">
        <div className="flex items-center justify-between @max-2xl:order-last">
          <Eyebrow className={cx('text-3xs @max-2xl:hidden', ink)}>LEG PASS</Eyebrow>
          {onSeeDetails && (
            <DetailsButton
              onClick={onSeeDetails}
              title="See briefing for this leg"
              dataTour={legIndex === 0 ? 'leg-details' : undefined}
            />
          )}
        </div>
        <BarcodeStrip
          seed={`${reference}·${departureIcao}${arrivalIcao}·${contract.aircraftCode}`}
          className={cx('h-5 w-24 @2xl:h-12 @2xl:w-full', ink)}
        />
        <div
          className={cx(
            'figure text-center text-2xs tracking-wider whitespace-nowrap text-faint @max-2xl:mr-auto',
            ink,
          )}
        >
          {reference}
        </div>
      </div>
    </ListRow>
  );
}

function StatusChip({ status, selected }: { status: ScheduleLegStatus; selected: boolean }) {
  const { label, tone, chip } = STATUS_LOOK[status];
  return (
    <Chip tone={selected ? 'accent' : tone} className={selected ? 'border' : chip}>
      {selected ? 'Selected' : label}
    </Chip>
  );
}

function PositioningLine({ fromIcao, toIcao, viaIcaos, distanceNm, cost }: PositioningBand & { toIcao: string }) {
  const format = useFormat();
  const via = viaIcaos.length > 0 ? ` via ${viaIcaos.join(', ')}` : '';
  return (
    <div
      className={cx(
        'eyebrow flex items-center gap-2 rounded-lg border px-2.5 py-1.5 font-medium tracking-wider',
        TONE_TINT[cost > 0 ? 'warning' : 'neutral'],
      )}
    >
      <MapPin size={12} className="shrink-0" />
      <span className="flex-1">
        {fromIcao} to {toIcao} first{via} · {format.distance(distanceNm)}
      </span>
      <b>{cost > 0 ? format.currency(cost) : 'Covered'}</b>
    </div>
  );
}

function LegFigures({ leg, contract }: Pick<ScheduleLegRowProps, 'leg' | 'contract'>) {
  const format = useFormat();
  return (
    <div className="grid grid-cols-3 gap-x-3 gap-y-2 border-t pt-3 whitespace-nowrap @lg:grid-cols-5">
      <Figure label="Aircraft">{contract.aircraftCode}</Figure>
      <Figure label="Distance">{format.distance(contract.distanceNm)}</Figure>
      <Figure label="Payout" tone="success">
        {format.currency(contract.payout)}
      </Figure>
      <Figure label="Reward" tone="accent">
        {contract.xpReward} mi
      </Figure>
      <Figure label="Block">{blockTime(leg.depT, leg.arrT)}</Figure>
    </div>
  );
}
