/*
 * Draws one tile per system in the order given. The id of a tile picks its icon and its status
 * picks its look, so both lookup tables must cover the values a snapshot can hold.
 */
import { cx } from '#renderer/ui/cx.ts';
import { PassportBand } from '#renderer/ui/page/PassportBand.tsx';
import { SYSTEM_ICONS, TILE_LOOK } from '#renderer/ui/status/consoleLook.ts';
import { TONE_FILL, TONE_TINT } from '#renderer/ui/tone.ts';
import type { OccSystemTile } from '#shared/occ/occSnapshot.ts';

/** An annunciator panel: a tile is dark until its desk has something open. A narrow desk puts the messages first. */
export function SystemTiles({ tiles }: { tiles: readonly OccSystemTile[] }) {
  return (
    <PassportBand grid={false} className="order-1 rounded-2xl p-2.5 shadow-paper @4xl:order-none">
      <ul aria-label="Systems" className="grid grid-cols-3 gap-2.5 @4xl:grid-cols-6">
        {tiles.map((tile) => (
          <SystemTile key={tile.id} tile={tile} />
        ))}
      </ul>
    </PassportBand>
  );
}

function SystemTile({ tile: { id, label, status, detail } }: { tile: OccSystemTile }) {
  const Icon = SYSTEM_ICONS[id];
  const look = TILE_LOOK[status];
  // Only these two statuses light the tile with its tone and make the bar glow. The others keep
  // the dark background, with the bar dimmed to 60%.
  const lit = status === 'advisory' || status === 'actionRequired';
  // Colour alone says nothing to a screen reader, so the status label follows the name as hidden
  // text and the coloured bar is hidden from it. An unavailable tile also drops the bold detail
  // text.
  return (
    <li
      className={cx(
        'flex min-w-0 flex-col rounded-lg border p-3.5',
        lit ? [TONE_TINT[look.tone], 'border-current'] : 'bg-black/20 text-muted',
      )}
    >
      <div className="eyebrow flex items-center gap-2 text-mini">
        <Icon size={16} />
        {label}
        <span className="sr-only">: {look.label}</span>
      </div>
      <div
        className={cx(
          'mt-2 mb-3 flex-1 text-note leading-snug',
          status !== 'unavailable' && 'font-semibold text-strong',
        )}
      >
        {detail}
      </div>
      <span
        aria-hidden
        className={cx('h-1 rounded-full', TONE_FILL[look.tone], lit ? 'shadow-[0_0_10px_currentColor]' : 'opacity-60')}
      />
    </li>
  );
}
