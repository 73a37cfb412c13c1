export const PAGE_SIZE = 100;

/** What a list shows. A page or a selection that a filter has put out of reach gives way, and returns with it. */
export function listPage<Job extends { id: string }>(
  visible: readonly Job[],
  wantedPage: number,
  selectedId: string | null,
) {
  const totalPages = Math.max(1, Math.ceil(visible.length / PAGE_SIZE));
  const page = Math.min(wantedPage, totalPages - 1);
  const rows = visible.slice(page * PAGE_SIZE, (page + 1) * PAGE_SIZE);
  const selected = visible.find(({ id }) => id === selectedId) ?? rows[0] ?? null;
  return { page, totalPages, total: visible.length, rows, selected };
}
