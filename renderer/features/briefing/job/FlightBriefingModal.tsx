/*
 * Shows the briefing of a job in a modal, with a hero band above four tabs. The briefing is
 * derived from the job and the crew pool, then overlaid with a roster leg's times and finally with
 * a given registration. That one result feeds the hero, the tab bar and the panels that need it,
 * so they agree with one another. Only the panel of the current tab is mounted.
 */
import { Cloud, ScrollText, Ticket, Users } from 'lucide-react';
import { useMemo, useState } from 'react';
import { useCrewPoolList } from '#renderer/data/pilot/CrewPoolProvider.tsx';
import { WeatherBriefingPanel } from '#renderer/features/weather/WeatherBriefingPanel.tsx';
import { Button } from '#renderer/ui/Button.tsx';
import { Modal } from '#renderer/ui/dialog/Modal.tsx';
import { BriefingTabs } from '../BriefingTabs.tsx';
import { CrewBriefingPanel } from '../CrewBriefingPanel.tsx';
import { applyScheduleLegOverride, buildFlightBriefing, type ScheduleLegOverride } from '../flightBriefing.ts';
import { PassengerBriefingPanel } from '../PassengerBriefingPanel.tsx';
import type { BriefedJob } from './briefedJob.ts';
import { JobHero } from './JobHero.tsx';
import { JobOverview } from './JobOverview.tsx';

/**
 * The const assertion keeps the ids as literals, from which the type of the tab state is taken; a
 * new entry also needs its own panel branch in the modal.
 */
const TABS = [
  { id: 'overview', label: 'Overview', icon: <ScrollText /> },
  { id: 'crew', label: 'Crew', icon: <Users /> },
  { id: 'pax', label: 'Passengers', icon: <Ticket /> },
  { id: 'weather', label: 'Weather', icon: <Cloud /> },
] as const;

interface FlightBriefingModalProps extends BriefedJob {
  open: boolean;
  onClose: () => void;
  /**
   * Keep the same object between renders if possible: a new one lays the times over the briefing
   * again, though it does not rebuild the roster.
   */
  scheduleLeg?: ScheduleLegOverride;
  /** Of the pilot's own aircraft; any other charter's is made up. */
  registration?: string;
  payoutBreakdown?: string;
  /** Without it there is no begin button. */
  onBegin?: () => void;
  /**
   * Label and disabled state matter only together with the begin action, since the button is not
   * drawn without it.
   */
  beginLabel?: string;
  beginDisabled?: boolean;
}

/** The briefing of a job before it is taken. */
export function FlightBriefingModal({
  open,
  onClose,
  scheduleLeg,
  registration,
  payoutBreakdown,
  onBegin,
  beginLabel = 'Begin flight →',
  beginDisabled,
  ...job
}: FlightBriefingModalProps) {
  // The choice lives here and not inside the modal, so it survives closing and reopening for as
  // long as this component stays mounted.
  const [tab, setTab] = useState<(typeof TABS)[number]['id']>('overview');
  const derived = useJobBriefing(job, scheduleLeg);
  // Applied last, so it wins over the registration of a schedule leg.
  const briefing = registration ? { ...derived, registration } : derived;
  return (
    <Modal open={open} onClose={onClose} size="full" label={`Flight briefing ${briefing.callsign}`}>
      <JobHero job={job} briefing={briefing} />
      <BriefingTabs tabs={TABS} current={tab} onChange={setTab} briefing={briefing}>
        {tab === 'overview' && (
          <JobOverview job={job} briefing={briefing} payoutBreakdown={payoutBreakdown}>
            {onBegin && (
              <Button variant="primary" size="lg" disabled={beginDisabled} onClick={() => onBegin()}>
                {beginLabel}
              </Button>
            )}
          </JobOverview>
        )}
        {tab === 'crew' && <CrewBriefingPanel briefing={briefing} />}
        {tab === 'pax' && <PassengerBriefingPanel briefing={briefing} aircraft={job.aircraft} />}
        {tab === 'weather' && <WeatherBriefingPanel departure={job.departure} arrival={job.arrival} />}
      </BriefingTabs>
    </Modal>
  );
}

/**
 * The job object is gathered anew from the props on each render, so the memo depends on its
 * separate fields; depending on the object itself would draw all passengers again every time. The
 * overlay has a memo of its own, so a changed leg reuses the built briefing.
 */
function useJobBriefing({ contract, airline, aircraft, departure, arrival }: BriefedJob, leg?: ScheduleLegOverride) {
  const crewPool = useCrewPoolList();
  const built = useMemo(
    () => buildFlightBriefing(contract, airline, aircraft, departure, arrival, crewPool),
    [contract, airline, aircraft, departure, arrival, crewPool],
  );
  return useMemo(() => (leg ? applyScheduleLegOverride(built, leg) : built), [built, leg]);
}
