/*
 * Builds the label and value pairs for a boarding pass from the contract, the aircraft type and,
 * for a roster leg, its schedule override. Values are formatted strings, numbers or small
 * elements, and missing aircraft or schedule data falls back to something that can still be shown.
 */
import type { ScheduleLegOverride } from '#renderer/features/briefing/flightBriefing.ts';
import { formatRemaining, remainingMs } from '#renderer/format/durations.ts';
import { formatScheduleBlockTime } from '#renderer/format/legTimes.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import type { BoardingPassField } from '#renderer/ui/ticket/BoardingPass.tsx';
import { TONE_TEXT } from '#renderer/ui/tone.ts';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import { estimateBlockMinutes } from '#shared/flights/blockEstimate.ts';
import type { FlightContract } from '#shared/flights/flightContract.ts';
import { formatBlockMinutes } from '#shared/text/blockTime.ts';
import type { JobStanding } from './mainAction.ts';
import { urgencyClass } from './urgencyClass.ts';

interface PassSource {
  contract: FlightContract;
  aircraft: AircraftType | null;
  mode: JobStanding['mode'];
  scheduleLeg: ScheduleLegOverride | undefined;
}

/** The six figures on a job's boarding pass. */
export function usePassFields({ contract, aircraft, mode, scheduleLeg }: PassSource): BoardingPassField[] {
  const format = useFormat();
  // A contract without an airline code is shown as a charter, whatever `mode` says.
  const airline = {
    label: 'AIRLINE',
    value: contract.airlineIcao ? <Named name={contract.airlineName} code={contract.airlineIcao} /> : 'Charter',
  };
  const payout = {
    label: 'PAYOUT',
    value: <span className={TONE_TEXT.accent}>{format.currency(contract.payout)}</span>,
  };
  const deadline = { label: 'DEADLINE', value: <TimeLeft deadlineAt={contract.deadlineAt} /> };
  const miles = { label: 'MILES REWARD', value: Math.round(contract.xpReward) };
  const distance = { label: 'DISTANCE', value: format.distance(contract.distanceNm) };
  const block = { label: 'EST. BLOCK', value: estimatedBlock(contract, aircraft, scheduleLeg) };
  const type = {
    label: 'AIRCRAFT',
    value: <Named name={aircraft?.name ?? contract.aircraftCode} code={scheduleLeg?.registration} />,
  };
  // Both lists have six entries in display order. A charter shows its deadline where a roster leg
  // shows the estimated block time, so each mode leaves one computed field out.
  return mode === 'charter'
    ? [airline, payout, deadline, miles, distance, type]
    : [airline, payout, miles, distance, block, type];
}

/**
 * The leg's own times win. Without a leg, or when its times give null, the estimate comes from
 * distance and cruise speed, and without an aircraft a dash is shown.
 */
function estimatedBlock(contract: FlightContract, aircraft: AircraftType | null, leg?: ScheduleLegOverride): string {
  const scheduled = leg ? formatScheduleBlockTime(leg.depT, leg.arrT) : null;
  return scheduled ?? (aircraft ? blockTimeForRoute(contract.distanceNm, aircraft.cruiseSpeedKts) : '-');
}

function blockTimeForRoute(distanceNm: number, cruiseSpeedKts: number): string {
  return formatBlockMinutes(estimateBlockMinutes(distanceNm, cruiseSpeedKts));
}

/**
 * With a null name only the code appears; with no code the name stands alone, as for an aircraft
 * without a registration.
 */
function Named({ name, code }: { name: string | null; code: string | null | undefined }) {
  return (
    <span className="block font-sans text-sm leading-snug">
      {name} {code && <span className="figure text-mini font-medium whitespace-nowrap text-faint">{code}</span>}
    </span>
  );
}

/**
 * One reading of the clock feeds both colour and text, so they cannot disagree. With 23 hours left
 * the text takes the warning tone; from 24 hours on it is `text-strong`.
 */
function TimeLeft({ deadlineAt }: { deadlineAt: number }) {
  const left = remainingMs(deadlineAt);
  return <span className={urgencyClass(left, 'text-strong')}>{formatRemaining(left)}</span>;
}
