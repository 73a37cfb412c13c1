/*
 * Shows the two rating questions of the career step: the jet to start on, and the types flown on
 * the way up. The options come from the builders in startingRatings, which work them out from the
 * aircraft list and the wizard state on each render. What appears selected is therefore the
 * resolved answer, which may be a default the player never clicked. A click sends only the changed
 * field through onChange.
 */
import { Plane } from 'lucide-react';
import { CheckMark } from '#renderer/ui/CheckMark.tsx';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { ChoiceCard } from '#renderer/ui/form/ChoiceCard.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import { TIERS } from '#shared/aircraft/tiers.ts';
import type { StepProps } from '../wizard/wizardState.ts';
import {
  buildLadderChoices,
  buildStarterRatings,
  type LadderChoice,
  type RatingOption,
  resolveStarterLicense,
} from './startingRatings.ts';

/**
 * The aircraft list is needed beside the state because the state holds codes, while groups, names
 * and tiers come from the types.
 */
type RatingCardProps = StepProps & { aircraft: readonly AircraftType[] };

interface ChipProps {
  option: RatingOption;
  selected: boolean;
  onClick: () => void;
}

/**
 * The option carries at most three codes, and only installed ones if there are any. more is the
 * number left out: a group of five with two installed shows two codes and +3. At its default of 0
 * nothing is added. The fallback jets have an inSimCount of 0 and so go without the plane mark.
 */
function TypeCodes({ option, more = 0 }: { option: RatingOption; more?: number }) {
  return (
    <span className="figure mt-0.5 flex flex-wrap items-center gap-x-2 text-mini text-muted">
      {option.codes.join(' ')}
      {more > 0 && ` +${more}`}
      {option.inSimCount > 0 && (
        <span className="flex items-center gap-1 font-bold text-accent dark:text-accent-bright">
          <Plane size={11} /> in sim
        </span>
      )}
    </span>
  );
}

/**
 * Passes no count of further codes, so a group with more than three shows the first three and no
 * hint of the rest.
 */
function LicenseChip({ option, selected, onClick }: ChipProps) {
  return (
    <ChoiceCard selected={selected} onClick={onClick} className="flex flex-col">
      <span className="flex justify-between gap-2 font-semibold text-strong">
        {option.group.label}
        <CheckMark on={selected} />
      </span>
      <TypeCodes option={option} />
      <Eyebrow as="span" className="mt-auto pt-2.5 text-muted">
        {TIERS[option.group.tier].label}
      </Eyebrow>
    </ChoiceCard>
  );
}

/**
 * Subtracting the shown codes from all members also counts types that are not installed, so the
 * plus figure tells the size of the family and not what else is in the hangar.
 */
function LadderChip({ option, selected, onClick }: ChipProps) {
  return (
    <ChoiceCard selected={selected} onClick={onClick} className="flex w-auto items-center gap-2.5 py-2 pr-4 pl-3">
      <CheckMark on={selected} />
      <span>
        <span className="text-note font-semibold text-strong">{option.group.label}</span>
        <TypeCodes option={option} more={option.group.members.length - option.codes.length} />
      </span>
    </ChoiceCard>
  );
}

/**
 * Selection is compared by object identity, which works because choice.selected is taken out of
 * choice.options itself. A copied option would leave the row with no chip marked.
 */
function LadderRow({ choice, onPick }: { choice: LadderChoice; onPick: (code: string) => void }) {
  const { label, tagline } = TIERS[choice.tier];
  return (
    <fieldset className="mt-4">
      <legend className="mb-2 font-semibold text-strong">
        {label} <span className="ml-1.5 text-xs font-normal text-subtle">{tagline}</span>
      </legend>
      <div className="flex flex-wrap gap-2">
        {choice.options.map((option) => (
          <LadderChip
            key={option.code}
            option={option}
            selected={option === choice.selected}
            onClick={() => onPick(option.code)}
          />
        ))}
      </div>
    </fieldset>
  );
}

export function TypeRatingCard({
  state,
  aircraft,
  onChange,
  asksForHangar,
}: RatingCardProps & { asksForHangar: boolean }) {
  // The hangar may yield any number of jets, and they wrap in rows of three. Without one, up to
  // three fallback jets appear, along with a hint that depends on whether the wizard has a hangar
  // step to return to.
  const { options, fromHangar } = buildStarterRatings(aircraft, state.hangarCodes);
  // Resolved instead of read from state.airlineLicense, since that pick may have left the hangar.
  // With A20N and B38M on offer, a stored E175 gives way to A20N. The chips compare codes because
  // this call builds option objects of its own.
  const starter = resolveStarterLicense(state, aircraft);
  return (
    <Card title="Type rating" subtitle={fromHangar ? 'The jets in your hangar' : 'No airliner in your hangar'}>
      {!fromHangar && (
        <p className="mb-4 text-note text-muted">
          There is no airliner in your hangar, so here are the three most airlines ask for.{' '}
          {asksForHangar
            ? 'Go back a step and tick what you have installed'
            : 'Tick what you have installed under Settings → Hangar first,'}{' '}
          and we'll offer you a rating you can go and use.
        </p>
      )}
      <div className="grid grid-cols-3 gap-3">
        {options.map((option) => (
          <LicenseChip
            key={option.code}
            option={option}
            selected={option.code === starter}
            onClick={() => onChange({ airlineLicense: option.code })}
          />
        ))}
      </div>
    </Card>
  );
}

export function LogbookHistoryCard({ state, aircraft, onChange }: RatingCardProps) {
  // Empty when the path is not the airline one, as there is then no starter to look below, and
  // also when nothing in the hangar fits a lower tier. The card then disappears whole. A pick
  // copies the other tiers' picks into the new ladderLicenses, since sending its own tier alone
  // would drop them.
  const choices = buildLadderChoices(state, aircraft);
  if (choices.length === 0) return null;
  return (
    <Card title="Logbook history" subtitle="The types you came up on">
      <p className="max-w-3xl text-note text-muted">
        You didn't start on the jet. Pick what you flew on the way up and those ratings come with you. Types already in
        your hangar are marked, so pick those and you can fly them straight away.
      </p>
      {choices.map((choice) => (
        <LadderRow
          key={choice.tier}
          choice={choice}
          onPick={(code) => onChange({ ladderLicenses: { ...state.ladderLicenses, [choice.tier]: code } })}
        />
      ))}
    </Card>
  );
}
