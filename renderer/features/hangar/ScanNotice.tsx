/*
 * Explains a scan that ended without usable matches, and says what to do instead. A failure gets
 * an error banner and a simulator on another computer gets a warning. What remains is either a
 * missing installation or a scan that recognised nothing, and these share one notice with
 * different wording.
 */
import { ActionErrorBanner } from '#renderer/ui/status/ActionErrorBanner.tsx';
import { Notice } from '#renderer/ui/status/Notice.tsx';
import { type SimulatorId, simulatorName } from '#shared/sim/simulator.ts';
import type { ScanReport } from './useAircraftScan.ts';

/**
 * Keyed by simulator because the scans cover different folders, and so the likely reason for
 * finding nothing differs too.
 */
const NOTHING_MATCHED = {
  msfs: 'The scan sees only add-ons in the Community folder. Stock and marketplace aircraft are streamed, so use the preset or tick them below.',
  xplane: 'Nothing in the Aircraft folder matched the catalogue. Use the preset or tick your aircraft below.',
};
const FOLDER_NAME = { msfs: 'Community', xplane: 'X-Plane 12' };

interface ScanNoticeProps {
  report: ScanReport;
  simulator: SimulatorId;
  onDismiss: () => void;
}

/** Why a scan has no aircraft to offer. */
export function ScanNotice({ report, simulator, onDismiss }: ScanNoticeProps) {
  if (report.status === 'failed') return <ActionErrorBanner message={report.message} onDismiss={onDismiss} />;
  if (report.status === 'remote-sim') {
    return (
      <Notice role="status" tone="warning" title="Your simulator runs on another computer" onDismiss={onDismiss}>
        A scan here would describe the wrong installation. Use the preset or tick your aircraft below.
      </Notice>
    );
  }
  // Any other status reaching this point is worded as nothing recognised. The hangar selector
  // sends a successful scan here only when its match list is empty.
  const missing = report.status === 'no-install';
  return (
    <Notice
      role="status"
      title={missing ? `No ${simulatorName(simulator)} installation found` : 'No aircraft recognised'}
      onDismiss={onDismiss}
    >
      {missing ? `Choose your ${FOLDER_NAME[simulator]} folder to scan it.` : NOTHING_MATCHED[simulator]}
    </Notice>
  );
}
