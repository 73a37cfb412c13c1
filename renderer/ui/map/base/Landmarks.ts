import { circle, divIcon, type LatLngBounds, type Layer, type Map as LeafletMap, layerGroup, marker } from 'leaflet';
import { useEffect } from 'react';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import type { Airport, AirportType } from '#shared/geo/airport.ts';
import type { LatLon } from '#shared/geo/greatCirclePath.ts';
import { nearestLon } from '#shared/geo/longitude.ts';
import { inkColor } from '../layers/useMapLayer.ts';
import { useMap } from '../MapView.tsx';
import { OUTLINE_DETAIL_ZOOM } from './basemapTiles.ts';
import { landmarkName, pickLandmarks } from './pickLandmarks.ts';

/** Between the tiles and the lines. */
const PANE = 'landmarks';
/** From here on, a view can lie wholly inside a large country, where the outline has nothing to show. */
const FIRST_ZOOM = 5;
/** And from here on inside a small one. Further out, a few names are enough. */
const EVERY_FIELD_ZOOM = 7;
const A_FEW = 8;
/** How far beyond each side of the view they are drawn, as a share of it, so that a small pan draws nothing. */
const OVERSCAN = 0.2;
const FIELD_RADIUS_M: Partial<Record<AirportType, number>> = { large: 2400, medium: 1400, small: 600 };

function nameMarker(airport: Airport, position: LatLon): Layer {
  const html = Object.assign(document.createElement('span'), {
    textContent: landmarkName(airport),
    ariaHidden: 'true',
  });
  const icon = divIcon({ html, className: 'landmark', iconSize: [0, 0] });
  return marker(position, { icon, pane: PANE, interactive: false, keyboard: false });
}

/** The outline lacks atolls and made ground, and would leave their airports in the sea. A field is drawn as neither. */
function fieldGround({ type }: Airport, position: LatLon): Layer[] {
  const radius = type && FIELD_RADIUS_M[type];
  if (!radius) return [];
  const look = { color: inkColor('map-field-edge'), weight: 1, dashArray: '3 4', fillColor: inkColor('map-field') };
  return [circle(position, { ...look, radius, fillOpacity: 1, pane: PANE, interactive: false })];
}

function landmarksIn(area: LatLngBounds, airports: readonly Airport[], map: LeafletMap, labelled: string[]): Layer[] {
  const [south, north, centreLon] = [area.getSouth(), area.getNorth(), area.getCenter().lng];
  const positionOf = ({ latitude, longitude }: Airport): LatLon => [latitude, nearestLon(longitude, centreLon)];
  const near = airports.filter(
    (airport) => airport.latitude > south && airport.latitude < north && area.contains(positionOf(airport)),
  );
  const sightings = near.map((airport) => ({ airport, ...map.project(positionOf(airport)) }));
  const enough = map.getZoom() < EVERY_FIELD_ZOOM ? A_FEW : Number.POSITIVE_INFINITY;
  const fields = map.getZoom() > OUTLINE_DETAIL_ZOOM ? near : [];
  return [
    ...fields.flatMap((airport) => fieldGround(airport, positionOf(airport))),
    ...pickLandmarks(sightings, labelled, enough).map((airport) => nameMarker(airport, positionOf(airport))),
  ];
}

/** The airfields around, by their towns: close up, they are all that the outline map has to tell one place from another. */
export function Landmarks({ labelled }: { labelled: readonly string[] }): null {
  const map = useMap();
  const { airports } = useWorldData();
  const codes = labelled.join();
  useEffect(() => {
    if (!map.getPane(PANE)) map.createPane(PANE).style.zIndex = '300';
    const shown = layerGroup().addTo(map);
    let drawn: { zoom: number; area: LatLngBounds } | null = null;
    function draw() {
      const zoom = map.getZoom();
      if (drawn?.zoom === zoom && drawn.area.contains(map.getBounds())) return;
      drawn = { zoom, area: map.getBounds().pad(OVERSCAN) };
      shown.clearLayers();
      if (zoom < FIRST_ZOOM) return;
      for (const landmark of landmarksIn(drawn.area, airports, map, codes.split(','))) shown.addLayer(landmark);
    }
    draw();
    map.on('moveend', draw);
    return () => {
      map.off('moveend', draw);
      shown.remove();
    };
  }, [map, airports, codes]);
  return null;
}
