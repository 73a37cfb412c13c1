/*
 * Shows the filed route as text between its two airport codes, with designators highlighted, or
 * the pending note until a plan with a route text is there. The subtitle counts the waypoints and
 * is left out when there are none.
 */
import { useFormat } from '#renderer/format/useFormat.ts';
import { Card } from '#renderer/ui/page/Card.tsx';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import { hasOfp } from '../briefedFlight.ts';
import { PendingOfp } from '../PendingOfp.tsx';
import { isDesignator } from './overviewFigures.ts';

export function FiledRouteCard({ active }: { active: ActiveFlight }) {
  const format = useFormat();
  const fixes = active.routeWaypoints.length;
  return (
    <Card title="Filed route" subtitle={fixes > 0 ? `${fixes} fixes · ${format.distance(active.distanceNm)}` : null}>
      {hasOfp(active) && active.routeText ? (
        <FiledRoute text={`${active.departureIcao} ${active.routeText} ${active.arrivalIcao}`} />
      ) : (
        <PendingOfp />
      )}
    </Card>
  );
}

/**
 * Each token is keyed by its offset in the text, so an airway that occurs twice still gets two
 * keys: "AAA DCT BBB DCT" gives 0, 4, 8 and 12. The space after each token lets the line wrap and
 * keeps copied text readable.
 */
function FiledRoute({ text }: { text: string }) {
  return (
    <p className="figure text-note leading-relaxed wrap-break-word text-strong select-text">
      {[...text.matchAll(/\S+/g)].map(({ 0: token, index }) => (
        <span key={index} className={isDesignator(token) ? 'text-accent-bright' : undefined}>
          {token}{' '}
        </span>
      ))}
    </p>
  );
}
