/*
 * Chooses what fills the place of an empty list by testing the causes in turn: still loading,
 * failed, an empty folder, or filters that match nothing. The order counts, since before the load
 * has succeeded an empty list says nothing about the folder. The last two differ in what the
 * player can do, so only the filtered case offers to clear the filters.
 */
import { Archive, CircleAlert, Inbox, SearchX } from 'lucide-react';
import type { LoadStatus } from '#renderer/data/useAsync.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { EmptyState } from '#renderer/ui/status/EmptyState.tsx';
import { SkeletonRows } from '#renderer/ui/status/SkeletonRows.tsx';
import { isNarrowed, type MailFilter, unfiltered } from '../mailFilter.ts';

const FRAMELESS = 'flex-1 border-0 p-6';

/**
 * Keyed by the folder names, so that filter.folder can index it directly. A new folder needs an
 * entry here.
 */
const EMPTY_FOLDER = {
  inbox: { icon: <Inbox />, title: 'No mail', body: 'Offers, briefings and debriefs arrive here as you fly.' },
  archive: { icon: <Archive />, title: 'Nothing filed', body: 'Mail that you file is kept here and can be restored.' },
};

interface NoMailProps {
  load: LoadStatus;
  filter: MailFilter;
  onChange: (filter: MailFilter) => void;
}

/** Stands in for a list with no rows, and says why there are none. */
export function NoMail({ load, filter, onChange }: NoMailProps) {
  if (load.isLoading) return <SkeletonRows label="Loading mail" rows={6} />;
  // The way out is to load again, as no change of filter would help.
  if (load.error) {
    return (
      <EmptyState
        tone="danger"
        icon={<CircleAlert />}
        title="The mail could not be loaded"
        body={load.error.message}
        action={<Button onClick={load.refetch}>Try again</Button>}
        className={FRAMELESS}
      />
    );
  }
  // With no filter set, nothing can be hidden, so the folder itself is empty. Past this line,
  // clearing the filters keeps the current folder.
  if (!isNarrowed(filter)) return <EmptyState {...EMPTY_FOLDER[filter.folder]} className={FRAMELESS} />;
  return (
    <EmptyState
      icon={<SearchX />}
      title="No mail matches"
      action={<Button onClick={() => onChange(unfiltered(filter.folder))}>Clear filters</Button>}
      className={FRAMELESS}
    />
  );
}
