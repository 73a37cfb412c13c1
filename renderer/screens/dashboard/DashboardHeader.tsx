/*
 * Heads the dashboard with a greeting, the date, the employer and four key figures. Most values
 * come from the pilot and airline props, while the flight hours are read from the pilot provider.
 * Time enters only as nowMs, so greeting and date line follow the clock the caller supplies.
 */
import { usePilot } from '#renderer/data/pilot/PilotProvider.tsx';
import { formatNumber } from '#renderer/format/numbers.ts';
import { useCountUp } from '#renderer/format/useCountUp.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { HeaderPlate } from '#renderer/ui/page/HeaderPlate.tsx';
import { TONE_TEXT, type Tone } from '#renderer/ui/tone.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { reputationGrade } from '#shared/pilot/reputationGrade.ts';
import { dateLine, greetingFor } from './greeting.ts';

interface DashboardHeaderProps {
  pilot: Pilot;
  airline: Airline | null;
  /**
   * Epoch milliseconds. The greeting takes its hour in the computer's local time zone.
   */
  nowMs: number;
}

export function DashboardHeader({ pilot, airline, nowMs }: DashboardHeaderProps) {
  const { currency } = useFormat();
  const { flightHours } = usePilot();
  // Used for the digits only, rounded to whole units. The chip's colour tests pilot.money
  // directly, so it does not depend on where the count stands.
  const balance = useCountUp(pilot.money);
  const standing = reputationGrade(pilot.reputation);
  // The container lets the chips size themselves by the header's width instead of the window's.
  return (
    <div className="@container">
      <HeaderPlate
        longTitle
        keepDescription
        eyebrow="Ops console / Dashboard"
        title={`${greetingFor(new Date(nowMs).getHours())}, ${pilot.name}`}
        description={`${dateLine(nowMs)} · ${airline ? `Flying for ${airline.name}` : 'Flying charter'}`}
        rightSlot={
          <dl className="grid grid-cols-[auto_auto] gap-2 @min-[58rem]:grid-cols-[repeat(4,auto)] low:grid-cols-[repeat(4,auto)] low:gap-1.5">
            <HeadChip
              label="Balance"
              value={currency(Math.round(balance))}
              tone={pilot.money < 0 ? 'shortfall' : 'braid'}
            />
            <HeadChip label="Hours" value={`${formatNumber(flightHours)}h`} />
            <HeadChip label="Standing" value={standing.label} tone={standing.tone} />
            <HeadChip label="Located" value={pilot.currentLocationIcao ?? '-'} />
          </dl>
        }
      />
    </div>
  );
}

/**
 * Without a tone the value falls back to the strong text colour. The div pairs one dt with its dd,
 * a grouping that a dl permits.
 */
function HeadChip({ label, value, tone }: { label: string; value: string; tone?: Tone }) {
  return (
    <div className="rounded-xl border bg-passport/80 px-3 py-1.5 text-center @6xl:px-5 @6xl:py-2.5 low:py-1 low:@max-4xl:px-2">
      <Eyebrow as="dt" className="text-3xs">
        {label}
      </Eyebrow>
      <dd
        className={cx(
          'figure text-base font-bold @6xl:text-xl low:text-base low:leading-5',
          tone ? TONE_TEXT[tone] : 'text-strong',
        )}
      >
        {value}
      </dd>
    </div>
  );
}
