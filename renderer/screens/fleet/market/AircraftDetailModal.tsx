/*
 * Shows one aircraft on offer, new or used, with its specifications, maker and price, and leads on
 * to buying it. The offer's listing decides between the two forms: with one, the dialog adds
 * condition, registration and listing details and changes the wording of price and button. The
 * dialog keeps no state and reports closing and buying to its owner through callbacks.
 */
import { Lock, ShoppingCart } from 'lucide-react';
import { aircraftCategoryLabels } from '#renderer/format/labels.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { AircraftPhoto } from '#renderer/ui/aircraft/AircraftPhoto.tsx';
import { ConditionChip } from '#renderer/ui/aircraft/ConditionChip.tsx';
import { ManufacturerBadge } from '#renderer/ui/aircraft/ManufacturerBadge.tsx';
import { Button } from '#renderer/ui/Button.tsx';
import { Chip } from '#renderer/ui/Chip.tsx';
import { DottedLine } from '#renderer/ui/DottedLine.tsx';
import { DialogBody } from '#renderer/ui/dialog/DialogBody.tsx';
import { DialogFooter } from '#renderer/ui/dialog/DialogFooter.tsx';
import { DialogHeader } from '#renderer/ui/dialog/DialogHeader.tsx';
import { Modal } from '#renderer/ui/dialog/Modal.tsx';
import { Figure } from '#renderer/ui/figures/Figure.tsx';
import { AboutManufacturer, ListingDetails, Specifications } from './detailSections.tsx';
import { type Offer, offerPrice } from './offer.ts';

interface AircraftDetailModalProps {
  offer: Offer;
  /**
   * False swaps the buy button for a disabled one that names the missing rating, so `onBuy` cannot
   * be called from here without it.
   */
  hasRating: boolean;
  onClose: () => void;
  onBuy: () => void;
}

/** Where every purchase begins. It tests the rating alone: the buy dialog shows a shortfall. */
export function AircraftDetailModal({ offer, hasRating, onClose, onBuy }: AircraftDetailModalProps) {
  // A missing listing means a factory-new aircraft. Every used-only part below hangs on this one
  // value.
  const { aircraft, listing } = offer;
  // The condition badge lies over the photo by absolute position, so it takes no room in the
  // layout. The minimum level is shown for information only: the pilot is not passed in, and
  // nothing here compares the two.
  return (
    <Modal open size="lg" onClose={onClose}>
      <AircraftPhoto code={aircraft.code} className="h-60 short:h-44" />
      {listing && (
        <div className="absolute top-4 left-4 flex rounded-full bg-surface">
          <ConditionChip grade={listing.conditionGrade} />
        </div>
      )}
      <DialogHeader
        leading={<ManufacturerBadge name={aircraft.manufacturer} />}
        eyebrow={`${aircraft.manufacturer} · ${aircraftCategoryLabels[aircraft.category]}`}
        title={<span className="block truncate">{aircraft.name}</span>}
        description={
          <DottedLine>
            <span>
              <Chip>{aircraft.code}</Chip>
            </span>
            <span>Min level L{aircraft.minPilotLevel}</span>
            {listing && <span className="figure">{listing.registration}</span>}
          </DottedLine>
        }
        className="py-4"
      />
      <DialogBody className="gap-3">
        {listing && <ListingDetails aircraft={aircraft} listing={listing} />}
        <Specifications aircraft={aircraft} />
        <AboutManufacturer name={aircraft.manufacturer} />
      </DialogBody>
      <DialogFooter aside={<Price offer={offer} />} className="py-3">
        <Button onClick={onClose}>Close</Button>
        {hasRating ? (
          <Button variant="primary" icon={<ShoppingCart />} onClick={onBuy}>
            {listing ? 'Buy used' : 'Buy new'}
          </Button>
        ) : (
          <Button disabled icon={<Lock />} title="Buy a type rating in Training first">
            Need type rating
          </Button>
        )}
      </DialogFooter>
    </Modal>
  );
}

/**
 * A used aircraft shows the price when new struck through above the asking price; a new one shows
 * its list price alone. The large figure comes from `offerPrice`, which the buy dialog also
 * subtracts from the balance, so both dialogs name the same amount.
 */
function Price({ offer }: { offer: Offer }) {
  const format = useFormat();
  return (
    <>
      {offer.listing && (
        <div className="figure mb-0.5 text-mini">
          MSRP <s>{format.currency(offer.aircraft.purchasePrice)}</s>
        </div>
      )}
      <Figure label={offer.listing ? 'Asking price' : 'List price'} size="lg">
        {format.currency(offerPrice(offer))}
      </Figure>
    </>
  );
}
