/*
 * Sets the two signatures at the foot of the agreement. The airline's side is always signed and
 * stamped, since the offer comes from it; the pilot's side stays a placeholder until there is a
 * signing date. Both share one line component, which takes the handwriting as its content.
 */
import type { ReactNode } from 'react';
import type { Airline } from '#shared/airlines/airline.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { airlinePosition } from '#shared/pilot/ranks.ts';

export function Signatures({ airline, pilot, signedOn }: { airline: Airline; pilot: Pilot; signedOn: string | null }) {
  // Taken from the present level, so a contract signed earlier shows today's rank beside the old
  // date.
  const rank = airlinePosition(pilot.level);
  // The one date decides both the handwriting and the caption: null gives the placeholder and the
  // bare rank.
  return (
    <div className="grid grid-cols-2 gap-16">
      <SignatureLine name="Authorised signatory" caption={`${airline.icao} · Crew Scheduling`}>
        <Handwriting>{airline.name}</Handwriting>
        <Stamp icao={airline.icao} />
      </SignatureLine>
      <SignatureLine name={pilot.name} caption={signedOn ? `${rank} · Signed ${signedOn}` : rank}>
        {signedOn ? (
          <Handwriting>{pilot.name}</Handwriting>
        ) : (
          <i className="figure pb-2 text-xs text-faint">· your signature here ·</i>
        )}
      </SignatureLine>
    </div>
  );
}

/**
 * The fixed height keeps both rules level, whether the line holds a stamp, a name or the small
 * placeholder.
 */
function SignatureLine({ name, caption, children }: { name: string; caption: string; children: ReactNode }) {
  return (
    <div className="min-w-0">
      <div className="flex h-24 items-end justify-between gap-2 border-b border-strong">{children}</div>
      <div className="mt-2 text-sm font-bold text-strong">{name}</div>
      <div className="figure text-mini text-faint">{caption}</div>
    </div>
  );
}

function Handwriting({ children }: { children: string }) {
  return <span className="handwritten min-w-0 pb-1 text-4xl leading-none">{children}</span>;
}

/**
 * Decoration, so it is hidden from screen readers. The negative bottom margin lets it hang over
 * the signature rule.
 */
function Stamp({ icao }: { icao: string }) {
  return (
    <span
      aria-hidden
      className="figure -mb-4 flex size-26 shrink-0 -rotate-11 flex-col items-center justify-center rounded-full border-4 border-double border-accent/60 font-bold text-accent/75 select-none"
    >
      <span className="text-3xs">OFFICE OF THE</span>
      <span className="text-mini">CHIEF PILOT</span>
      <span className="text-3xs tracking-widest">{icao}</span>
    </span>
  );
}
