import { SkipForward, TriangleAlert } from 'lucide-react';
import { formatLegTimeLocal } from '#renderer/format/dates.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { DialogBody } from '#renderer/ui/dialog/DialogBody.tsx';
import { DialogFooter } from '#renderer/ui/dialog/DialogFooter.tsx';
import { DialogHeader } from '#renderer/ui/dialog/DialogHeader.tsx';
import { Modal } from '#renderer/ui/dialog/Modal.tsx';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { KeyValueList, KeyValueRow } from '#renderer/ui/figures/KeyValueList.tsx';
import { IconTile } from '#renderer/ui/IconTile.tsx';
import { Notice } from '#renderer/ui/status/Notice.tsx';
import { TONE_TINT } from '#renderer/ui/tone.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import type { ScheduleLeg } from '#shared/airlines/airlineSchedule.ts';
import { toIcaoFlightNumber } from '#shared/airlines/flightNumber.ts';
import type { SkipBudget } from '#shared/airlines/skipRules.ts';
import { SKIP_LEG_MONEY_PENALTY, SKIP_LEG_REPUTATION_HIT } from '#shared/balancing/penalties.ts';
import { RouteEnds } from '../RouteEnds.tsx';
import { allowancePips, allowanceSentence, type Pip } from './allowance.ts';
import type { TravelTerms } from './onwardTravel.ts';

const PIP_LOOK: Record<Pip, string> = { spent: 'bg-faint/45', this: 'bg-accent', free: 'border border-faint' };

interface SkipLegModalProps {
  open: boolean;
  leg: ScheduleLeg;
  travel: TravelTerms;
  airline: Airline;
  budget: SkipBudget;
  pilotMoney: number;
  busy: boolean;
  onCancel: () => void;
  onConfirm: () => void;
}

/** Says what handing a leg back will cost, and asks. */
export function SkipLegModal({
  open,
  leg,
  travel,
  airline,
  budget,
  pilotMoney,
  busy,
  onCancel,
  onConfirm,
}: SkipLegModalProps) {
  const format = useFormat();
  const charged = budget.nextCosts;
  const fee = format.currency(SKIP_LEG_MONEY_PENALTY);

  return (
    <Modal open={open} onClose={onCancel}>
      <DialogHeader
        leading={<IconTile icon={<SkipForward />} tone={charged ? 'warning' : 'neutral'} />}
        eyebrow="Roster"
        title={`Hand back ${toIcaoFlightNumber(leg.fl, airline.iata, airline.icao)}?`}
      />
      <DialogBody>
        <p className="text-note text-muted">
          {charged
            ? `${airline.name} has covered every leg you handed back so far. This one goes on your record and the crew desk bills you for the cover.`
            : `${airline.name} rostered this leg to you. They will cover it, and the next leg moves up the queue.`}
        </p>
        <RouteEnds
          from={{ code: leg.dep, note: formatLegTimeLocal(leg.depT) }}
          to={{ code: leg.arr, note: formatLegTimeLocal(leg.arrT) }}
          tone="neutral"
          className="rounded-xl border bg-raised/40 px-4 py-3.5"
        />
        <Charges charged={charged} fee={fee} travel={travel} />
        <SkipAllowance budget={budget} />
      </DialogBody>
      <DialogFooter
        notices={
          charged &&
          SKIP_LEG_MONEY_PENALTY > pilotMoney && (
            <Notice tone="danger" icon={<TriangleAlert />}>
              You have {format.currency(pilotMoney)} on hand, so this charge would put your balance in the red.
            </Notice>
          )
        }
      >
        <Button disabled={busy} onClick={onCancel}>
          Keep the leg
        </Button>
        <Button variant={charged ? 'warning' : 'primary'} icon={<SkipForward />} busy={busy} onClick={onConfirm}>
          {busy ? 'Releasing…' : `Hand it back · ${charged ? fee : 'free'}`}
        </Button>
      </DialogFooter>
    </Modal>
  );
}

interface ChargesProps {
  charged: boolean;
  fee: string;
  travel: TravelTerms;
}

function Charges({ charged, fee, travel }: ChargesProps) {
  return (
    <KeyValueList className="rounded-xl border px-4">
      <ChargeRow
        label="Cover fee"
        hint={charged ? 'Charged the moment the leg is released' : 'Waived, goodwill still stands'}
        value={charged ? fee : 'Free'}
        charged={charged}
      />
      <ChargeRow label="Onward travel" {...travel} />
      <ChargeRow
        label="Reputation"
        hint={charged ? 'Carriers weigh this when they consider you' : 'Unchanged, this one stays off your record'}
        value={charged ? `−${SKIP_LEG_REPUTATION_HIT}` : 'No change'}
        charged={charged}
      />
    </KeyValueList>
  );
}

function ChargeRow({ label, hint, value, charged }: { label: string; hint: string; value: string; charged: boolean }) {
  const term = (
    <>
      <div className="font-medium text-strong">{label}</div>
      <div className="text-mini text-faint">{hint}</div>
    </>
  );
  return (
    <KeyValueRow label={term} tone={charged ? 'warning' : 'success'} className="items-center">
      {value}
    </KeyValueRow>
  );
}

function SkipAllowance({ budget }: { budget: SkipBudget }) {
  const pips = [...allowancePips(budget).entries()];
  return (
    <div className={cx('rounded-xl border px-4 py-3', budget.nextCosts && TONE_TINT.warning)}>
      <div className="flex items-center gap-1.5">
        <Eyebrow tone={budget.nextCosts ? 'warning' : undefined} className="mr-auto">
          Free skips
        </Eyebrow>
        {pips.map(([place, pip]) => (
          <span key={place} className={cx('h-2 w-6 rounded-full', PIP_LOOK[pip])} />
        ))}
      </div>
      <p className="mt-1.5 text-xs text-body">{allowanceSentence(budget)}</p>
    </div>
  );
}
