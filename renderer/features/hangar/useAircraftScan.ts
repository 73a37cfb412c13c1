/*
 * Runs aircraft scans and exposes their state: whether one is busy, how far it is and what it
 * reported. Manual scans, folder scans and the automatic one share a single routine that clears
 * the old report, waits for the outcome and stores the new one. Progress arrives separately, as
 * pushed updates.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { hangarApi } from '#renderer/data/clients.ts';
import { usePush } from '#renderer/data/usePush.ts';
import { errorMessage } from '#shared/errorMessage.ts';
import type { AircraftScanOutcome, ScanProgress } from '#shared/sim/aircraftScan.ts';

export type ScanReport = Exclude<AircraftScanOutcome, { status: 'cancelled' }> | { status: 'failed'; message: string };

type ScanRequest = () => Promise<AircraftScanOutcome>;

/**
 * Turns each ending into a value: null for a cancelled scan, a failed report for an error. As it
 * does not reject, the caller gets to clear its busy flag.
 */
async function reportOf(request: ScanRequest): Promise<ScanReport | null> {
  try {
    const outcome = await request();
    return outcome.status === 'cancelled' ? null : outcome;
  } catch (failure) {
    return { status: 'failed', message: errorMessage(failure) || 'The scan failed.' };
  }
}

/** With `autoScan` one scan runs at mount, silently: it reports only if it matched something. */
export function useAircraftScan(autoScan: boolean) {
  const [scanning, setScanning] = useState(false);
  const [progress, setProgress] = useState<ScanProgress | null>(null);
  const [report, setReport] = useState<ScanReport | null>(null);
  usePush(hangarApi.onScanProgress, setProgress);

  async function run(request: ScanRequest, silent = false) {
    setScanning(true);
    setProgress(null);
    setReport(null);
    const found = await reportOf(request);
    if (!silent || (found?.status === 'ok' && found.result.matches.length > 0)) setReport(found);
    setScanning(false);
  }

  // Remembers across effect runs that the automatic scan has started, so toggling `autoScan` off
  // and on does not launch another.
  const autoScanned = useRef(false);
  const scanSilently = useEffectEvent(() => run(hangarApi.scan, true));
  useEffect(() => {
    if (!autoScan || autoScanned.current) return;
    autoScanned.current = true;
    void scanSilently();
  }, [autoScan]);

  return {
    scanning,
    progress: scanning ? progress : null,
    report,
    scan: () => run(hangarApi.scan),
    scanFolder: () => run(hangarApi.scanFolder),
    dismiss: () => setReport(null),
  };
}
