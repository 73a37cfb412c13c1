/*
 * Draws an airline's hubs, destinations and route arcs on a Leaflet map. buildNetwork turns hubs
 * and routes into placed airports, arcs and an area to fit; that one memoised result feeds the
 * marker layer, the hub labels and the view bounds. When the area to fit is empty, a message takes
 * the place of the map.
 */
import { type CircleMarkerOptions, circleMarker, layerGroup, polyline } from 'leaflet';
import { useMemo } from 'react';
import { BaseMapTiles } from '#renderer/ui/map/BaseMapTiles.tsx';
import { FitBounds } from '#renderer/ui/map/controllers.ts';
import { MapLabels } from '#renderer/ui/map/labels/MapLabels.tsx';
import { inkColor, tooltipContent, useMapLayer } from '#renderer/ui/map/layers/useMapLayer.ts';
import { MapView } from '#renderer/ui/map/MapView.tsx';
import type { MapStyle } from '#renderer/ui/map/mapStyle.ts';
import { CenteredMessage } from '#renderer/ui/status/CenteredMessage.tsx';
import type { RouteEntry } from '#shared/airlines/routeFile.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { buildNetwork, type Network, type PlacedAirport } from './network.ts';

/**
 * Arcs ignore the pointer, so they don't get in the way of the tooltips on the markers.
 */
const ARC = { color: inkColor('brand-on-dark'), weight: 0.9, opacity: 0.45, interactive: false };
const DESTINATION = {
  radius: 4,
  color: inkColor('beacon'),
  weight: 1.5,
  fillColor: inkColor('canvas'),
  fillOpacity: 1,
};
const HUB = {
  radius: 8,
  color: inkColor('beacon-ring'),
  weight: 2.5,
  fillColor: inkColor('beacon'),
  fillOpacity: 1,
};

/**
 * Leaflet calls the function when a tooltip opens, so content is built for the markers that are
 * pointed at and not for the whole network up front. The negative offset lifts the tooltip 6
 * pixels.
 */
function airportMarker({ airport: { icao, city }, position }: PlacedAirport, look: CircleMarkerOptions) {
  return circleMarker(position, look).bindTooltip(() => tooltipContent(icao, city), {
    direction: 'top',
    offset: [0, -6],
  });
}

/** One layer for it all: a large carrier has too many arcs to give each a component. */
function NetworkLayer({ network }: { network: Network }): null {
  // Later entries are drawn over earlier ones, so the arcs lie below the destinations and the hubs
  // come out on top. The memo keeps the same group, with all its markers, until the network
  // changes.
  const layer = useMemo(
    () =>
      layerGroup([
        ...network.arcs.map((arc) => polyline(arc, ARC)),
        ...network.destinations.map((destination) => airportMarker(destination, DESTINATION)),
        ...network.hubs.map((hub) => airportMarker(hub, HUB)),
      ]),
    [network],
  );
  useMapLayer(layer);
  return null;
}

interface AirlineNetworkMapProps {
  hubs: readonly Airport[];
  routes: readonly RouteEntry[];
  airportByIata: ReadonlyMap<string, Airport>;
  style: MapStyle;
}

/** The arcs take the livery of the `branded` element around the map. */
export function AirlineNetworkMap({ hubs, routes, airportByIata, style }: AirlineNetworkMapProps) {
  const network = useMemo(() => buildNetwork(hubs, routes, airportByIata), [hubs, routes, airportByIata]);
  const labels = useMemo(
    () => network.hubs.map(({ airport, position }) => ({ position, text: airport.icao, sub: airport.city })),
    [network],
  );
  // This return has to stay below the hooks, as React needs the same hooks in the same order on
  // each render.
  if (network.fitArea.length === 0) {
    return <CenteredMessage className="h-full">No mapped network for this airline yet.</CenteredMessage>;
  }
  return (
    <MapView label="Route network" className="size-full">
      <BaseMapTiles style={style} labelled={labels.map(({ text }) => text)} />
      <FitBounds bounds={network.fitArea} refitKey={network.fitKey} />
      <NetworkLayer network={network} />
      <MapLabels labels={labels} />
    </MapView>
  );
}
