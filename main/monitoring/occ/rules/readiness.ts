/*
 * Checks during briefing whether the leg can be started: the simulator link, an aircraft already
 * moving, and its distance from the departure field. A lost link is reported alone, while the
 * other two can appear together, rolling first. Once the status leaves briefing, nothing is
 * raised.
 */
import { ROLLING_THRESHOLD_KTS, START_FLIGHT_PROXIMITY_NM } from '#shared/balancing/flightRules.ts';
import { round } from '#shared/math/rounding.ts';
import { type Advisory, CHECK_CONNECTION, OPEN_LIVE_FLIGHT, OPEN_THE_LEG, type Rule } from './rule.ts';

const CREW_CONTROL = { system: 'crew', desk: 'Crew Control' } as const;

const SIM_OFFLINE: Advisory = {
  ...CREW_CONTROL,
  slug: 'sim-offline',
  severity: 'actionRequired',
  title: 'No link to the simulator',
  body: 'Operations has no picture of your aircraft. Restore the link before reporting ready.',
  action: CHECK_CONNECTION,
};

const ROLLING_UNSTARTED: Advisory = {
  ...CREW_CONTROL,
  slug: 'rolling-unstarted',
  severity: 'actionRequired',
  standing: true,
  title: 'You are rolling and the leg is not open',
  body: 'Nothing is being recorded yet. Start the flight before you reach the runway, or this sector will not count.',
  action: OPEN_THE_LEG,
};

const offStand: Rule = ({ distanceToDepartureNm }, { departureIcao }) => {
  // Being exactly at the proximity limit counts as on stand, and an unknown distance raises
  // nothing.
  if (distanceToDepartureNm === null || distanceToDepartureNm <= START_FLIGHT_PROXIMITY_NM) return [];
  return [
    {
      ...CREW_CONTROL,
      slug: 'off-stand',
      severity: 'advisory',
      title: `Aircraft not at ${departureIcao}`,
      body: `${round(distanceToDepartureNm)} NM from the departure field. Reposition before starting the leg.`,
      action: OPEN_LIVE_FLIGHT,
    },
  ];
};

export const readinessMessages: Rule = (input, flight) => {
  if (flight.status !== 'briefing') return [];
  // Returns before the speed and distance checks, which would otherwise judge an aircraft whose
  // position is not being received.
  if (!input.simConnected) return [SIM_OFFLINE];
  // An unknown ground speed counts as zero, so it does not pass for rolling.
  const rolling = input.needsManualStart && (input.groundSpeedKts ?? 0) >= ROLLING_THRESHOLD_KTS;
  return [...(rolling ? [ROLLING_UNSTARTED] : []), ...offStand(input, flight)];
};
