/*
 * Warns that the loaded aircraft is not the filed one, and lets the pilot go back or start anyway.
 * The wording follows what is known about the loaded aircraft: its type if recognised, else the
 * simulator's own title, else a fixed phrase.
 */
import { Button } from '#renderer/ui/Button.tsx';
import { DialogBody } from '#renderer/ui/dialog/DialogBody.tsx';
import { DialogHeader } from '#renderer/ui/dialog/DialogHeader.tsx';
import { Modal } from '#renderer/ui/dialog/Modal.tsx';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import { withArticle } from '#shared/text/withArticle.ts';
import type { ConfirmationProps } from './ConfirmationProps.ts';
import { SummaryRow, SummaryRows } from './SummaryRows.tsx';

interface WrongAircraftModalProps extends ConfirmationProps {
  filed: AircraftType;
  /**
   * Null when the code seen in the simulator matches no known type.
   */
  loaded: AircraftType | null;
  /**
   * Stands in for the name when `loaded` is null, and is otherwise shown as an extra line if it
   * differs from the type's name.
   */
  simTitle: string | null;
}

/**
 * With `loaded` null and a title of 'My Jet', the row reads '?' and 'My Jet', and the extra line
 * is left out because the title is already on show. With a recognised type, the row takes the
 * type's name and the title moves to the extra line.
 */
export function WrongAircraftModal({ filed, loaded, simTitle, busy, onConfirm, onClose }: WrongAircraftModalProps) {
  return (
    <Modal open onClose={onClose}>
      <DialogHeader
        eyebrow={<span className="text-warning">Fleet · Airframe check</span>}
        title="That is not the aircraft on the plan"
      />
      <DialogBody>
        <p className="text-note">
          This leg was filed on {withArticle(filed.name)}. The simulator has{' '}
          {loaded ? withArticle(loaded.name) : 'something else'} loaded, and the route, the fuel and the times were all
          worked out for the filed type.
        </p>
        <SummaryRows>
          <SummaryRow label="Filed">
            <b className="figure text-strong">{filed.code}</b>
            <span className="truncate">{filed.name}</span>
          </SummaryRow>
          <SummaryRow label="Loaded" tone="warning">
            <b className="figure text-warning">{loaded?.code ?? '?'}</b>
            <span className="truncate">{loaded?.name ?? simTitle ?? 'Unrecognised aircraft'}</span>
          </SummaryRow>
        </SummaryRows>
        {simTitle && loaded && simTitle !== loaded.name && (
          <p title={simTitle} className="figure -mt-1 truncate text-mini text-faint">
            Sim reports: {simTitle}
          </p>
        )}
        <div className="flex flex-col gap-2">
          <Button variant="primary" size="lg" onClick={onClose}>
            Back, I will load the right one
          </Button>
          <Button variant="ghost" disabled={busy} onClick={onConfirm}>
            {busy ? 'Starting…' : 'Start anyway'}
          </Button>
        </div>
      </DialogBody>
    </Modal>
  );
}
