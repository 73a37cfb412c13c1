/*
 * Lays out a section's cells as tiles, in the order given and keyed by label. A null value turns
 * the tile into a dashed NO DATA one, whose fixed subtext replaces the cell's note. The first tile
 * takes the accent tone unless its value is null.
 */
import { InsetTile } from '#renderer/ui/figures/InsetTile.tsx';
import type { SpecCell } from './specCells.ts';

export function SpecGrid({ cells }: { cells: readonly SpecCell[] }) {
  return (
    <div className="grid grid-cols-2 gap-3 @2xl:grid-cols-3">
      {cells.map(({ label, value, note }, index) =>
        value === null ? (
          <InsetTile
            key={label}
            label={label}
            value="NO DATA"
            tone="danger"
            sub={<span className="text-danger">not in dataset</span>}
            className="border-dashed border-danger/45"
          />
        ) : (
          <InsetTile key={label} label={label} value={value} tone={index === 0 ? 'accent' : undefined} sub={note} />
        ),
      )}
    </div>
  );
}
