/*
 * Draws one special charter as a round stamp. A route that has been flown becomes a tilted button
 * in its tier's ink, with the first date and a repeat count; one that hasn't is a grey disc with a
 * padlock that can't be clicked. Both share the disc classes, the lettering and a tooltip built
 * from the route and world data.
 */
import { Lock } from 'lucide-react';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { aircraftCategoryLabels, specialTierLabels } from '#renderer/format/labels.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { cx } from '#renderer/ui/cx.ts';
import type { SpecialRoute } from '#shared/flights/specials/specialRoute.ts';
import type { SpecialCharterBadge } from './badges.ts';
import { stampAngle, TIER_INK } from './stampLook.ts';

/**
 * The before: classes draw a dashed ring inside the solid border. It is positioned against the
 * disc, hence relative, and inherits the border colour, so setting the tier's ink on the disc
 * colours both rings.
 */
const DISC =
  'figure relative flex size-26 flex-col items-center justify-center rounded-full border-2 text-note leading-none font-bold before:absolute before:inset-1 before:rounded-full before:border before:border-dashed before:border-inherit';

export function SpecialCharterStamp({
  badge: { route, tier, earned },
  onOpen,
}: {
  badge: SpecialCharterBadge;
  onOpen: () => void;
}) {
  const { date } = useFormat();
  const { airportByIcao } = useWorldData();
  // Falls back to the airport code, so the tooltip line has a name at both ends even when no city
  // is known.
  const city = (icao: string) => airportByIcao.get(icao)?.city || icao;
  // Four lines joined by line breaks. The same text serves as the title and as the accessible
  // label, which has to carry the details that the small disc leaves out.
  const tooltip = [
    route.title,
    `${route.depIcao} → ${route.arrIcao} · ${city(route.depIcao)} → ${city(route.arrIcao)}`,
    `${route.client} · ${aircraftCategoryLabels[route.category]}`,
    earned
      ? `Flown ${earned.timesFlown}×, first on ${date(earned.firstFlownAt)}`
      : `Not flown · ${specialTierLabels[tier]}`,
  ].join('\n');

  // Not a button, so onOpen is never called for a route without a stamp. The img role lets the
  // label stand for the whole disc.
  if (!earned) {
    return (
      <div
        role="img"
        aria-disabled
        aria-label={tooltip}
        title={tooltip}
        className={cx(DISC, 'border-dashed border-border font-medium text-faint')}
      >
        <Lettering route={route} />
        <Lock size={11} />
      </div>
    );
  }
  // The tilt is worked out from the route id, so it doesn't change between renders. The count in
  // the corner appears from the second flight on.
  return (
    <button
      type="button"
      aria-label={tooltip}
      title={tooltip}
      onClick={onOpen}
      className={cx(DISC, TIER_INK[tier].stamp, 'transition-[scale] hover:scale-106')}
      style={{ rotate: `${stampAngle(route.id)}deg` }}
    >
      <Lettering route={route} />
      <span className="max-w-16 text-3xs leading-tight font-semibold tracking-tighter">
        {date(earned.firstFlownAt)}
      </span>
      {earned.timesFlown > 1 && (
        <span className="absolute top-0 right-0 grid h-6 min-w-6 place-items-center rounded-full border-2 border-inherit bg-surface text-2xs">
          ×{earned.timesFlown}
        </span>
      )}
    </button>
  );
}

/**
 * Shared by both forms of the stamp. The emoji variant setting asks for the plane as a text glyph,
 * which takes on the ink colour around it.
 */
function Lettering({ route }: { route: SpecialRoute }) {
  return (
    <>
      <span>{route.depIcao}</span>
      <span className="my-0.5 text-mini leading-none [font-variant-emoji:text]">✈</span>
      <span className="mb-1">{route.arrIcao}</span>
    </>
  );
}
