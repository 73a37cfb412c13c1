/*
 * Waits for the pilot, then shows the header, the tab bar and one of the two boards. The operator
 * board's state is created above the tabs, so header, tab count and list all read the same object,
 * and it outlives a visit to the other tab.
 */
import { useState } from 'react';
import { useDeepLink } from '#renderer/data/navigation.ts';
import { usePilot } from '#renderer/data/pilot/PilotProvider.tsx';
import { Page } from '#renderer/ui/page/Page.tsx';
import { PageTabs } from '#renderer/ui/page/PageTabs.tsx';
import { CenteredMessage } from '#renderer/ui/status/CenteredMessage.tsx';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { CharterHeader, type CharterTab } from './CharterHeader.tsx';
import { type CharterExits, OperatorTab } from './operator/OperatorTab.tsx';
import { pilotPinKey } from './operator/pinnedJobs.ts';
import { useOperatorBoard } from './operator/useOperatorBoard.ts';
import { OwnAircraftTab } from './own/OwnAircraftTab.tsx';

interface CharterPageProps extends CharterExits {
  /** An airport that the listed jobs must touch. */
  initialAirportFilter?: string;
}

/** The two charter boards: jobs in an operator's aircraft, and jobs in one's own. */
export function CharterPage(props: CharterPageProps) {
  const { pilot } = usePilot();
  if (!pilot) return <CenteredMessage>Loading pilot…</CenteredMessage>;
  // The key remounts everything below when it changes, so the chosen tab and the board's state do
  // not carry over to another career.
  return <Boards key={pilotPinKey(pilot)} pilot={pilot} {...props} />;
}

function Boards({ pilot, initialAirportFilter, ...exits }: CharterPageProps & { pilot: Pilot }) {
  const [tab, setTab] = useState<CharterTab>('operator');
  const board = useOperatorBoard(pilot, initialAirportFilter);

  const linkedIcao = useDeepLink(initialAirportFilter);
  // A linked airport is a filter of the operator board, so that tab is brought forward as well;
  // otherwise the filter would change out of sight.
  if (linkedIcao !== undefined) {
    board.changeFilters({ airportIcao: linkedIcao });
    setTab('operator');
  }

  // `as const` keeps the ids as literal types, which lets them match CharterTab instead of
  // widening to string.
  const tabs = [
    { id: 'operator', label: 'Operator', count: board.jobs.length },
    { id: 'own-aircraft', label: 'Own aircraft' },
  ] as const;

  return (
    <div className="@container/charter flex h-full min-h-0 flex-1 flex-col">
      <Page fill className="min-h-150 gap-4 @max-board/charter:h-auto">
        <CharterHeader tab={tab} board={board} />
        <PageTabs
          data-tour="charter-tabs"
          tabs={tabs}
          active={tab}
          onChange={setTab}
          maxWidth={null}
          className="-mt-2 low:-mt-1.5 bg-transparent px-0"
        />
        {tab === 'operator' ? <OperatorTab pilot={pilot} board={board} {...exits} /> : <OwnAircraftTab pilot={pilot} />}
      </Page>
    </div>
  );
}
