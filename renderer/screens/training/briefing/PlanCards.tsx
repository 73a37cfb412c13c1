/*
 * Draws the two cards of the proposal, route and aircraft, on one shared frame. Neither keeps
 * state: asking for another route or picking an aircraft goes up through a callback, and the cards
 * change when a new proposal comes down.
 */
import { Plane, RefreshCw } from 'lucide-react';
import type { ReactNode } from 'react';
import { formatDistance } from '#renderer/format/units.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { IconTile } from '#renderer/ui/IconTile.tsx';
import { RouteArc } from '#renderer/ui/ticket/RouteArc.tsx';
import type { CheckridePlan } from '#shared/ratings/checkridePlan.ts';

interface RouteCardProps {
  proposal: CheckridePlan;
  /**
   * Spins the icon and disables the button, while the route already proposed stays readable.
   */
  loading: boolean;
  onReroll: () => void;
}

export function CheckrideRouteCard({ proposal, loading, onReroll }: RouteCardProps) {
  // The polite live region encloses both airports and the distance, so a screen reader announces
  // the new route after the button was used.
  return (
    <PlanCard
      caption="Check ride route"
      action={
        <Button
          size="sm"
          icon={<RefreshCw className={cx(loading && 'animate-spin')} />}
          disabled={loading}
          onClick={onReroll}
        >
          Another one
        </Button>
      }
      note="You depart from where you are standing. The school picks the destination; ask for another one as often as you like before you start."
    >
      <div aria-live="polite" className="grid grid-cols-[1fr_auto_1fr] items-center gap-4">
        <RouteEnd icao={proposal.departureIcao} name={proposal.departureName} />
        <div className="figure text-center text-xs text-subtle">
          <RouteArc />
          {formatDistance(proposal.distanceNm)}
        </div>
        <RouteEnd icao={proposal.arrivalIcao} name={proposal.arrivalName} className="text-right" />
      </div>
    </PlanCard>
  );
}

/**
 * The name may be cut off to fit its column, so the title carries it in full. The arrival passes a
 * class to align itself to the right edge.
 */
function RouteEnd({ icao, name, className }: { icao: string; name: string; className?: string }) {
  return (
    <div className={cx('min-w-0', className)}>
      <div className="figure text-4xl font-bold tracking-tight text-strong">{icao}</div>
      <div title={name} className="truncate text-xs text-subtle">
        {name}
      </div>
    </div>
  );
}

interface AircraftCardProps {
  proposal: CheckridePlan;
  /**
   * The modal sets this while a plan is loading or being filed, so the aircraft cannot change in
   * the middle of either.
   */
  disabled: boolean;
  onSelect: (code: string) => void;
}

export function CheckrideAircraftCard({ proposal, disabled, onSelect }: AircraftCardProps) {
  // Built ahead of the return because the buttons sit in the card's note, beneath the dashed line,
  // and not in its main area.
  const choices = proposal.aircraftOptions.map(({ code, name, inHangar }) => {
    // Compared with the proposal and not with the last click, so the highlight moves only once the
    // plan names the new aircraft.
    const chosen = code === proposal.aircraftCode;
    // Being chosen outranks being in the hangar: a chosen aircraft looks primary either way, and
    // the plane icon still tells whether it is in the hangar.
    const unchosenLook = inHangar ? 'soft' : 'secondary';
    return (
      <Button
        key={code}
        size="sm"
        variant={chosen ? 'primary' : unchosenLook}
        aria-pressed={chosen}
        title={name}
        icon={inHangar && <Plane />}
        disabled={disabled}
        onClick={() => onSelect(code)}
        className="figure h-6.5 px-2 text-mini"
      >
        {code}
      </Button>
    );
  });
  return (
    <PlanCard
      caption="Aircraft"
      note={
        <>
          The rating covers all of these. Check out in one you have installed.
          <div className="mt-2 flex flex-wrap gap-1.5">{choices}</div>
        </>
      }
    >
      <div className="flex items-center gap-3">
        <IconTile icon={<Plane />} />
        <div>
          <div className="font-semibold text-strong">{proposal.aircraftName}</div>
          <div className="text-xs text-subtle">School fleet</div>
        </div>
      </div>
    </PlanCard>
  );
}

interface PlanCardProps {
  caption: string;
  /**
   * The heading row has a fixed height, so a card without an action keeps its caption level with
   * its neighbour's.
   */
  action?: ReactNode;
  note: ReactNode;
  children: ReactNode;
}

function PlanCard({ caption, action, note, children }: PlanCardProps) {
  // The label makes the section a named region. The automatic margins centre the content between
  // heading and note when the grid stretches the shorter card to match the taller one.
  return (
    <section
      aria-label={caption}
      className="flex min-w-0 flex-col gap-3 rounded-xl border bg-raised/35 px-4 pt-2.5 pb-3.5"
    >
      <div className="flex h-7.5 items-center justify-between">
        <Eyebrow as="h3">{caption}</Eyebrow>
        {action}
      </div>
      <div className="my-auto">{children}</div>
      <div className="border-t border-dashed border-tear pt-3 text-xs text-subtle">{note}</div>
    </section>
  );
}
