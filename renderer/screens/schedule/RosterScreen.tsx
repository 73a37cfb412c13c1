import { useState } from 'react';
import { useActiveFlight } from '#renderer/data/pilot/ActiveFlightProvider.tsx';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { ActiveFlightBanner } from '#renderer/features/jobBoard/ActiveFlightBanner.tsx';
import { TravelConsentModal } from '#renderer/features/travel/TravelConsentModal.tsx';
import { Page } from '#renderer/ui/page/Page.tsx';
import { ActionErrorBanner } from '#renderer/ui/status/ActionErrorBanner.tsx';
import type { Airline } from '#shared/airlines/airline.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { SchedulePreferencesModal } from './generator/SchedulePreferencesModal.tsx';
import { LegBriefing } from './LegBriefing.tsx';
import { LegDetail } from './LegDetail.tsx';
import { LegList } from './LegList.tsx';
import { ScheduleHeader } from './ScheduleHeader.tsx';
import { onwardTravel } from './skip/onwardTravel.ts';
import { SkipLegModal } from './skip/SkipLegModal.tsx';
import { useLegTaking } from './useLegTaking.ts';
import { useRoster } from './useRoster.ts';
import { useScheduleRequests } from './useScheduleRequests.ts';

export interface RosterExits {
  onAccepted?: () => void | Promise<void>;
  onGoToLiveFlight?: () => void;
  onGoToTraining?: () => void;
}

/** The schedule of a pilot who has an airline: the block's tickets beside the selected leg. */
export function RosterScreen({
  pilot,
  airline,
  onAccepted,
  onGoToLiveFlight,
  onGoToTraining,
}: RosterExits & { pilot: Pilot; airline: Airline }) {
  const { airports, aircraftByCode, airportByIcao, airportByIata } = useWorldData();
  const heldFlight = useActiveFlight().data;
  const roster = useRoster(pilot, airline);
  const [selectedIndex, setSelectedIndex] = useState<number | null>(null);
  const [briefingIndex, setBriefingIndex] = useState<number | null>(null);
  const taking = useLegTaking(roster, onAccepted);
  const requests = useScheduleRequests(roster.refetch, () => setSelectedIndex(null));

  const shown = roster.legAt(selectedIndex ?? roster.currentIndex);
  const briefed = roster.legAt(briefingIndex);
  const skipped = roster.legAt(requests.skipIndex);
  const { awaitingConsent } = taking;

  return (
    <Page fill className="@container">
      <ScheduleHeader
        roster={roster}
        busy={requests.underWay !== null}
        onNewBlock={() => requests.showGenerator(true)}
      />
      {heldFlight && <ActiveFlightBanner {...heldFlight} onOpen={() => onGoToLiveFlight?.()} />}
      {taking.error && <ActionErrorBanner message={taking.error} />}
      <div className="flex min-h-0 flex-1 gap-4 short:gap-3">
        <LegList
          roster={roster}
          error={requests.generatorOpen ? null : requests.error}
          shown={shown}
          onSelect={setSelectedIndex}
          onSeeDetails={setBriefingIndex}
          onGoToTraining={onGoToTraining}
        />
        <LegDetail roster={roster} shown={shown} onTake={taking.take} onSkip={requests.setSkipIndex} />
      </div>

      {skipped && roster.budget && (
        <SkipLegModal
          open
          leg={skipped.leg}
          travel={onwardTravel(roster.legAt(skipped.index + 1)?.contract ?? null, pilot, airline)}
          airline={airline}
          budget={roster.budget}
          pilotMoney={pilot.money}
          busy={requests.underWay === 'skip'}
          onCancel={() => requests.setSkipIndex(null)}
          onConfirm={() => requests.skip(skipped.index)}
        />
      )}
      {awaitingConsent && roster.positioning && (
        <TravelConsentModal
          points={roster.positioning.points}
          itinerary={roster.positioning.itinerary}
          pilotMoney={pilot.money}
          reason={`You handed back the leg that would have flown you out, so ${airline.name} is not paying to put you back on the roster.`}
          busy={taking.busy}
          airports={airports}
          onCancel={taking.decline}
          onConfirm={() => taking.take(awaitingConsent, true)}
        />
      )}
      <SchedulePreferencesModal
        open={requests.generatorOpen}
        airline={airline}
        pilot={pilot}
        aircraftByCode={aircraftByCode}
        airportByIcao={airportByIcao}
        airportByIata={airportByIata}
        preview={requests.preview}
        busy={requests.underWay === 'skip' ? null : requests.underWay}
        error={requests.error}
        onCancel={() => requests.showGenerator(false)}
        onGenerate={requests.build}
        onAccept={requests.takeOn}
      />
      {briefed && (
        <LegBriefing
          roster={roster}
          briefed={briefed}
          payLevel={pilot.payLevel}
          onClose={() => setBriefingIndex(null)}
          onTake={taking.take}
        />
      )}
    </Page>
  );
}
