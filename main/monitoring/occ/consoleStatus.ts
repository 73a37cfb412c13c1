/*
 * Turns messages into the short status shown in the header and on the tiles. Acknowledged messages
 * count for neither, so acknowledging the last open one brings both back to normal.
 */
import type { OccMessage, OccState, OccSystem, OccSystemTile } from '#shared/occ/occSnapshot.ts';

/** The six tiles in their fixed order, as they read with nothing open. */
export const NORMAL_TILES: readonly OccSystemTile[] = [
  normalTile('weather', 'Weather', 'Normal'),
  normalTile('flightPlan', 'Flight plan', 'On track'),
  normalTile('fuel', 'Fuel', 'On plan'),
  normalTile('airports', 'Airports', 'Normal'),
  normalTile('crew', 'Crew', 'Ready'),
  normalTile('aircraft', 'Aircraft', 'Normal'),
];

/**
 * A function declaration, because NORMAL_TILES above calls it while the module loads; a const
 * arrow function here would not be initialised yet.
 */
function normalTile(id: OccSystem, label: string, detail: string): OccSystemTile {
  return { id, label, status: 'normal', detail };
}

export function isUnread({ status }: OccMessage): boolean {
  return status === 'unread';
}

/**
 * The severities that earn a system notification and colour a tile as actionRequired.
 */
export function isPressing({ severity }: OccMessage): boolean {
  return severity === 'critical' || severity === 'actionRequired';
}

/**
 * The worst unread severity decides: an acknowledged critical message beside an unread advisory
 * gives advisory.
 */
export function headerState(messages: readonly OccMessage[]): OccState {
  const unread = messages.filter(isUnread);
  if (unread.some(({ severity }) => severity === 'critical')) return 'critical';
  if (unread.some(isPressing)) return 'actionRequired';
  return unread.length > 0 ? 'advisory' : 'normal';
}

/** The tile showing its system's unread messages; unchanged when there are none. */
export function withOpenItems(tile: OccSystemTile, messages: readonly OccMessage[]): OccSystemTile {
  // Filtering keeps the order of the messages, so a single open item lends the tile its title and
  // two give "2 open items".
  const open = messages.filter((message) => message.system === tile.id && isUnread(message));
  const [first] = open;
  if (!first) return tile;
  return {
    ...tile,
    status: open.some(isPressing) ? 'actionRequired' : 'advisory',
    detail: open.length === 1 ? first.title : `${open.length} open items`,
  };
}
