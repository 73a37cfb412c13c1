/*
 * Draws the card of a career that has a pilot: a passport band with portrait, name and rank, the
 * figures below it, and a footer with the actions. `CareerCard` works out the rank and leaves the
 * numbers to `CareerFigures`, while frame, label and footer come from `SlotFrame.tsx`, which ties
 * it to the look of the other slots. It keeps no state; every click goes back through the handlers
 * it was given.
 */
import { Download } from 'lucide-react';
import { firstCharacter } from '#renderer/features/careerSlots/slotWording.ts';
import { formatCareerTime } from '#renderer/format/careerTime.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { pilotAvatarSrc } from '#renderer/ui/art/pilotAvatars.ts';
import { Chip } from '#renderer/ui/Chip.tsx';
import { Figure } from '#renderer/ui/figures/Figure.tsx';
import { IconButton } from '#renderer/ui/IconButton.tsx';
import { PassportBand } from '#renderer/ui/page/PassportBand.tsx';
import { Avatar } from '#renderer/ui/people/Avatar.tsx';
import { RankInsignia } from '#renderer/ui/people/RankInsignia.tsx';
import { StatusDot } from '#renderer/ui/status/StatusDot.tsx';
import type { PilotSummary } from '#shared/careers/careerSlots.ts';
import { insigniaForLevel } from '#shared/pilot/ranks.ts';
import { type SimulatorId, simulatorName } from '#shared/sim/simulator.ts';
import { SlotFooter, SlotFrame, SlotLabel, type TakenSlotProps } from './SlotFrame.tsx';

/**
 * `pilot` comes as a prop of its own because `career.pilot` may be null. The rest stays together
 * in `card` and is spread into `SlotFooter`, so the handlers for switching and deleting pass
 * through without being named here.
 */
export function CareerCard({
  pilot,
  onExport,
  ...card
}: TakenSlotProps & { pilot: PilotSummary; onExport: () => void }) {
  // Export obeys the same busy flag that the footer receives, so it cannot start while another
  // action runs.
  const { career, busy } = card;
  // The same level can carry another title with an airline than in charter flying; a pilot without
  // an airline code gets the charter ranks. Title and emblem both read this one result and
  // therefore agree.
  const insignia = insigniaForLevel(pilot.level, pilot.airlineIcao ? 'airline' : 'charter');
  return (
    <SlotFrame slot={career.slot} open={career.active}>
      <PassportBand gridSize={22} className="px-5 pt-4 pb-5 low:py-3">
        <div className="mb-3 flex h-5 low:mb-1.5 items-center justify-between">
          <SlotLabel slot={career.slot} />
          {career.active && (
            <Chip tone="success" icon={<StatusDot tone="success" className="size-1.5" />}>
              Open
            </Chip>
          )}
        </div>
        <div className="flex items-center gap-3.5">
          <Avatar
            src={pilotAvatarSrc(pilot)}
            fallback={firstCharacter(pilot.name).toUpperCase()}
            size="lg"
            className="ring-1 ring-border-strong"
          />
          <div className="min-w-0 flex-1">
            <h2 className="truncate text-lg font-bold tracking-tight">{pilot.name}</h2>
            <p className="text-xs text-balance text-muted">
              {pilot.callsign ? `${insignia.title} · ${pilot.callsign}` : insignia.title}
            </p>
          </div>
          <RankInsignia insignia={insignia} size="md" />
        </div>
      </PassportBand>
      <CareerFigures pilot={pilot} simulator={career.simulator} />
      <SlotFooter {...card} switchLabel="Fly this career">
        <IconButton
          label="Export career file"
          variant="secondary"
          icon={<Download />}
          disabled={busy}
          onClick={onExport}
        />
      </SlotFooter>
    </SlotFrame>
  );
}

/**
 * The simulator is passed separately because it belongs to the career, not to the pilot. Unknown
 * airports show as "----", which keeps their cells filled, and a pilot without an airline name
 * reads as Freelance. `lastFlownAt` is compared with null and not tested for truth, so a time of 0
 * would still be printed as a date.
 */
function CareerFigures({ pilot, simulator }: { pilot: PilotSummary; simulator: SimulatorId }) {
  const { currency, date } = useFormat();
  return (
    <div className="grid grid-cols-2 gap-x-5 gap-y-4 p-5 low:gap-y-2.5 low:py-3.5">
      <Figure label="Level">{pilot.level}</Figure>
      <Figure label="Balance">{currency(pilot.money)}</Figure>
      <Figure label="Hours">{formatCareerTime(pilot.blockMinutes)}</Figure>
      <Figure label="Flights">{pilot.flights.toLocaleString()}</Figure>
      <Figure label="Home base" size="lg">
        {pilot.homeBaseIcao ?? '----'}
      </Figure>
      <Figure label="Now at" size="lg">
        {pilot.locationIcao ?? '----'}
      </Figure>
      <Figure label="Employer" size="sm" className="col-span-2 *:truncate">
        {pilot.airlineName ?? 'Freelance'}
      </Figure>
      <Figure label="Simulator">{simulatorName(simulator)}</Figure>
      <Figure label="Last flown">{pilot.lastFlownAt === null ? 'Not yet' : date(pilot.lastFlownAt)}</Figure>
    </div>
  );
}
