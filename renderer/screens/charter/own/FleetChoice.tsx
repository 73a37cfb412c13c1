/*
 * Lists the fleet aircraft that can take the job as cards, with at most one of them chosen. The
 * parent does the filtering and holds the choice, and clicks are reported back to it. When there
 * are no cards, the fleet load decides what is shown: an error without data offers a retry, loaded
 * data without a fit gives an explanation, and a first load still running leaves the heading
 * alone.
 */
import type { AsyncState } from '#renderer/data/useAsync.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { ChoiceCard } from '#renderer/ui/form/ChoiceCard.tsx';
import { LoadFailure } from '#renderer/ui/status/LoadFailure.tsx';
import { TONE_TEXT } from '#renderer/ui/tone.ts';
import type { ByoCharterContract } from '#shared/flights/flightContract.ts';
import type { FleetAircraft } from './fleetFit.ts';

interface FleetChoiceProps {
  job: ByoCharterContract;
  /**
   * Tells only how the load stands, hence the unknown data type; the aircraft themselves come in
   * through compatible. An error that arrives while earlier data is still present is not shown
   * here.
   */
  fleetLoad: AsyncState<unknown>;
  compatible: readonly FleetAircraft[];
  /**
   * An id that is not among the compatible aircraft marks no card.
   */
  chosenId: number | null;
  onChoose: (ownedId: number | null) => void;
}

export function FleetChoice({ job, fleetLoad, compatible, chosenId, onChoose }: FleetChoiceProps) {
  const format = useFormat();
  return (
    <div className="flex flex-col gap-2">
      <div className="flex flex-wrap items-baseline justify-between gap-x-3">
        <Eyebrow as="h2" tone="accent" className="tracking-wider">
          Compatible aircraft from your fleet
        </Eyebrow>
        {compatible.length > 0 && <span className="text-mini text-faint cramped:@max-sm:hidden">Click to choose</span>}
      </div>
      {fleetLoad.data === null && fleetLoad.error && (
        <LoadFailure title="Your fleet could not be read" error={fleetLoad.error} onRetry={fleetLoad.refetch} />
      )}
      {fleetLoad.data !== null && compatible.length === 0 && (
        <p className="text-note text-muted">
          None of your owned aircraft can take {job.pax} pax {format.distance(job.distanceNm)}. Buy or unlock something
          with the right pax + range.
        </p>
      )}
      {/* Never less than a card and a half, so that a longer list is seen to go on. */}
      <div className="-m-1 grid max-h-[clamp(5rem,100cqh-30rem,12rem)] grid-cols-1 gap-2 overflow-y-auto p-1 empty:hidden @md:grid-cols-2">
        {compatible.map(({ owned, type }) => {
          // Clicking the chosen card again clears the choice: with aircraft 7 chosen, its card
          // sends null, while the card of aircraft 9 sends 9.
          const chosen = owned.id === chosenId;
          // Changes only the wording and colour of the location; an aircraft that stands elsewhere
          // can still be chosen. For a job from KJFK, one parked there reads "At departure" and
          // one at EGLL reads "At EGLL".
          const atDeparture = owned.locationIcao === job.departureIcao;
          return (
            <ChoiceCard
              key={owned.id}
              selected={chosen}
              onClick={() => onChoose(chosen ? null : owned.id)}
              className="flex items-center gap-3 px-3.5 py-2 cramped:py-1 only-of-type:col-span-full"
            >
              <span className="min-w-0 flex-1">
                <span className={cx('figure block font-bold', chosen ? TONE_TEXT.accent : 'text-strong')}>
                  {owned.registration}
                </span>
                <span className="block truncate text-xs text-subtle">
                  {type.code} · {type.name}
                </span>
              </span>
              <span className={cx('text-xs font-medium', TONE_TEXT[atDeparture ? 'success' : 'neutral'])}>
                At {atDeparture ? 'departure' : owned.locationIcao}
              </span>
            </ChoiceCard>
          );
        })}
      </div>
    </div>
  );
}
