/*
 * Draws the family picker: a search field, a count of matches and a row for each listed family.
 * Neither the search text nor the selection is kept here; both arrive as props and changes go out
 * through the callbacks, with `families` already filtered. A row that becomes selected scrolls the
 * list to itself if it is out of sight.
 */
import { useEffect, useRef } from 'react';
import { AircraftThumbnail } from '#renderer/ui/aircraft/AircraftThumbnail.tsx';
import { Button } from '#renderer/ui/Button.tsx';
import { Chip } from '#renderer/ui/Chip.tsx';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { Input } from '#renderer/ui/form/Input.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { CenteredMessage } from '#renderer/ui/status/CenteredMessage.tsx';
import { ListRow } from '#renderer/ui/table/ListRow.tsx';
import { PickList } from '#renderer/ui/table/PickList.tsx';
import type { AircraftFamilyGroup } from '#shared/aircraft/families.ts';

interface FamilyListProps {
  /** Those that the search lists. */
  families: readonly AircraftFamilyGroup[];
  /**
   * The count before the search, so that 12 matches out of 80 read "12 / 80 families".
   */
  total: number;
  search: string;
  onSearch: (text: string) => void;
  /**
   * Null leaves every row unselected.
   */
  selectedId: string | null;
  onPick: (family: AircraftFamilyGroup) => void;
}

export function FamilyList({ families, total, search, onSearch, selectedId, onPick }: FamilyListProps) {
  const fieldRef = useRef<HTMLInputElement>(null);
  // Emptying the search removes the CLR button that was just pressed. The focus moves to the field
  // so that it is not lost with the button and typing can go on.
  const clear = () => {
    onSearch('');
    fieldRef.current?.focus();
  };

  return (
    <Card
      data-tour="aircraft-list"
      aria-label="Aircraft families"
      padding="none"
      className="flex w-64 shrink-0 flex-col overflow-hidden xl:w-84"
    >
      <div className="border-b border-dashed border-tear p-3">
        <div className="flex items-center gap-1.5">
          <Input
            ref={fieldRef}
            role="searchbox"
            aria-label="Search families"
            placeholder="Search families, codes…"
            value={search}
            onChange={(event) => onSearch(event.target.value)}
          />
          {search.trim() !== '' && (
            <Button variant="ghost" size="sm" aria-label="Clear search" className="figure" onClick={clear}>
              CLR
            </Button>
          )}
        </div>
        <Eyebrow aria-live="polite" className="mt-2.5 px-1">
          {families.length} / {total} families
        </Eyebrow>
      </div>
      <div className="relative min-h-0 flex-1 overflow-y-auto">
        <PickList className="divide-y">
          {families.map((family) => (
            <FamilyRow
              key={family.id}
              family={family}
              selected={family.id === selectedId}
              onPick={() => onPick(family)}
            />
          ))}
        </PickList>
        {families.length === 0 && <CenteredMessage>No families match.</CenteredMessage>}
      </div>
    </Card>
  );
}

function FamilyRow({
  family,
  selected,
  onPick,
}: {
  family: AircraftFamilyGroup;
  selected: boolean;
  onPick: () => void;
}) {
  const rowRef = useRef<HTMLLIElement>(null);
  // Runs at mount as well, so a family that is already selected when the page opens, or that
  // returns when the search is cleared, is brought into view.
  useEffect(() => {
    if (selected && rowRef.current) revealInList(rowRef.current);
  }, [selected]);

  return (
    <li ref={rowRef}>
      <ListRow label={family.label} selected={selected} onSelect={onPick} className="gap-3 px-3 py-2.5">
        <AircraftThumbnail code={family.members[0]?.code ?? ''} manufacturer={family.manufacturerName} size="lg" />
        <div className="min-w-0 flex-1">
          <div className="line-clamp-2 text-note leading-snug font-semibold text-strong">{family.label}</div>
          <div className="truncate text-xs text-subtle">{family.manufacturerName}</div>
        </div>
        {family.hasVariants && <Chip>×{family.members.length}</Chip>}
      </ListRow>
    </li>
  );
}

/** Moves the list alone: `scrollIntoView` would move a short window's page along with it. */
function revealInList({ offsetParent: list, offsetTop, offsetHeight }: HTMLElement): void {
  // `offsetTop` is measured from the nearest positioned ancestor, so the scrolling div must keep
  // its `relative` class, with nothing positioned between it and the row. The parent is null for a
  // row that is not displayed.
  if (!list) return;
  // A row that shows in part counts as in view. With the list at 200 and 400 high, a row 60 high
  // at 150 ends at 210 and stays put, while one at 900 lies below 600 and is out of view.
  const inView = offsetTop + offsetHeight > list.scrollTop && offsetTop < list.scrollTop + list.clientHeight;
  // Leaves one row's height above: the row at 900 sets the list to 840. For the first row the
  // result is negative, which the browser treats as 0.
  if (!inView) list.scrollTop = offsetTop - offsetHeight;
}
