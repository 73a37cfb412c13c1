/*
 * Shows the flight plan that was stored with a logged flight: when it was filed, the route between
 * its two airports, a list of planned figures and the number of waypoints. Each part other than
 * the list depends on its data being there.
 */
import { useFormat } from '#renderer/format/useFormat.ts';
import { Chip } from '#renderer/ui/Chip.tsx';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { KeyValueList, KeyValueRow } from '#renderer/ui/figures/KeyValueList.tsx';
import { PassportBand } from '#renderer/ui/page/PassportBand.tsx';
import { ScrollArea } from '#renderer/ui/ScrollArea.tsx';
import type { FlightLogEntry } from '#shared/flights/flightLog.ts';
import { plural } from '#shared/text/plural.ts';
import { filedPlanRows } from './reportWording.ts';

export function SimBriefSnapshot({ flight }: { flight: FlightLogEntry }) {
  const format = useFormat();
  const plan = flight.simbrief;
  // Lets the report render this card for every flight. The return has to stay below the hook,
  // since React needs the same hooks to run on each render.
  if (!plan) return null;
  // The route text is framed by the airports of the logbook entry with the runways of the plan. It
  // stays on one line and scrolls. The rows are worded elsewhere and receive the weight formatter
  // as an argument; their labels serve as keys and so must differ.
  return (
    <PassportBand className="rounded-2xl p-5 shadow-paper" contentClassName="flex flex-col gap-3">
      <div className="flex items-center gap-3">
        <h2 className="text-lg font-bold tracking-tight">
          SimBrief<span className="text-accent">.</span>
        </h2>
        <Chip tone="accent">OFP snapshot · filed plan</Chip>
        {plan.fetchedAt !== null && (
          <span className="figure ml-auto text-xs text-muted">Filed {format.timeZulu(plan.fetchedAt)}</span>
        )}
      </div>
      {plan.routeText && (
        <ScrollArea
          label="Filed route"
          className="figure rounded-xl border bg-surface px-4 py-3 text-note whitespace-nowrap"
        >
          <Terminus icao={flight.departureIcao} runway={plan.departureRwy} /> {plan.routeText}{' '}
          <Terminus icao={flight.arrivalIcao} runway={plan.arrivalRwy} />
        </ScrollArea>
      )}
      <KeyValueList className="grid grid-cols-2 gap-x-8 divide-y-0 xl:grid-cols-4">
        {filedPlanRows(plan, format.weight).map(([label, value]) => (
          <KeyValueRow key={label} label={<Eyebrow as="span">{label}</Eyebrow>} className="border-b">
            {value}
          </KeyValueRow>
        ))}
      </KeyValueList>
      {plan.routeWaypoints.length > 0 && (
        <p className="figure text-mini text-faint">{plural(plan.routeWaypoints.length, 'waypoint')} parsed</p>
      )}
    </PassportBand>
  );
}

/**
 * One end of the route, such as EGLL/27R. With no runway in the plan the airport stands alone,
 * without the slash.
 */
function Terminus({ icao, runway }: { icao: string; runway: string | null }) {
  return (
    <>
      <b className="text-accent-bright">{icao}</b>
      {runway && `/${runway}`}
    </>
  );
}
