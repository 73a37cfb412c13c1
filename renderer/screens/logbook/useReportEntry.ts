import { logbookApi } from '#renderer/data/clients.ts';
import { forgetLogbookList } from '#renderer/data/pilot/useLogbookList.ts';
import { useAsync } from '#renderer/data/useAsync.ts';

/** The selected flight in full. `entry` is never another flight's, and `failure` stands only in its absence. */
export function useReportEntry(selectedId: number | null) {
  const { data: entry, error, refetch } = useAsync(() => logbookApi.get(selectedId ?? 0), selectedId);

  async function updateNotes(id: number, notes: string): Promise<void> {
    await logbookApi.updateNotes(id, notes);
    forgetLogbookList();
    await refetch();
  }

  async function remove(id: number): Promise<void> {
    await logbookApi.delete(id);
    forgetLogbookList();
  }

  return { entry, failure: error && !entry ? error.message : null, updateNotes, remove };
}
