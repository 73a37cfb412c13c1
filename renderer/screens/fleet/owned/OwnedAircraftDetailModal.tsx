/*
 * Renders the dialog for one owned aircraft: a header band and a registration plate, and below
 * them the cards for moving, use, purchase and sale. The modal looks up the aircraft's present
 * airport once and hands it both to the header and to the move card as the origin. No state is
 * kept here. The owned record comes in as a prop, and one actions object goes to the parts that
 * edit, move or sell, so they share a single busy flag and a single error. Closing selects null,
 * which clears that error too.
 */
import { MapPin } from 'lucide-react';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { aircraftCategoryLabels } from '#renderer/format/labels.ts';
import { formatNumber } from '#renderer/format/numbers.ts';
import { AircraftPhoto } from '#renderer/ui/aircraft/AircraftPhoto.tsx';
import { ConditionChip } from '#renderer/ui/aircraft/ConditionChip.tsx';
import { Chip } from '#renderer/ui/Chip.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { DialogBody } from '#renderer/ui/dialog/DialogBody.tsx';
import { Modal } from '#renderer/ui/dialog/Modal.tsx';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { Figure } from '#renderer/ui/figures/Figure.tsx';
import { Inset } from '#renderer/ui/page/Inset.tsx';
import { PassportBand } from '#renderer/ui/page/PassportBand.tsx';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import type { OwnedAircraft } from '#shared/aircraft/ownedAircraft.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { computeSalePrice, currentAgeYears } from '#shared/market/valuation.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { placeText, yearsText } from '../airframeTexts.ts';
import { InlineEditor } from './InlineEditor.tsx';
import { MoveCard } from './MoveCard.tsx';
import { AcquisitionCard, UtilizationCard } from './recordCards.tsx';
import type { OwnedActions } from './useOwnedActions.ts';
import { ValuationCard } from './ValuationCard.tsx';

/**
 * Corner positions of the dots on the registration plate. They are written out as whole class
 * names because Tailwind finds classes by scanning the source text, and each one doubles as the
 * React key of its dot, so no two may be equal.
 */
const RIVETS = ['top-2 left-2', 'top-2 right-2', 'bottom-2 left-2', 'bottom-2 right-2'];

interface OwnedProps {
  owned: OwnedAircraft;
  actions: OwnedActions;
}

interface OwnedAircraftDetailModalProps extends OwnedProps {
  /** Null when the world data lacks the type; the aircraft can then be neither moved nor sold. */
  aircraft: AircraftType | null;
  pilot: Pick<Pilot, 'money'>;
}

export function OwnedAircraftDetailModal({ owned, aircraft, pilot, actions }: OwnedAircraftDetailModalProps) {
  // A code that the map lacks becomes null here. The header then leaves out its place chip, and
  // the move card gets a null origin.
  const location = useWorldData().airportByIcao.get(owned.locationIcao) ?? null;
  // The given name wins, then the name of the type, then the bare type code, so there is a title
  // even without type data. `??` passes over null and undefined only, so an unnamed aircraft must
  // carry one of those and not an empty string.
  const title = owned.name ?? aircraft?.name ?? owned.aircraftCode;

  // `open` is fixed, so the dialog shows for as long as this component is mounted. Closing only
  // clears the selection, and the parent has to stop rendering the component in response.
  // ValuationCard takes no type and does not ask for one, so the choice between it and the note is
  // made here.
  return (
    <Modal open size="xl" label={title} onClose={() => actions.select(null)}>
      <HeaderBand title={title} owned={owned} aircraft={aircraft} location={location} actions={actions} />
      <DialogBody>
        <RegistrationPlate owned={owned} actions={actions} />
        <div className="grid grid-cols-[1fr_20rem] items-start gap-4">
          <div className="flex min-w-0 flex-col gap-4">
            <MoveCard ownedId={owned.id} aircraft={aircraft} origin={location} pilot={pilot} actions={actions} />
            <UtilizationCard owned={owned} />
            <AcquisitionCard owned={owned} />
          </div>
          {aircraft ? (
            <ValuationCard owned={owned} actions={actions} />
          ) : (
            <Inset className="text-note text-subtle">Sale estimate unavailable for this aircraft.</Inset>
          )}
        </div>
      </DialogBody>
    </Modal>
  );
}

