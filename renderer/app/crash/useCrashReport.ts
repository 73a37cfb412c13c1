/*
 * Tracks the sending of one crash report and turns its phase into a button label and a note.
 * Sending stays hidden until the service says that it is configured; after that a report is sent
 * or fails, and a failure can be tried again.
 */
import { useEffect, useState } from 'react';
import { feedbackApi } from '#renderer/data/clients.ts';
import { inBackground } from '#renderer/data/inBackground.ts';
import type { CrashDetails } from './crashReport.ts';

type Report = { phase: 'hidden' | 'ready' | 'sending' | 'sent' } | { phase: 'failed'; message: string };

interface CrashReport {
  /** Null while there is nothing to press. */
  sendLabel: string | null;
  note: string;
  send: () => Promise<void>;
}

const NOTES = {
  hidden: 'Help → Report a bug takes the copied text.',
  ready: 'Sending shares the error above and your app version. Nothing personal.',
  sending: 'Sending report…',
  sent: 'Report sent. Thank you.',
};

/**
 * Phases left out have no button, so a report cannot be pressed again while it is being sent or
 * once it has arrived.
 */
const SEND_LABELS: Partial<Record<Report['phase'], string>> = { ready: 'Send report', failed: 'Try again' };

export function useCrashReport(details: CrashDetails): CrashReport {
  // The same for every attempt, so that the service can tell a retry from a new report.
  const [clientId] = useState(() => crypto.randomUUID());
  const [report, setReport] = useState<Report>({ phase: 'hidden' });

  useEffect(() => {
    inBackground(feedbackApi.configured().then((canSend) => canSend && setReport({ phase: 'ready' })));
  }, []);

  async function send() {
    setReport({ phase: 'sending' });
    try {
      const result = await feedbackApi.sendCrash({ ...details, clientId });
      // A refusal comes back as a result with its own message, whereas a call that throws gets the
      // fixed text below.
      setReport(result.status === 'sent' ? { phase: 'sent' } : { phase: 'failed', message: result.message });
    } catch {
      setReport({ phase: 'failed', message: 'The report could not be sent.' });
    }
  }

  return {
    sendLabel: SEND_LABELS[report.phase] ?? null,
    note: report.phase === 'failed' ? `${report.message} The copied text still works.` : NOTES[report.phase],
    send,
  };
}
