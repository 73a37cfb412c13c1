import { canvas, circleMarker, layerGroup, type Path, type PathOptions, polyline } from 'leaflet';
import { useEffect, useState } from 'react';
import { useMap } from '#renderer/ui/map/MapView.tsx';
import { plural } from '#shared/text/plural.ts';
import {
  airportRadius,
  networkPosition,
  type RouteNetwork,
  routeOpacity,
  routePaths,
  routeWeight,
} from './routeNetwork.ts';

/** Made on the first hover, and as an element, since Leaflet would read a string as markup. */
const tooltip = (text: string) => () => Object.assign(document.createElement('span'), { textContent: text });

/** `shared` holds what every shape takes; `ink` gives a role's colour, as a canvas knows no CSS variables. */
function* networkShapes(network: RouteNetwork, shared: PathOptions, ink: (role: string) => string): Generator<Path> {
  const { routes, stops, centreLon } = network;
  const line = { ...shared, color: ink('runway') };
  const dot = { ...shared, color: ink('beacon-ring'), weight: 1.2, fillColor: ink('beacon'), fillOpacity: 1 };

  const mostFlown = routes.at(-1)?.count ?? 1;
  for (const route of routes) {
    const { from, to, count } = route;
    const look = { ...line, weight: routeWeight(count, mostFlown), opacity: routeOpacity(count, mostFlown) };
    const label = tooltip(`${from.icao} ↔ ${to.icao} · ${plural(count, 'flight')}`);
    yield polyline(routePaths(route, centreLon, routes.length), look).bindTooltip(label, {
      sticky: true,
      direction: 'top',
      offset: [0, -2],
    });
  }

  const mostVisits = stops.at(-1)?.visits ?? 1;
  for (const { airport, visits } of stops) {
    const radius = airportRadius(visits, mostVisits);
    const label = tooltip(`${airport.icao}\n${airport.city} · ${plural(visits, 'flight')}`);
    yield circleMarker(networkPosition(airport, centreLon), { ...dot, radius }).bindTooltip(label, {
      direction: 'top',
      offset: [0, -radius],
    });
  }
}

export function NetworkLayer({ network }: { network: RouteNetwork }): null {
  const map = useMap();
  const [renderer] = useState(() => canvas({ tolerance: 3 }));
  useEffect(() => {
    const roles = getComputedStyle(map.getContainer());
    const shapes = networkShapes(network, { renderer }, (role) => roles.getPropertyValue(`--${role}`));
    const group = layerGroup([...shapes]).addTo(map);
    return () => {
      group.remove();
    };
  }, [map, renderer, network]);
  return null;
}
