/*
 * Keeps the filter and the one unfolded row as local state, and draws the filter bar, the column
 * titles and the career rows from them. Each render rebuilds the hangar lookup from the world and
 * hangar contexts, and `filterCareers` narrows the catalogue with it. The same lookup then goes to
 * the rows, so filter and rows judge aircraft by the same data.
 */
import { useState } from 'react';
import { useHangar } from '#renderer/data/pilot/HangarProvider.tsx';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { CenteredMessage } from '#renderer/ui/status/CenteredMessage.tsx';
import type { CareerLibraryEntry } from '#shared/careers/careerLibrary.ts';
import { filterCareers, NO_FILTER } from './filterCareers.ts';
import type { HangarLookup } from './hangarMatch.ts';
import { LibraryCareerRow } from './LibraryCareerRow.tsx';
import { LibraryFilters } from './LibraryFilters.tsx';
import { COLUMN_TITLES, LIBRARY_ROW_COLUMNS } from './libraryTable.ts';

interface LibraryListProps {
  careers: readonly CareerLibraryEntry[];
  /**
   * This and `startLabel` are not read here; they reach the rows through the `start` rest object.
   */
  busy: boolean;
  startLabel: string;
  onStart: (career: CareerLibraryEntry) => void;
}

function useHangarLookup(): HangarLookup {
  const { aircraftByCode } = useWorldData();
  return {
    installed: useHangar().codes,
    // A code the world data lacks serves as its own name, so the search still has text to match.
    aircraftName: (code) => aircraftByCode.get(code)?.name ?? code,
    categoryOf: (code) => aircraftByCode.get(code)?.category,
  };
}

/** The filter bar and the careers that pass it. */
export function LibraryList({ careers, onStart, ...start }: LibraryListProps) {
  const hangar = useHangarLookup();
  const [filter, setFilter] = useState(NO_FILTER);
  // One id for the whole list, so opening a row closes the one before. It outlives filtering: an
  // open row that is filtered out is open again when it returns.
  const [openId, setOpenId] = useState<string | null>(null);
  const shown = filterCareers(careers, filter, hangar);
  return (
    <>
      <LibraryFilters careers={careers} filter={filter} onChange={setFilter} />
      <Card padding="none" className="overflow-hidden">
        <div className={cx(LIBRARY_ROW_COLUMNS, 'gap-y-1 border-b bg-raised/40 py-2.5')}>
          {COLUMN_TITLES.map((title) => (
            <Eyebrow key={title}>{title}</Eyebrow>
          ))}
        </div>
        {shown.length === 0 && (
          <CenteredMessage>No career matches. Try another search or show everything.</CenteredMessage>
        )}
        <ul aria-label="Ready-made careers" className="divide-y">
          {shown.map((career) => (
            <LibraryCareerRow
              key={career.id}
              career={career}
              hangar={hangar}
              open={career.id === openId}
              onToggle={() => setOpenId(career.id === openId ? null : career.id)}
              onStart={() => onStart(career)}
              {...start}
            />
          ))}
        </ul>
      </Card>
    </>
  );
}
