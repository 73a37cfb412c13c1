/*
 * Lays out the employment contract from letterhead to signatures, with an action bar pinned
 * beneath it. Both the offer and the contract in force use it: the caller supplies the date line,
 * the home-base content, optional notices and the bar's buttons. Whether a signing date is given
 * decides the wording, the pay level and the look of the signatures. It keeps no state of its own.
 */
import type { ReactNode } from 'react';
import { payoutMultiplier } from '#renderer/features/airlineRecord/airlineFacts.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { PinnedFoot } from '#renderer/ui/PinnedFoot.tsx';
import type { Airline } from '#shared/airlines/airline.ts';
import { RESIGN_PENALTY } from '#shared/balancing/penalties.ts';
import type { Airport } from '#shared/geo/airport.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { EXECUTED_CLOSE, executedPreamble, finePrint, SIGNING_CLOSE, signingPreamble } from './agreementTexts.ts';
import { Letterhead } from './Letterhead.tsx';
import { Parties } from './Parties.tsx';
import { PayArticle } from './PayArticle.tsx';
import { ScopeArticle } from './ScopeArticle.tsx';
import { Signatures } from './Signatures.tsx';
import { Article } from './typesetting.tsx';
import './paper.css';

interface AgreementProps {
  airline: Airline;
  pilot: Pilot;
  /**
   * Null when no base is known; the parts that print it have fallbacks of their own.
   */
  base: Airport | null;
  /** Ends the contract line, such as "Issued 05 MAR 2026". */
  dateLine: string;
  /** The date under the pilot's signature; null while the agreement is only offered. */
  signedOn: string | null;
  /** Fills the home-base line. */
  homeBase: ReactNode;
  /**
   * Placed after the numbered pay and scope articles and before the fine print.
   */
  notices?: ReactNode;
  /** The content of the action bar. */
  children: ReactNode;
}

/** The employment contract as a printed document, above a bar that stays in view. Fills a dialog of class `contract-paper`. */
export function Agreement({ airline, pilot, base, dateLine, signedOn, homeBase, notices, children }: AgreementProps) {
  // The single switch between offer and contract in force. Once signed, pay is shown at
  // pilot.payLevel; an offer uses the present level. A pilot at level 9 with pay fixed at 5 sees
  // level 5 rates here, but level 9 rates on another airline's offer.
  const executed = signedOn !== null;
  // The isolate class gives the article a stacking context of its own, so the watermark at -z-1
  // lies above the paper's background but under its text. Its letters come from a data attribute
  // through CSS and are hidden from screen readers.
  return (
    <>
      <article className="relative isolate flex flex-col gap-8 overflow-hidden border-t-6 border-accent bg-surface px-20 py-10 text-lead leading-relaxed text-body short:gap-5 short:py-6">
        <div
          aria-hidden
          data-watermark={airline.icao}
          className="pointer-events-none absolute inset-x-0 top-72 -z-1 -rotate-6 text-center text-[20rem] leading-none font-black text-accent/3 select-none before:content-[attr(data-watermark)]"
        />
        <Letterhead airline={airline} base={base} dateLine={dateLine} executed={executed} />
        <p>{executed ? executedPreamble(airline.name) : signingPreamble(airline.name)}</p>
        <Parties airline={airline} pilot={pilot} base={base} />
        <PayArticle airline={airline} level={pilot.level} payLevel={executed ? pilot.payLevel : pilot.level} />
        <ScopeArticle airline={airline} pilot={pilot} homeBase={homeBase} />
        {notices}
        <FinePrint airline={airline} />
        <p className="text-center italic">{executed ? EXECUTED_CLOSE : SIGNING_CLOSE}</p>
        <Signatures airline={airline} pilot={pilot} signedOn={signedOn} />
      </article>
      <PinnedFoot data-dialog-footer>
        <div className="night on-passport figure flex flex-wrap items-center gap-3 bg-(--paper-navy) px-6 py-4 text-xs text-body short:py-3">
          {children}
        </div>
      </PinnedFoot>
    </>
  );
}

/**
 * Numbered 3 by hand, after the two articles set before it. The multiplier and the resignation
 * penalty are passed into the clauses, so the text follows the airline and the balancing constant.
 */
function FinePrint({ airline }: { airline: Airline }) {
  const { currency } = useFormat();
  return (
    <Article no={3} title="The fine print" tight>
      <ol className="divide-y text-sm leading-relaxed">
        {finePrint(payoutMultiplier(airline), currency(RESIGN_PENALTY)).map(({ no, text }) => (
          <li key={no} className="flex items-baseline py-2.5">
            <b className="figure w-12 shrink-0 text-xs text-accent">{no}</b>
            {text}
          </li>
        ))}
      </ol>
    </Article>
  );
}
