import { useEffect, useState } from 'react';
import { cleanIpcError } from '#renderer/data/cleanIpcError.ts';
import { logbookApi } from '#renderer/data/clients.ts';
import { forgetLogbookList } from '#renderer/data/pilot/useLogbookList.ts';
import type { FlightLogEntry } from '#shared/flights/flightLog.ts';

/** The selected flight in full. `entry` is never another flight's, and `failure` stands only in its absence. */
export function useReportEntry(selectedId: number | null) {
  const [loaded, setLoaded] = useState<FlightLogEntry | null>(null);
  const [failure, setFailure] = useState<string | null>(null);

  useEffect(() => {
    if (selectedId === null) return;
    let wanted = true;
    logbookApi.get(selectedId).then(
      (answer) => {
        if (!wanted) return;
        setLoaded(answer);
        setFailure(null);
      },
      (error: unknown) => wanted && setFailure(cleanIpcError(error)),
    );
    return () => {
      wanted = false;
    };
  }, [selectedId]);

  async function updateNotes(id: number, notes: string): Promise<FlightLogEntry | null> {
    const updated = await logbookApi.updateNotes(id, notes);
    forgetLogbookList();
    if (updated) setLoaded((held) => (held?.id === id ? updated : held));
    return updated;
  }

  async function remove(id: number): Promise<void> {
    await logbookApi.delete(id);
    forgetLogbookList();
    setLoaded(null);
  }

  const entry = loaded?.id === selectedId ? loaded : null;
  return { entry, failure: selectedId !== null && !entry ? failure : null, updateNotes, remove };
}
