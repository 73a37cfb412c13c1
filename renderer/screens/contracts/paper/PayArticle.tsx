/*
 * Works out the pay terms of a contract and prints them as the first article. Compensation is
 * computed from the airline and the pay level, then formatted in the user's currency. The
 * seniority row uses the pilot's present level instead, so the two may differ on a signed
 * contract.
 */
import { payoutMultiplier } from '#renderer/features/airlineRecord/airlineFacts.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { cx } from '#renderer/ui/cx.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import { computeCompensation, flightEarnings, TYPICAL_LEG_HOURS } from '#shared/airlines/compensation.ts';
import { airlinePosition } from '#shared/pilot/ranks.ts';
import { Article, Leader, PartyLabel } from './typesetting.tsx';

interface PayArticleProps {
  airline: Airline;
  /**
   * The present career level, used for the seniority row and not for the sums.
   */
  level: number;
  /** The level at which the pay is fixed, which a serving pilot may have outgrown. */
  payLevel: number;
}

export function PayArticle({ airline, level, payLevel }: PayArticleProps) {
  const { currency } = useFormat();
  // With pay fixed at level 5 and the pilot now at 9, the rates and the typical leg are those of
  // level 5, while seniority reads level 9.
  const pay = computeCompensation(airline, { level: payLevel });
  // The label "3H" and the note "3 × hourly" are written out, so they have to agree with
  // TYPICAL_LEG_HOURS, which drives the sum.
  return (
    <Article no={1} title="What you get paid">
      <p>
        Here is how your pay breaks down. On top of it, every leg reward gets our <b>{payoutMultiplier(airline)}</b>{' '}
        multiplier, for as long as you fly with us.
      </p>
      <div className="mt-4 border bg-white/25 px-6 py-3">
        <PayTerm label="HOURLY RATE" value={currency(pay.hourlyRate)} note="per block hour, scales with seniority" />
        <PayTerm label="LANDING BONUS" value={currency(pay.landingBonus)} note="per smooth touchdown" good />
        <PayTerm
          label="TYPICAL 3H LEG"
          value={currency(flightEarnings(pay, TYPICAL_LEG_HOURS))}
          note="3 × hourly + landing"
        />
        <PayTerm label="SENIORITY" value={airlinePosition(level)} note={`career level ${level}`} />
      </div>
    </Article>
  );
}

/**
 * The note has a fixed width, so the values line up from row to row. The good flag changes only
 * the colour.
 */
function PayTerm({ label, value, note, good = false }: { label: string; value: string; note: string; good?: boolean }) {
  return (
    <div className="flex items-baseline gap-4 py-1.5">
      <PartyLabel>{label}</PartyLabel>
      <Leader />
      <b className={cx('figure text-xl', good ? 'text-success' : 'text-strong')}>{value}</b>
      <i className="w-56 shrink-0 text-right text-note text-faint">{note}</i>
    </div>
  );
}
