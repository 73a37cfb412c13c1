/*
 * Shows the active flight's full briefing in a modal, one tab at a time. The flight is turned back
 * into a contract, from which the briefing is built together with the world records and the crew
 * pool. Header, tab strip and several panels then share that one result, so crew and passengers
 * are the same wherever they appear. The chosen tab is local state, while the SimBrief state
 * belongs to the host.
 */
import { Cloud, FileText, LayoutGrid, Radio, Route, Scale, Ticket, Users } from 'lucide-react';
import { useMemo, useState } from 'react';
import { useCrewPoolList } from '#renderer/data/pilot/CrewPoolProvider.tsx';
import type { SimBriefDispatchState } from '#renderer/features/simbrief/useSimBriefDispatch.ts';
import { WeatherBriefingPanel } from '#renderer/features/weather/WeatherBriefingPanel.tsx';
import { Modal } from '#renderer/ui/dialog/Modal.tsx';
import { BriefingTabs } from '../BriefingTabs.tsx';
import { CrewBriefingPanel } from '../CrewBriefingPanel.tsx';
import { buildFlightBriefing } from '../flightBriefing.ts';
import { PassengerBriefingPanel } from '../PassengerBriefingPanel.tsx';
import { BriefingHeader } from './BriefingHeader.tsx';
import type { BriefedFlight } from './briefedFlight.ts';
import { CommsTab } from './CommsTab.tsx';
import { contractFromActiveFlight } from './contractFromActiveFlight.ts';
import { FlightPlanTab } from './FlightPlanTab.tsx';
import { OverviewTab } from './overview/OverviewTab.tsx';
import { PdfTab } from './PdfTab.tsx';
import { WeightsTab } from './WeightsTab.tsx';

/**
 * The ids give the tab state its type, and each one needs its own branch in the modal, or its pane
 * stays empty. The tab strip also looks for "pax" by name to hide that tab on a check ride.
 */
const TABS = [
  { id: 'overview', label: 'Overview', icon: <LayoutGrid /> },
  { id: 'flight-plan', label: 'Flight Plan', icon: <Route /> },
  { id: 'weather', label: 'Weather', icon: <Cloud /> },
  { id: 'comms', label: 'Comms', icon: <Radio /> },
  { id: 'crew', label: 'Crew', icon: <Users /> },
  { id: 'pax', label: 'Passengers', icon: <Ticket /> },
  { id: 'weights', label: 'Weight & Fuel', icon: <Scale /> },
  { id: 'pdf', label: 'OFP PDF', icon: <FileText /> },
] as const;

/**
 * The briefing is left out because the modal builds it from the other records.
 */
interface BriefingDetailModalProps extends Omit<BriefedFlight, 'briefing'> {
  open: boolean;
  onClose: () => void;
  /** The host's own, so that an action started here also holds the host's buttons. */
  simbrief: SimBriefDispatchState;
}

/** The full briefing of the active flight. It returns to the last tab for as long as its host keeps it mounted. */
export function BriefingDetailModal({ open, onClose, simbrief, ...records }: BriefingDetailModalProps) {
  const { active, airline, aircraft, departure, arrival } = records;
  const [tab, setTab] = useState<(typeof TABS)[number]['id']>('overview');
  const crewPool = useCrewPoolList();
  // Rebuilt only when one of these records is replaced by another object, not on a tab change. The
  // contract is made inside the callback because it is a new object each time and would defeat the
  // memo as a dependency.
  const briefing = useMemo(
    () => buildFlightBriefing(contractFromActiveFlight(active), airline, aircraft, departure, arrival, crewPool),
    [active, airline, aircraft, departure, arrival, crewPool],
  );
  const flight = { ...records, briefing };
  // A total of 0 becomes undefined, so an empty flight has no count on its tab instead of a zero.
  const tabs = TABS.map((entry) => (entry.id === 'pax' ? { ...entry, count: briefing.pax.total || undefined } : entry));
  // Only the current tab's panel is mounted, so anything a panel keeps in its own state is lost on
  // a tab change. Starting from the overview closes the dialog.
  return (
    <Modal open={open} onClose={onClose} size="full" label={`Flight briefing ${active.callsign}`}>
      <BriefingHeader flight={flight} onClose={onClose} />
      <BriefingTabs tabs={tabs} current={tab} onChange={setTab} briefing={briefing}>
        {tab === 'overview' && <OverviewTab flight={flight} simbrief={simbrief} onStart={onClose} />}
        {tab === 'flight-plan' && <FlightPlanTab active={active} />}
        {tab === 'weather' && <WeatherBriefingPanel departure={departure} arrival={arrival} enroute={active} />}
        {tab === 'comms' && <CommsTab departure={departure} arrival={arrival} />}
        {tab === 'crew' && <CrewBriefingPanel briefing={briefing} />}
        {tab === 'pax' && <PassengerBriefingPanel briefing={briefing} aircraft={aircraft} />}
        {tab === 'weights' && <WeightsTab flight={flight} />}
        {tab === 'pdf' && <PdfTab pdfUrl={active.pdfUrl} />}
      </BriefingTabs>
    </Modal>
  );
}
