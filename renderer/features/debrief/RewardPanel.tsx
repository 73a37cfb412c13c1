/*
 * Lays out the flight's earnings beside two career meters, all from one completion result. The
 * ledger side reads the amounts credited for this flight, while the meters read the pilot record
 * carried in the same result, so nothing is added up here. Level progress and reputation are
 * turned into ready strings, a tone and a percentage before they reach the shared meter, which
 * only draws what it is handed. The experience points of the data are called Miles throughout the
 * visible text.
 */
import { formatNumber } from '#renderer/format/numbers.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { ProgressBar } from '#renderer/ui/figures/ProgressBar.tsx';
import { reputationToneText } from '#renderer/ui/score/reputationLook.ts';
import { signOf } from '#renderer/ui/score/signOf.ts';
import { TONE_TEXT, type Tone } from '#renderer/ui/tone.ts';
import type { FlightCompletionResult } from '#shared/flights/flightEndings.ts';
import { levelProgress } from '#shared/pilot/levelProgress.ts';
import { reputationGrade } from '#shared/pilot/reputationGrade.ts';
import { reputationStanding } from '#shared/pilot/reputationStanding.ts';
import { formatBlockMinutes } from '#shared/text/blockTime.ts';
import { perBlockHour } from './debriefWording.ts';

/** What the flight credited, and where that leaves the career. */
export function RewardPanel({ result }: { result: FlightCompletionResult }) {
  const { level, xp, reputation } = result.pilot;
  // At the ceiling there is no next level to count towards, so both the value and the line under
  // the bar switch to fixed wording. Below it they show the pair of figures and the distance left.
  const { current, needed, percent, atCeiling } = levelProgress(level, xp);
  const grade = reputationGrade(reputation);
  // The clamp keeps a negative remainder off the screen: 300 of 500 gives 200 to go, while 520 of
  // 500 gives 0. The result is computed at the ceiling too, but is not shown there.
  const milesToGo = formatNumber(Math.max(0, needed - current));
  return (
    <div className="flex gap-3">
      <Ledger result={result} />
      <div className="grid w-67 shrink-0 grid-rows-2 gap-3">
        <Meter
          label={`Career level ${level}`}
          value={atCeiling ? 'Maxed' : `${formatNumber(current)} / ${formatNumber(needed)}`}
          valueClass="text-accent-bright"
          tone="accent"
          percent={percent}
          sub={atCeiling ? 'Top of the ladder' : `${milesToGo} Miles to level ${level + 1}`}
        />
        <Meter
          label="Reputation"
          value={grade.label}
          valueClass={reputationToneText(grade.tone)}
          tone={grade.tone}
          percent={reputation}
          sub={reputationStanding(reputation)}
        />
      </div>
    </div>
  );
}

/**
 * The reputation row is left out when the flight did not change it, whereas pay and Miles are
 * listed even at zero. The balance is the pilot's money as the result reports it, not a sum of the
 * rows above.
 */
function Ledger({ result }: { result: FlightCompletionResult }) {
  const format = useFormat();
  const { payout, xpReward, reputationDelta, blockMinutes, pilot } = result;
  // Null for a block under five minutes, in which case the pay row loses its detail and keeps its
  // amount. A payout of 1000 over 50 minutes gives 1200 per hour.
  const hourly = perBlockHour(payout, blockMinutes);
  return (
    <section className="flex min-w-0 flex-1 flex-col gap-2 rounded-xl border px-4 py-3 low:gap-1">
      <Eyebrow as="h3">Credited</Eyebrow>
      <LedgerRow
        label="Flight pay"
        detail={hourly === null ? null : `${formatBlockMinutes(blockMinutes)} @ ${format.currency(hourly)}/h`}
        value={`+${format.currency(payout)}`}
        tone="success"
      />
      <LedgerRow label="Miles" value={`+${formatNumber(xpReward)}`} tone="accent" />
      {reputationDelta !== 0 && (
        <LedgerRow
          label="Reputation"
          value={`${signOf(reputationDelta)}${Math.abs(reputationDelta)}`}
          tone={reputationDelta > 0 ? 'success' : 'danger'}
        />
      )}
      <p className="mt-auto flex items-baseline justify-between border-t border-border-strong pt-2.5 font-semibold text-strong">
        Balance <span className="figure text-lg font-bold">{format.currency(pilot.money)}</span>
      </p>
    </section>
  );
}

interface LedgerRowProps {
  label: string;
  /**
   * Null, undefined and an empty string all leave the detail out; only the dotted leader then
   * stands between label and value.
   */
  detail?: string | null;
  value: string;
  tone: Tone;
}

/**
 * The dotted span grows to fill the free width, which pushes the value to the right edge. It is
 * hidden from screen readers because it carries no information.
 */
function LedgerRow({ label, detail, value, tone }: LedgerRowProps) {
  return (
    <p className="flex items-baseline gap-2 text-note whitespace-nowrap">
      {label}
      {detail && <span className="figure truncate text-mini text-faint">{detail}</span>}
      <span aria-hidden className="min-w-3 flex-1 -translate-y-0.75 border-b border-dotted border-tear" />
      <span className={cx('figure font-bold', TONE_TEXT[tone])}>{value}</span>
    </p>
  );
}

interface MeterProps {
  label: string;
  value: string;
  /**
   * Kept apart from `tone` because it is a text class for the figure, while `tone` colours the
   * bar. The level meter pairs the accent tone with a brighter accent text.
   */
  valueClass: string;
  tone: Tone;
  /**
   * On a scale of 0 to 100, not 0 to 1. Reputation is passed in unconverted, so its meter depends
   * on reputation using that same scale.
   */
  percent: number;
  sub: string;
}

/**
 * The bar's fill animation waits 350 ms and then runs for 900 ms. The `backwards` fill mode holds
 * its first keyframe during the wait; without it the bar would show its final width first and then
 * jump back.
 */
function Meter({ label, value, valueClass, tone, percent, sub }: MeterProps) {
  return (
    <div className="flex flex-col justify-center gap-1.5 rounded-xl border px-3.5 py-2.5">
      <div className="flex items-baseline justify-between gap-2 whitespace-nowrap">
        <Eyebrow className="tracking-widest">{label}</Eyebrow>
        <span className={cx('figure text-xs font-bold', valueClass)}>{value}</span>
      </div>
      <ProgressBar
        percent={percent}
        tone={tone}
        className="h-1.25"
        barClassName="animate-[debrief-fill_900ms_cubic-bezier(0.2,0.8,0.25,1)_350ms_backwards]"
      />
      <div className="text-mini text-faint">{sub}</div>
    </div>
  );
}
