/*
 * Chooses what the schedule page shows for the pilot's situation. With a known airline it hands
 * over to the roster screen; otherwise it draws its own page with a loading, error or no-airline
 * message. The pilot comes from one provider and the airlines from another, so each may be ready
 * before the other.
 */
import { Building2, CloudOff } from 'lucide-react';
import { usePilot } from '#renderer/data/pilot/PilotProvider.tsx';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { Button } from '#renderer/ui/Button.tsx';
import { HeaderPlate } from '#renderer/ui/page/HeaderPlate.tsx';
import { Page } from '#renderer/ui/page/Page.tsx';
import { CenteredMessage } from '#renderer/ui/status/CenteredMessage.tsx';
import { EmptyState } from '#renderer/ui/status/EmptyState.tsx';
import { SkeletonRows } from '#renderer/ui/status/SkeletonRows.tsx';
import { type RosterExits, RosterScreen } from './RosterScreen.tsx';
import { SCHEDULE_HEADING } from './ScheduleHeader.tsx';

/** The airline schedule. */
export function FlightsPage(exits: RosterExits) {
  const { pilot } = usePilot();
  const { airlineById, isLoading, error, refetch } = useWorldData();
  // Both hooks run above this return, because React needs the same hooks in the same order on each
  // render.
  if (!pilot) return <CenteredMessage>Loading pilot…</CenteredMessage>;

  // Kept apart from the airline lookup: a pilot can have an airline id while the airline itself
  // can't be found yet, and that must not read as unemployed during loading or after an error.
  const employed = pilot.currentAirlineId !== null;
  const airline = pilot.currentAirlineId === null ? undefined : airlineById.get(pilot.currentAirlineId);
  // Comes before the loading and error checks, so a refetch that is running or has failed doesn't
  // replace the roster as long as the airline is still in the map.
  if (airline) return <RosterScreen pilot={pilot} airline={airline} {...exits} />;

  // Loading is tested before the error, so a retry shows the skeleton as soon as isLoading is set.
  // A pilot without an airline skips both tests and gets the invitation to sign at once.
  function absence() {
    if (employed && isLoading) return <SkeletonRows label="Loading your roster" />;
    if (employed && error) {
      const retry = <Button onClick={refetch}>Try again</Button>;
      return <EmptyState tone="danger" icon={<CloudOff />} title={error.message} action={retry} />;
    }
    return (
      <EmptyState
        icon={<Building2 />}
        title="No airline yet"
        body="Sign with an airline from the Contracts page to receive a rotation. Until then, fly charter to build hours."
        className="rounded-2xl py-20"
      />
    );
  }

  return (
    <Page>
      <HeaderPlate
        {...SCHEDULE_HEADING}
        description="Your scheduled trip block, the leg-by-leg rotation your airline has rostered you onto."
      />
      {absence()}
    </Page>
  );
}
