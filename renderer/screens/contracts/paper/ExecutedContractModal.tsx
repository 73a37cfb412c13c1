/*
 * Shows the contract in force, with its length of service and the ways to end it or change base.
 * The pilot's joining date supplies both the date line and the signature date, which makes the
 * agreement take its signed form. Resigning and changing base are passed to the caller, which also
 * supplies the busy flag and any error.
 */
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { contractBase } from '#renderer/features/airlineRecord/airlineFacts.ts';
import { useNow } from '#renderer/format/useNow.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { Modal } from '#renderer/ui/dialog/Modal.tsx';
import type { Airline } from '#shared/airlines/airline.ts';
import { MINUTE_MS } from '#shared/math/durations.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { CAPITALS } from '../buttonLettering.ts';
import { contractNumber, formatTenure, paperDate } from '../contractTexts.ts';
import { Agreement } from './Agreement.tsx';
import { BaseName } from './ScopeArticle.tsx';

interface ExecutedContractModalProps {
  airline: Airline;
  pilot: Pilot;
  busy: boolean;
  actionError: string | null;
  onCancel: () => void;
  onResign: () => void;
  /**
   * Without this handler the base is printed with no CHANGE button.
   */
  onChangeBase?: () => void;
}

/** The contract in force. */
export function ExecutedContractModal({
  airline,
  pilot,
  busy,
  actionError,
  onCancel,
  onResign,
  onChangeBase,
}: ExecutedContractModalProps) {
  const { airportByIcao } = useWorldData();
  // The clock is read again each minute, so the tenure keeps up while the dialog stays open.
  const now = useNow(MINUTE_MS);
  const { airlineJoinedAt } = pilot;
  const base = contractBase(airline, pilot, airportByIcao);
  // A missing joining date falls back to today. The text is never null, so the agreement is always
  // set as signed.
  const signedOn = paperDate(airlineJoinedAt ?? now);
  // With no joining date the tenure is left out, as the fallback above would make it 0 days.
  // Joined 390 days ago, it reads "1y 1m of service".
  const tenure = airlineJoinedAt === null ? '' : `  ·  ${formatTenure(now - airlineJoinedAt)} of service`;

  const homeBase = (
    <>
      <BaseName base={base} />
      {onChangeBase && (
        <Button size="sm" onClick={onChangeBase} className={CAPITALS}>
          CHANGE
        </Button>
      )}
    </>
  );
  // An error takes the place of the standing text in the same status line. While busy, TERMINATE
  // is disabled but CLOSE still works.
  return (
    <Modal open size="xl" onClose={onCancel} className="contract-paper">
      <Agreement
        airline={airline}
        pilot={pilot}
        base={base}
        dateLine={`Signed ${signedOn}${tenure}`}
        signedOn={signedOn}
        homeBase={homeBase}
      >
        <p role="status" className={cx('flex-1', actionError ? 'text-danger' : 'text-muted')}>
          {actionError ??
            `Contract ${contractNumber(airline)} is in service. Terminating ends this employment and charges a severance penalty.`}
        </p>
        <Button variant="danger-soft" disabled={busy} onClick={onResign} className={CAPITALS}>
          TERMINATE
        </Button>
        <Button onClick={onCancel} className={CAPITALS}>
          CLOSE
        </Button>
      </Agreement>
    </Modal>
  );
}
