/*
 * Shows the pilot's next flight as a chart, a row of figures and a footer with the main action, or
 * says what to do when there is none. The flight arrives already chosen, and its state picks the
 * badge, the tone and the button's text. Both views sit in the same Shell, so the card keeps its
 * frame when a flight appears or goes.
 */
import { MapPin, PlaneTakeoff } from 'lucide-react';
import { useMemo } from 'react';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { RouteChart } from '#renderer/features/travel/chart/RouteChart.tsx';
import { useFormat } from '#renderer/format/useFormat.ts';
import { Chip } from '#renderer/ui/Chip.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { IconTile } from '#renderer/ui/IconTile.tsx';
import { StatusDot } from '#renderer/ui/status/StatusDot.tsx';
import { useElementSize } from '#renderer/ui/useElementSize.ts';
import { formatBlockMinutes } from '#shared/text/blockTime.ts';
import { CompassRose } from './CompassRose.tsx';
import { elsewhereWarning, noFlightSentences, operatorAndTimes, STATE_LOOKS } from './nextFlightWording.ts';
import { Footer, Shell } from './Shell.tsx';
import type { NextFlight } from './useNextFlight.ts';

/**
 * The handlers only report a click; where each leads is the parent's business. The two schedule
 * and airline flags matter only while the flight is null.
 */
interface NextFlightCardProps {
  flight: NextFlight | null;
  /** It is not known yet whether there is a flight. */
  isLoading: boolean;
  currentLocationIcao: string | null;
  hasAirline: boolean;
  hasSchedule: boolean;
  onOpenSchedule: () => void;
  onOpenLiveFlight: () => void;
  onOpenCharter: () => void;
  /** Given while a flight is held. */
  onOpenBriefing: (() => void) | null;
}

export function NextFlightCard(props: NextFlightCardProps) {
  // A ready flight sends the main button to the schedule, while a held one, briefed or under way,
  // goes to the live flight. A null onOpenBriefing also removes the second footer button.
  const { flight, currentLocationIcao, onOpenSchedule, onOpenLiveFlight, onOpenBriefing } = props;
  if (!flight) return <NothingToFly {...props} />;
  const { badge, tone, action } = STATE_LOOKS[flight.state];
  const warning = elsewhereWarning(flight, currentLocationIcao);
  // A leg hint wins over the word Charter. A roster leg shown before its airline is known also has
  // a null operator, but it carries a hint such as "Leg 2 / 6" and so is not called a charter.
  return (
    <Shell
      hint={flight.legHint ?? (flight.operator === null ? 'Charter' : null)}
      badge={
        <Chip
          tone={tone}
          icon={<StatusDot tone={tone} pulse={flight.state === 'in_flight'} className="size-1.5" />}
          className="h-6 gap-1.5 border px-2.5"
        >
          {badge}
        </Chip>
      }
    >
      <Chart dep={flight.dep} arr={flight.arr} />
      <Figures flight={flight} />
      <Footer
        left={
          warning ? (
            <p className="flex items-center gap-1.5 text-accent">
              <MapPin className="size-3.5 shrink-0" />
              {warning}
            </p>
          ) : (
            operatorAndTimes(flight)
          )
        }
        cta={action}
        onClick={flight.state === 'ready' ? onOpenSchedule : onOpenLiveFlight}
        secondary={onOpenBriefing && { label: 'Full briefing', onClick: onOpenBriefing }}
      />
    </Shell>
  );
}

/**
 * Loading is checked before any sentence is shown, so the card does not announce that there is no
 * flight and then take it back. Meanwhile the bare rose fills the space.
 */
function NothingToFly({ isLoading, hasAirline, hasSchedule, onOpenSchedule, onOpenCharter }: NextFlightCardProps) {
  // The second sentence is undefined for a pilot with an airline but no schedule, and its span is
  // then left out.
  const [news, advice] = noFlightSentences(hasSchedule, hasAirline);
  if (isLoading) {
    return (
      <Shell textured>
        <CompassRose className="min-h-0 flex-1" />
      </Shell>
    );
  }
  // Either a schedule or an airline leads to the schedule screen; the charter board is offered
  // only when both are missing. The rose is absolute, so the tile and text lie over it, and the
  // text's width follows the smaller side of the box through cqmin.
  return (
    <Shell textured>
      <div className="relative mb-4 flex min-h-0 flex-1 flex-col items-center justify-center [container-type:size]">
        <CompassRose className="absolute inset-0 size-full" />
        <IconTile icon={<PlaneTakeoff />} size="lg" className="relative mb-4" />
        <p className="relative max-w-[min(18rem,66cqmin)] text-center text-xl leading-snug font-semibold tracking-tight text-balance text-strong">
          {news}{' '}
          {advice && <span className="mt-1.5 block text-sm font-normal tracking-normal text-muted">{advice}</span>}
        </p>
      </div>
      {hasSchedule || hasAirline ? (
        <Footer cta="Open schedule" onClick={onOpenSchedule} />
      ) : (
        <Footer cta="Charter board" onClick={onOpenCharter} />
      )}
    </Shell>
  );
}

/**
 * Measures its own box and draws the route at that size. The box is rendered in every case, so
 * that there is an element to measure before the chart exists.
 */
function Chart({ dep, arr }: Pick<NextFlight, 'dep' | 'arr'>) {
  const { airports, isLoading } = useWorldData();
  const [ref, { width, height }] = useElementSize();
  // Null if either airport is missing. The memo keeps the same array between renders while both
  // airports stay the same, so a resize does not hand the chart new points.
  const points = useMemo(() => dep && arr && [dep, arr], [dep, arr]);
  // The chart waits until both sides are above zero. The message waits for the world data, since
  // an airport may be missing only because they are still loading.
  return (
    <div ref={ref} className="relative -mx-6 grid min-h-0 flex-1 place-items-center border-y">
      {!points && !isLoading && <p className="text-xs text-faint">No chart data for this pair</p>}
      {points && width > 0 && height > 0 && (
        <RouteChart
          points={points}
          airports={airports}
          width={width}
          height={height}
          className="absolute inset-0 size-full animate-fade-in"
        />
      )}
    </div>
  );
}

/**
 * Block time and payout are tested against null, so a payout of 0 is still shown as money. The
 * flight number is tested for being falsy, so an empty one becomes a dash too.
 */
function Figures({ flight }: { flight: NextFlight }) {
  const { currency, distance } = useFormat();
  return (
    <dl className="grid shrink-0 grid-cols-5 gap-3 py-4">
      <Cell label="Distance" value={distance(flight.distanceNm)} />
      <Cell label="Block" value={flight.blockMinutes === null ? '-' : formatBlockMinutes(flight.blockMinutes)} />
      <Cell label="Aircraft" value={flight.aircraftCode} />
      <Cell label="Flight" value={flight.flightNo || '-'} />
      <Cell label="Payout" value={flight.payout === null ? '-' : currency(flight.payout)} accent />
    </dl>
  );
}

/**
 * Rendered as a dt and dd pair inside a div, which a dl allows, so each label stays tied to its
 * value.
 */
function Cell({ label, value, accent = false }: { label: string; value: string; accent?: boolean }) {
  return (
    <div className="min-w-0">
      <Eyebrow as="dt">{label}</Eyebrow>
      <dd
        className={cx(
          'figure mt-0.5 truncate text-lead font-bold @2xl:text-xl',
          accent ? 'text-accent' : 'text-strong',
        )}
      >
        {value}
      </dd>
    </div>
  );
}
