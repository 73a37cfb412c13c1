/*
 * Lists what a rise in level opens up, in two sections side by side: type ratings and airlines.
 * Both lists are filtered and sorted by the functions in unlocks.ts, then reduced to one common
 * row shape, so the same section and row components can draw either. A section shows rows up to
 * its cap, counts the rest in a closing line, and falls back to a hint when it has nothing to
 * list.
 */
import { Building2, Plane } from 'lucide-react';
import type { ReactNode } from 'react';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { airlineTypeLabels } from '#renderer/format/labels.ts';
import { Chip } from '#renderer/ui/Chip.tsx';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { Inset } from '#renderer/ui/page/Inset.tsx';
import type { RatingGroup } from '#shared/aircraft/ratingGroups.ts';
import { TIERS } from '#shared/aircraft/tiers.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import { entrance } from './entrance.ts';
import { airlinesHiringBetween, type LevelRise, ratingsUnlockedBetween } from './unlocks.ts';

/**
 * The cap limits the rows, not the count in the heading. With 10 ratings the chip reads +10, eight
 * rows appear and the last line says "+ 2 more, view in Aircraft".
 */
const RATING_DISPLAY_CAP = 8;
const AIRLINE_DISPLAY_CAP = 6;

interface Unlock {
  /**
   * Serves as the React key, so it has to be unique within its own section only.
   */
  key: string | number;
  badge: string;
  primary: string;
  secondary: string;
  level: number;
}

/**
 * The badge and the level come from the first member, the lead type, so a group must have at least
 * one. It is the same level that ratingsUnlockedBetween filters and sorts by, so the levels shown
 * down the list never fall.
 */
function ratingUnlock({ key, label, tier, members }: RatingGroup): Unlock {
  const [{ code, minPilotLevel }] = members;
  return {
    key,
    badge: code,
    primary: label,
    secondary: `${members.length} aircraft · ${TIERS[tier].label}`,
    level: minPilotLevel,
  };
}

/**
 * The || passes over an empty IATA code as well as a missing one, and the badge then shows the
 * ICAO code.
 */
function airlineUnlock({ id, iata, icao, name, airlineType, minPilotLevel }: Airline): Unlock {
  return {
    key: id,
    badge: iata || icao,
    primary: name,
    secondary: airlineTypeLabels[airlineType],
    level: minPilotLevel,
  };
}

/**
 * Licences matter to the ratings alone, where those already held are left out. Airlines are picked
 * purely by their minimum level.
 */
export function UnlockSections({ licenses, rise }: { licenses: readonly string[]; rise: LevelRise }) {
  const { aircraft, airlines } = useWorldData();
  return (
    <div className="grid gap-4 md:grid-cols-2">
      <UnlockSection
        icon={<Plane />}
        title="Type ratings your level now allows"
        items={ratingsUnlockedBetween(aircraft, licenses, rise).map(ratingUnlock)}
        cap={RATING_DISPLAY_CAP}
        page="Aircraft"
        emptyHint="No new ratings come within reach at this level. Keep flying, the next one is a few miles away."
      />
      <UnlockSection
        icon={<Building2 />}
        title="Airlines now hiring"
        items={airlinesHiringBetween(airlines, rise).map(airlineUnlock)}
        cap={AIRLINE_DISPLAY_CAP}
        page="Airlines"
        emptyHint="No new airlines open up at this level. Type ratings and a clean record are what widen the field."
      />
    </div>
  );
}

interface UnlockSectionProps {
  icon: ReactNode;
  title: string;
  items: readonly Unlock[];
  cap: number;
  /** The page that lists those held back. */
  page: string;
  /**
   * Takes the place of the list, so an empty section still fills its column of the grid.
   */
  emptyHint: string;
}

/**
 * Keeps the order of the items it is given. As both lists arrive sorted by rising level, the rows
 * held back by the cap are those at the end, with the highest levels.
 */
function UnlockSection({ icon, title, items, cap, page, emptyHint }: UnlockSectionProps) {
  return (
    <Inset {...entrance(640, 520)} className="py-3">
      <div className="mb-1 flex h-5 items-center justify-between gap-2">
        <Eyebrow as="h3" tone="accent" icon={icon} className="tracking-wider">
          {title}
        </Eyebrow>
        {items.length > 0 && <Chip tone="accent">+{items.length}</Chip>}
      </div>
      {items.length === 0 ? (
        <p className="py-2 text-note text-subtle">{emptyHint}</p>
      ) : (
        <ul className="divide-y">
          {items.slice(0, cap).map((unlock, index) => (
            <UnlockRow key={unlock.key} unlock={unlock} delay={680 + 60 * index} />
          ))}
        </ul>
      )}
      {items.length > cap && (
        <p className="border-t pt-2 text-xs text-subtle">
          + {items.length - cap} more, view in {page}
        </p>
      )}
    </Inset>
  );
}

/**
 * The delay makes the rows enter one by one. The first starts at 680 ms, 40 ms after its section,
 * and the eighth at 680 + 60 * 7 = 1100 ms.
 */
function UnlockRow({ unlock: { badge, primary, secondary, level }, delay }: { unlock: Unlock; delay: number }) {
  return (
    <li {...entrance(delay, 360)} className="flex items-center gap-3 py-1.5">
      <Chip tone="accent" className="h-7 min-w-12 justify-center rounded-md">
        {badge}
      </Chip>
      <div className="min-w-0 flex-1">
        <div className="truncate text-note font-semibold text-strong">{primary}</div>
        <div className="truncate text-mini text-subtle">{secondary}</div>
      </div>
      <Chip>L{level}</Chip>
    </li>
  );
}
