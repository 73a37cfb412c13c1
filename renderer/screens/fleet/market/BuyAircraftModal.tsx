/*
 * Asks for an optional name and tail number, shows what the purchase does to the balance, and
 * hands the choice to its owner on confirmation. The two text fields are the only state here; the
 * tail problem and the remaining balance are worked out anew on each render and together decide
 * whether the purchase can be confirmed. Progress and failure come in as props, because the owner
 * carries out the purchase.
 */
import { Plane, ShoppingCart } from 'lucide-react';
import { useState } from 'react';
import { aircraftCategoryLabels } from '#renderer/format/labels.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { conditionGradeLabels } from '#renderer/ui/aircraft/conditionGrades.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { DialogBody } from '#renderer/ui/dialog/DialogBody.tsx';
import { DialogFooter } from '#renderer/ui/dialog/DialogFooter.tsx';
import { DialogHeader } from '#renderer/ui/dialog/DialogHeader.tsx';
import { Modal } from '#renderer/ui/dialog/Modal.tsx';
import { KeyValueList, KeyValueRow } from '#renderer/ui/figures/KeyValueList.tsx';
import { Field } from '#renderer/ui/form/Field.tsx';
import { Input } from '#renderer/ui/form/Input.tsx';
import { IconTile } from '#renderer/ui/IconTile.tsx';
import { CardHeader } from '#renderer/ui/page/CardHeader.tsx';
import { Inset } from '#renderer/ui/page/Inset.tsx';
import { validateRegistration } from '#shared/aircraft/registration.ts';
import { NAME_MAX_LENGTH } from '#shared/market/aircraftNaming.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { hoursText } from '../airframeTexts.ts';
import { amountAgainstNew, type Offer, offerPrice } from './offer.ts';
import { StandNotice } from './StandNotice.tsx';
import type { PurchaseChoice } from './usePurchase.ts';

/**
 * Limits what can be typed into the field. The rules for a valid tail number are in
 * `validateRegistration`.
 */
const TAIL_MAX_LENGTH = 9;

interface BuyAircraftModalProps {
  offer: Offer;
  pilot: Pilot;
  /**
   * True while the purchase runs. Both fields and the cancel button are locked meanwhile, so the
   * choice on screen stays the one that was sent.
   */
  busy: boolean;
  error: string | null;
  onCancel: () => void;
  /**
   * Gets both texts as they stand in the fields, without trimming; a field left blank arrives as
   * an empty string.
   */
  onConfirm: (choice: PurchaseChoice) => void;
}

