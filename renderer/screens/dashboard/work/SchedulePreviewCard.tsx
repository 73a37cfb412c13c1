/*
 * Previews the pending legs of the airline schedule that come after the one on the next-flight
 * card. upcomingLegs picks and numbers the legs, and the card prints them with a count of those
 * that did not fit. The rows and the header action lead to the same place, the schedule page.
 */
import { CalendarDays, Rows3 } from 'lucide-react';
import { blockTime } from '#renderer/format/legTimes.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { cx } from '#renderer/ui/cx.ts';
import type { AirlineSchedule } from '#shared/airlines/airlineSchedule.ts';
import { plural } from '#shared/text/plural.ts';
import { CardEmpty } from '../frame/CardEmpty.tsx';
import { DashCard } from '../frame/DashCard.tsx';
import { DashList, DashRow, RowRoute } from '../frame/DashRow.tsx';
import { upcomingLegs } from './workFigures.ts';

const SHOWN = 5;

interface SchedulePreviewCardProps {
  /**
   * Null gives the message about a missing roster and takes away the header action, as there is no
   * schedule to open.
   */
  schedule: AirlineSchedule | null;
  /**
   * Holds back the empty message while the schedule loads. Legs that are already known are listed
   * regardless.
   */
  isLoading: boolean;
  /** The first pending leg is on the next-flight card, and so not listed here. */
  nextLegShown: boolean;
  /**
   * Takes no leg, so a click on a row opens the schedule without pointing at that row.
   */
  onOpenSchedule: () => void;
}

export function SchedulePreviewCard({ schedule, isLoading, nextLegShown, onOpenSchedule }: SchedulePreviewCardProps) {
  const { distance } = useFormat();
  // Numbers are places in the whole block, counted before the finished legs drop out. With legs 4
  // to 12 pending and leg 4 on the next-flight card, legs 5 to 9 are listed and beyond is 3. A
  // missing schedule counts as one without legs.
  const { listed, beyond } = upcomingLegs(schedule?.legs ?? [], nextLegShown, SHOWN);
  return (
    <DashCard
      marker={<Rows3 />}
      label="Upcoming rotation"
      action={schedule ? { label: 'Schedule', onClick: onOpenSchedule } : undefined}
      bodyClassName={cx(listed.length > 0 && '-mt-3')}
    >
      {listed.length === 0 ? (
        !isLoading && (
          <CardEmpty icon={<CalendarDays />}>
            {schedule ? 'No further pending legs in this block.' : 'No rostered schedule yet.'}
          </CardEmpty>
        )
      ) : (
        <DashList>
          {listed.map(({ number, dep, arr, fl, distanceNm, depT, arrT }) => (
            <DashRow
              key={number}
              label={`Leg ${number}, ${dep} to ${arr}. Open the schedule.`}
              onClick={onOpenSchedule}
              className="figure h-12.5 flex-wrap content-center items-baseline gap-2 text-mini @sm:gap-3"
            >
              <span className="w-3.5 shrink-0 text-faint">{number}</span>
              <RowRoute from={dep} to={arr} />
              <span className="flex-1 truncate text-muted">{fl}</span>
              <span className="shrink-0 text-right text-subtle">{distance(distanceNm)}</span>
              <span className="w-9 shrink-0 text-right font-semibold text-body">{blockTime(depT, arrT)}</span>
            </DashRow>
          ))}
        </DashList>
      )}
      {beyond > 0 && (
        <p className="figure mt-auto border-t border-dashed border-tear pt-2.5 text-mini text-faint">
          +{plural(beyond, 'more leg')} in this block
        </p>
      )}
    </DashCard>
  );
}
