/*
 * Lays out a pilot's career record: four headline tiles across the top, then career statistics and
 * licences beside a scrolling timeline. The pilot, airline, logbook and owned aircraft arrive as
 * props, while the tile row reads flight minutes, the currency format and the aircraft catalogue
 * from hooks. Only the statistics block takes the logbook, so the other parts are rendered while
 * that is still null.
 */
import { usePilot } from '#renderer/data/pilot/PilotProvider.tsx';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { careerTimeCaption, formatCareerTime } from '#renderer/format/careerTime.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { StatTile } from '#renderer/ui/figures/StatTile.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { ScrollArea } from '#renderer/ui/ScrollArea.tsx';
import { reputationBarClass, reputationToneText } from '#renderer/ui/score/reputationLook.ts';
import type { OwnedAircraft } from '#shared/aircraft/ownedAircraft.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import type { FlightLogSummary } from '#shared/flights/flightLog.ts';
import { fleetWorth } from '#shared/market/fleetWorth.ts';
import { levelProgress } from '#shared/pilot/levelProgress.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { reputationGrade } from '#shared/pilot/reputationGrade.ts';
import { reputationStanding } from '#shared/pilot/reputationStanding.ts';
import { CareerStats } from './CareerStats.tsx';
import { CareerTimeline } from './CareerTimeline.tsx';
import { LicencesCard } from './LicencesCard.tsx';
import { levelSublabel } from './statTiles.ts';

interface PilotRecordProps {
  pilot: Pilot;
  /**
   * May be null; it is handed on to CareerTimeline as it is.
   */
  airline: Airline | null;
  /** Null until the logbook has been read. */
  flights: readonly FlightLogSummary[] | null;
  owned: readonly OwnedAircraft[];
}

/**
 * A logbook with no flights is an empty array, which is truthy, so CareerStats still appears with
 * nothing to count; only null leaves it out. The passenger figure is taken from the pilot's own
 * total, not added up from the flights.
 */
export function PilotRecord({ pilot, airline, flights, owned }: PilotRecordProps) {
  return (
    <>
      <HeadlineTiles pilot={pilot} owned={owned} />
      <div className="grid grid-cols-[3fr_2fr] gap-4 @6xl:grid-cols-[2fr_1fr]">
        <div className="@container flex min-w-0 flex-col gap-4">
          {flights && <CareerStats flights={flights} paxCarried={pilot.totalPaxCarried} />}
          <LicencesCard heldCodes={pilot.licenses} />
        </div>
        {/* As tall as its neighbours and no taller: a long career's timeline runs to many screens. */}
        <Card title="Career timeline" className="flex min-h-100 flex-col contain-size">
          <ScrollArea label="Career timeline">
            <CareerTimeline pilot={pilot} airline={airline} />
          </ScrollArea>
        </Card>
      </div>
    </>
  );
}

/**
 * The raw reputation number drives the bar length, the bar colour and the standing text, while the
 * grade derived from it gives the label and the text colour.
 */
function HeadlineTiles({ pilot, owned }: Pick<PilotRecordProps, 'pilot' | 'owned'>) {
  const { money, reputation, level, xp } = pilot;
  const { currency } = useFormat();
  const { flightMinutes } = usePilot();
  // Cash plus the value of the owned aircraft, so it can be positive while the balance is
  // negative: -20,000 in cash with a fleet worth 150,000 gives 130,000.
  const netWorth = money + fleetWorth(owned, useWorldData().aircraftByCode);
  const grade = reputationGrade(reputation);
  // Decides only between negative and not negative. A balance of exactly 0 would come out as
  // success here, so the tile checks for zero first and uses the default tone.
  const balanceTone = money < 0 ? 'danger' : 'success';

  return (
    <div className="grid grid-cols-4 gap-3">
      <StatTile
        label="Balance"
        value={currency(money)}
        tone={money === 0 ? 'default' : balanceTone}
        sub={`Net worth ${currency(netWorth)}`}
      />
      <StatTile label="Flight hours" value={formatCareerTime(flightMinutes)} sub={careerTimeCaption(flightMinutes)} />
      <StatTile
        label="Reputation"
        value={grade.label}
        valueClass={reputationToneText(grade.tone)}
        progressPercent={reputation}
        progressBarClass={reputationBarClass(reputation)}
        sub={reputationStanding(reputation)}
      />
      <StatTile
        label="Career level"
        value={level}
        tone="accent"
        progressPercent={levelProgress(level, xp).percent}
        sub={levelSublabel(level, xp)}
      />
    </div>
  );
}
