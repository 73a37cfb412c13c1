/*
 * Lets the player choose how the career starts and, on the airline path, which ratings it starts
 * with. A click passes the offer's choice to onChange, and the step draws itself again from the
 * state that comes back, keeping none of its own. Once the airline path is chosen the offers
 * shrink to make room for the rating card.
 */
import { cx } from '#renderer/ui/cx.ts';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import type { StepProps } from '../wizard/wizardState.ts';
import { PATH_OFFERS } from './careerPaths.ts';
import { PathCard } from './PathCard.tsx';
import { LogbookHistoryCard, TypeRatingCard } from './RatingCards.tsx';

interface CareerPathStepProps extends StepProps {
  aircraft: readonly AircraftType[];
  libraryOffered: boolean;
  /** Whether the wizard has a hangar step to go back to. */
  asksForHangar: boolean;
}

export function CareerPathStep({ libraryOffered, asksForHangar, ...step }: CareerPathStepProps) {
  // Both fields are needed to mark a card: the library offer has a null careerPath, so that field
  // alone would also match a state in which no path is chosen.
  const { careerPath, fromLibrary } = step.state;
  const onAirlinePath = careerPath === 'airline';
  const offers = PATH_OFFERS.filter(({ choice }) => libraryOffered || !choice.fromLibrary);
  // The five row tracks match the row-span-5 of a full PathCard, so the two must change together.
  // LogbookHistoryCard needs no path check here, since it renders nothing when there is no starter
  // rating.
  return (
    <>
      <div
        className={cx(
          'grid auto-cols-fr grid-flow-col gap-x-4',
          !onAirlinePath && 'max-h-172 grow grid-rows-[1fr_repeat(4,auto)]',
        )}
      >
        {offers.map((offer) => (
          <PathCard
            key={offer.title}
            offer={offer}
            compact={onAirlinePath}
            selected={offer.choice.careerPath === careerPath && offer.choice.fromLibrary === fromLibrary}
            onClick={() => step.onChange(offer.choice)}
          />
        ))}
      </div>
      {onAirlinePath && <TypeRatingCard {...step} asksForHangar={asksForHangar} />}
      <LogbookHistoryCard {...step} />
    </>
  );
}
