/*
 * Draws the career as a vertical timeline. The top row describes the present and is built from the
 * pilot and the airline, while the rows below come from the stored career events. Those are shown
 * in the order in which they arrive, as nothing here sorts them.
 */
import { pilotApi } from '#renderer/data/clients.ts';
import { useAsync } from '#renderer/data/useAsync.ts';
import { useNow } from '#renderer/format/useNow.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { StatusDot } from '#renderer/ui/status/StatusDot.tsx';
import type { Tone } from '#renderer/ui/tone.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import { MINUTE_MS } from '#shared/math/durations.ts';
import type { CareerEventType } from '#shared/pilot/careerEvent.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { positionForPilot } from '#shared/pilot/ranks.ts';
import { reputationGrade } from '#shared/pilot/reputationGrade.ts';

/**
 * The Record type makes the compiler ask for a tone whenever an event type is added. The neutral
 * fallback where it is read covers a stored type that has no entry.
 */
const DOT_BY_TYPE: Record<CareerEventType, Tone> = {
  career_started: 'neutral',
  level_up: 'accent',
  airline_signed: 'success',
  airline_resigned: 'neutral',
  airline_terminated: 'danger',
  license_earned: 'success',
  tier_unlocked: 'success',
  base_changed: 'accent',
  reputation_grade_up: 'success',
  flight_hours_milestone: 'accent',
  goal_met: 'accent',
  first_flight: 'success',
};

/**
 * Built once and shared by the rows, as creating an Intl formatter costs far more than using one.
 * The locale is fixed, so month names stay English whatever the system language.
 */
const monthFormat = new Intl.DateTimeFormat('en-US', { month: 'short', year: 'numeric' });

function monthYear(time: number): string {
  return monthFormat.format(time).toUpperCase();
}

export function CareerTimeline({ pilot, airline }: { pilot: Pilot; airline: Airline | null }) {
  // As long as there is no data the list is empty, and the row for the present stands alone.
  const events = useAsync(pilotApi.careerEvents).data ?? [];
  // A renewed time lets the NOW label follow the turn of a month while the screen stays open.
  const now = useNow(MINUTE_MS);
  const grade = reputationGrade(pilot.reputation).label;

  return (
    <ol>
      <TimelineRow
        date={`NOW · ${monthYear(now)}`}
        title={`${positionForPilot(pilot)} · Level ${pilot.level}`}
        detail={airline ? `Flying for ${airline.name} · reputation ${grade}` : 'Flying charter'}
        dot="accent"
      />
      {events.map(({ id, type, occurredAt, title, detail }) => (
        <TimelineRow
          key={id}
          date={monthYear(occurredAt)}
          title={title}
          detail={detail}
          dot={DOT_BY_TYPE[type] ?? 'neutral'}
        />
      ))}
    </ol>
  );
}

/**
 * The bordered span stretches to join this dot to the next one. It is hidden in the last row,
 * where there is nothing left to join, and an empty detail adds no blank line.
 */
function TimelineRow({ date, title, detail, dot }: { date: string; title: string; detail: string; dot: Tone }) {
  return (
    <li className="group flex gap-3">
      <div className="flex flex-col items-center gap-1 pt-0.5">
        <StatusDot tone={dot} className="size-2.5" />
        <span className="mb-0.5 flex-1 border-l group-last:hidden" />
      </div>
      <div className="min-w-0 pb-4 group-last:pb-0">
        <Eyebrow>{date}</Eyebrow>
        <div className="mt-0.5 text-note font-semibold text-strong">{title}</div>
        {detail && <div className="text-xs text-subtle">{detail}</div>}
      </div>
    </li>
  );
}