interface HeaderBandProps extends OwnedProps {
  title: string;
  aircraft: AircraftType | null;
  location: Airport | null;
}

/**
 * Without a type the photo gets a null code, the condition chip is dropped and the eyebrow falls
 * back to the type code. The grade comes from computeSalePrice, which also feeds the valuation
 * card through saleLedger, so both chips show the same grade.
 */
function HeaderBand({ title, owned, aircraft, location, actions }: HeaderBandProps) {
  return (
    <PassportBand contentClassName="flex">
      <AircraftPhoto code={aircraft?.code ?? null} className="min-h-44 w-80 shrink-0" />
      <div className="flex min-w-0 flex-1 flex-col items-start justify-center gap-2 px-6 py-5">
        {aircraft && <ConditionChip grade={computeSalePrice(owned).conditionGrade} onNavy suffix=" condition" />}
        <Eyebrow tone="accent">
          {aircraft ? `${aircraft.manufacturer} · ${aircraftCategoryLabels[aircraft.category]}` : owned.aircraftCode}
        </Eyebrow>
        <InlineEditor field="name" owned={owned} actions={actions}>
          <h2 className="min-w-0 text-3xl leading-tight font-bold tracking-tight wrap-anywhere">{title}</h2>
        </InlineEditor>
        {location && (
          <Chip plain icon={<MapPin />}>
            {placeText(location)}
          </Chip>
        )}
      </div>
      <div className="mr-6 mb-7 shrink-0 -rotate-6 self-end rounded-lg border-2 border-passport-braid/70 px-3 py-1.5 text-center text-passport-braid">
        <div className="figure text-xl font-bold tracking-[0.2em]">OWNED</div>
        <div className="eyebrow text-3xs">HULL · YOUR OPS</div>
      </div>
    </PassportBand>
  );
}

/**
 * The wrapper around the dots is `contents`: it makes no box and takes no grid cell, and the dots
 * are placed against the inset, which is `relative` for that reason. It still counts as the last
 * child, so `divide-x` does not treat Total hours as the last column, and that figure has to drop
 * its right border itself.
 */
function RegistrationPlate({ owned, actions }: OwnedProps) {
  return (
    <Inset className="relative grid grid-cols-[1.6fr_1fr_1fr_1fr] divide-x border-border-strong bg-raised/70 px-2 *:px-6">
      <div className="min-w-0">
        <Eyebrow className="mb-0.5">Registration</Eyebrow>
        <InlineEditor field="registration" owned={owned} actions={actions}>
          <span className="figure text-[26px] leading-tight font-bold tracking-wider text-strong">
            {owned.registration}
          </span>
        </InlineEditor>
      </div>
      <Figure label="ICAO type" size="lg">
        {owned.aircraftCode}
      </Figure>
      <Figure label="Airframe age" size="lg">
        {yearsText(currentAgeYears(owned))} <Unit>yr</Unit>
      </Figure>
      <Figure label="Total hours" size="lg" className="border-r-0">
        {formatNumber(owned.totalHours)} <Unit>h</Unit>
      </Figure>
      <div aria-hidden className="contents">
        {RIVETS.map((corner) => (
          <span key={corner} className={cx('absolute size-1.5 rounded-full bg-border-strong', corner)} />
        ))}
      </div>
    </Inset>
  );
}

/**
 * The negative margin draws the unit closer to the number before it, so it belongs after a value
 * and not on its own.
 */
function Unit({ children }: { children: string }) {
  return <span className="-ml-2 text-xs font-medium text-subtle">{children}</span>;
}
