/*
 * Shows an airline's offer as an agreement and gathers what signing needs: a home base and a
 * ticked consent. Eligibility and the cost of leaving a present employer are worked out on each
 * render and appear both on the paper and in the bar. Signing is handed to the caller with the
 * chosen base; the caller also owns the busy flag and the error text. The modal does not close
 * itself.
 */
import { PenTool } from 'lucide-react';
import { useState } from 'react';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { hubsNearestFirst } from '#renderer/features/airlineRecord/airlineFacts.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { Modal } from '#renderer/ui/dialog/Modal.tsx';
import { Checkbox } from '#renderer/ui/form/Checkbox.tsx';
import { Select } from '#renderer/ui/form/Select.tsx';
import type { Airline } from '#shared/airlines/airline.ts';
import { checkAirlineEligibility } from '#shared/airlines/eligibility.ts';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import type { Airport } from '#shared/geo/airport.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { CAPITALS } from '../buttonLettering.ts';
import { contractNumber, paperDate } from '../contractTexts.ts';
import { Agreement } from './Agreement.tsx';
import { BaseName } from './ScopeArticle.tsx';
import { EligibilityNotices, SwitchCost, SwitchNotices } from './SigningNotices.tsx';

interface ContractSignModalProps {
  airline: Airline;
  pilot: Pilot;
  /**
   * Null for a pilot without an employer, in which case no switching cost is shown.
   */
  currentAirline: Airline | null;
  /** The present employer's leg, which signing would cancel. */
  heldLeg: ActiveFlight | null;
  busy: boolean;
  /**
   * Shown in the bar as an alert, beside the consent, so the pilot can read it and try again.
   */
  actionError: string | null;
  onCancel: () => void;
  /** The base is null only when none of the airline's hubs is known. */
  onSign: (baseIcao: string | null) => void;
}

export function ContractSignModal({
  airline,
  pilot,
  currentAirline,
  heldLeg,
  busy,
  actionError,
  onCancel,
  onSign,
}: ContractSignModalProps) {
  const { airportByIcao, aircraftByCode } = useWorldData();
  const hubs = hubsNearestFirst(airline, airportByIcao, pilot.currentLocationIcao);
  // Starts at the hub nearest to the pilot. The initial value is read once, so later changes to
  // the order do not move the choice; it is undefined when no hub is known.
  const [baseIcao, setBaseIcao] = useState(hubs[0]?.icao);
  const [agreed, setAgreed] = useState(false);
  // Date.now is passed uncalled, so React runs it once on mount and the issue date stays put
  // through later renders.
  const [issuedAt] = useState(Date.now);
  // Looks the choice up among the current hubs instead of trusting the stored code. If it is not
  // there the nearest hub takes over, and with no hubs the base is null.
  const base = hubs.find(({ icao }) => icao === baseIcao) ?? hubs[0] ?? null;
  const eligibility = checkAirlineEligibility(pilot, airline, aircraftByCode);
  // Either falsy or the ready props for both switching components. Signing with the present
  // employer again is not leaving, so it brings no severance or cancelled leg.
  const leaving = currentAirline && currentAirline.id !== airline.id && { pilot, employer: currentAirline, heldLeg };

  // The notices wrapper hides when empty, because both components inside may render nothing and
  // would otherwise leave a gap. The sign button needs eligibility as well as consent; being short
  // of money does not disable it.
  return (
    <Modal open size="xl" onClose={onCancel} className="contract-paper">
      <Agreement
        airline={airline}
        pilot={pilot}
        base={base}
        dateLine={`Issued ${paperDate(issuedAt)}`}
        signedOn={null}
        homeBase={
          base && hubs.length > 1 ? (
            <HubChoice hubs={hubs} value={base.icao} onChange={setBaseIcao} />
          ) : (
            <BaseName base={base} />
          )
        }
        notices={
          <div className="flex flex-col gap-3 empty:hidden">
            {leaving && <SwitchNotices {...leaving} />}
            <EligibilityNotices airline={airline} pilot={pilot} eligibility={eligibility} />
          </div>
        }
      >
        {leaving && <SwitchCost {...leaving} />}
        <div className="flex min-w-0 flex-1 flex-col gap-1.5">
          <Checkbox checked={agreed} onChange={setAgreed} className="items-center text-xs [--accent:var(--success)]">
            I have read and agree to the terms of contract {contractNumber(airline)}.
          </Checkbox>
          {/* The paper says which, far above this bar. */}
          {!eligibility.eligible && <p className="text-warning">You do not meet the requirements yet.</p>}
          {actionError && (
            <p role="alert" className="text-danger">
              {actionError}
            </p>
          )}
        </div>
        <Button onClick={onCancel} className={CAPITALS}>
          DECLINE
        </Button>
        <Button
          variant="primary"
          icon={<PenTool />}
          busy={busy}
          disabled={!eligibility.eligible || !agreed}
          title={eligibility.eligible ? undefined : 'You do not meet the requirements yet'}
          onClick={() => onSign(base?.icao ?? null)}
          className={cx(CAPITALS, '[--accent:var(--braid)]')}
        >
          {busy ? 'SIGNING…' : 'SIGN CONTRACT'}
        </Button>
      </Agreement>
    </Modal>
  );
}

/**
 * Used for two or more hubs; a single hub, or none, is printed as plain text. The value is an ICAO
 * code from the same list, so an option always matches it.
 */
function HubChoice({ hubs, value, onChange }: { hubs: Airport[]; value: string; onChange: (icao: string) => void }) {
  return (
    <Select
      aria-label="Home base"
      value={value}
      options={hubs.map(({ icao, city }) => ({ value: icao, label: `${icao} · ${city}` }))}
      onChange={onChange}
      underlined
      className="figure"
    />
  );
}