export function BuyAircraftModal({ offer, pilot, busy, error, onCancel, onConfirm }: BuyAircraftModalProps) {
  const { aircraft, listing } = offer;
  const [name, setName] = useState('');
  // A used aircraft starts with its listed tail number, a new one with a blank field. The initial
  // value is read only on mounting, so a different offer given to a mounted dialog would keep the
  // old text.
  const [registration, setRegistration] = useState(listing?.registration ?? '');
  // Blank, or spaces alone, counts as no problem because the tail number may be left out. Anything
  // else is checked at each keystroke. The confirm button compares with null, so a valid number
  // has to give exactly null here.
  const tailProblem = registration.trim() === '' ? null : validateRegistration(registration).error;
  // May fall below zero, which blocks the purchase; exactly zero is allowed. With 100,000 in hand,
  // a price of 100,000 passes and 100,001 does not.
  const balanceAfter = pilot.money - offerPrice(offer);

  // Tail letters are turned into capitals as they are typed, so check and confirmation both see
  // the capital form. The name's placeholder borrows the first word of the model: "Model 90"
  // suggests "Model One". The stand notice only informs, as the confirm button does not depend on
  // it.
  return (
    <Modal open onClose={onCancel}>
      <DialogHeader
        leading={listing ? <IconTile icon={<ShoppingCart />} tone="warning" /> : <IconTile icon={<Plane />} />}
        eyebrow={listing ? 'Buy used aircraft' : 'Buy new aircraft'}
        title={aircraft.name}
        description={`${aircraft.code} · ${aircraftCategoryLabels[aircraft.category]}`}
      />
      <DialogBody>
        <p className="text-note text-muted [&_b]:text-strong">
          <LeadSentence offer={offer} />
        </p>
        <CardHeader level={3} title="Customise your aircraft" />
        <div className="grid grid-cols-2 gap-4">
          <Field label="Aircraft name" hint="Optional nickname. Leave blank if you don't want one.">
            <Input
              value={name}
              maxLength={NAME_MAX_LENGTH}
              placeholder={`e.g. "${aircraft.name.split(' ')[0]} One"`}
              disabled={busy}
              onChange={(event) => setName(event.target.value)}
            />
          </Field>
          <Field
            label="Tail number"
            error={tailProblem}
            hint={
              listing
                ? 'Default carries over from the listing. Change it if you want.'
                : 'Leave blank for an auto-generated tail.'
            }
          >
            <Input
              mono
              value={registration}
              maxLength={TAIL_MAX_LENGTH}
              placeholder="N123AB"
              disabled={busy}
              onChange={(event) => setRegistration(event.target.value.toUpperCase())}
            />
          </Field>
        </div>
        <PriceRows offer={offer} balanceAfter={balanceAfter} />
      </DialogBody>
      <DialogFooter notices={<StandNotice offer={offer} pilot={pilot} />} error={error}>
        <Button disabled={busy} onClick={onCancel}>
          Cancel
        </Button>
        <Button
          variant="primary"
          busy={busy}
          disabled={balanceAfter < 0 || tailProblem !== null}
          onClick={() => onConfirm({ name, registration })}
        >
          {busy ? 'Processing...' : 'Confirm purchase'}
        </Button>
      </DialogFooter>
    </Modal>
  );
}

/**
 * The age is rounded to whole years for the sentence, so 12.4 reads as 12, while the hours go
 * through the shared formatter unrounded.
 */
function LeadSentence({ offer: { aircraft, listing } }: { offer: Offer }) {
  return listing ? (
    <>
      Adds the airframe to your fleet. The previous owner's log shows <b>{Math.round(listing.ageYears)} years</b> and{' '}
      <b>{hoursText(listing.totalHours)}</b>.
    </>
  ) : (
    <>
      Adds a brand-new <b>{aircraft.name}</b> to your fleet. Zero hours on the clock, full factory warranty.
    </>
  );
}

/**
 * For a used aircraft the rows read as a sum: 100,000 new, less 12,500 for its condition, gives
 * 87,500 to pay, and a pilot with 90,000 keeps 2,500. A new aircraft has no condition row, so list
 * price and amount to pay are equal. The balance turns to the danger tone below zero, the same
 * limit that disables confirming.
 */
function PriceRows({ offer, balanceAfter }: { offer: Offer; balanceAfter: number }) {
  const { currency } = useFormat();
  const { aircraft, listing } = offer;
  return (
    <Inset className="py-1">
      <KeyValueList>
        <KeyValueRow label={listing ? 'MSRP (new)' : 'List price'} tone={listing ? 'neutral' : undefined}>
          {currency(aircraft.purchasePrice)}
        </KeyValueRow>
        {listing && (
          <KeyValueRow label={`Condition: ${conditionGradeLabels[listing.conditionGrade]}`} tone="accent">
            {amountAgainstNew(offer, currency)}
          </KeyValueRow>
        )}
        <KeyValueRow label="You pay" total>
          {currency(offerPrice(offer))}
        </KeyValueRow>
        <KeyValueRow label="Balance after purchase" tone={balanceAfter < 0 ? 'danger' : 'neutral'}>
          {currency(balanceAfter)}
        </KeyValueRow>
      </KeyValueList>
    </Inset>
  );
}
