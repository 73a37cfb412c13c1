/*
 * Draws a flight's track on a map, either as a still picture or with the aircraft at the sample a
 * replay has reached. plotTrack turns samples and airports into map positions, and the lines,
 * dots, labels and framing are all laid out from that one result. The whole track is drawn as a
 * thin line, and Travelled lays a bolder one over the part already flown. The replay index and the
 * follow state belong to the owner, who hears of a drag through a callback.
 */
import { memo, useMemo } from 'react';
import { flightLevelAt } from '#renderer/screens/logbook/readings.ts';
import { AircraftMarker } from '#renderer/ui/map/aircraft/AircraftMarker.tsx';
import { BaseMapTiles } from '#renderer/ui/map/BaseMapTiles.tsx';
import { DragWatcher, FitBounds, FollowController } from '#renderer/ui/map/controllers.ts';
import { MapLabels } from '#renderer/ui/map/labels/MapLabels.tsx';
import { MapDot } from '#renderer/ui/map/layers/MapDot.ts';
import { MapLine } from '#renderer/ui/map/layers/MapLine.ts';
import { MapView } from '#renderer/ui/map/MapView.tsx';
import type { MapStyle } from '#renderer/ui/map/mapStyle.ts';
import { CenteredMessage } from '#renderer/ui/status/CenteredMessage.tsx';
import type { AircraftCategory } from '#shared/aircraft/aircraftType.ts';
import type { TrackPoint } from '#shared/flights/track.ts';
import type { Airport } from '#shared/geo/airport.ts';
import type { LatLon } from '#shared/geo/greatCirclePath.ts';
import { plotTrack } from './replay.ts';

/**
 * What the flight itself gives the map, apart from the state of a replay. A null airport loses its
 * dot and label, and the planned line, which needs both ends, goes with it.
 */
export interface FlownTrack {
  departure: Airport | null;
  arrival: Airport | null;
  track: readonly TrackPoint[];
  style: MapStyle;
  aircraftCategory: AircraftCategory | null;
}

interface FlightTrackMapProps extends FlownTrack {
  /** The sample under the aircraft; null for a still drawing. */
  playbackIdx: number | null;
  /**
   * Takes effect only while the replay has a position to follow.
   */
  following: boolean;
  onUserDrag: () => void;
  /** A change says that the player has resized the map, and frames the track again. */
  sizeToken: unknown;
}

export function FlightTrackMap(props: FlightTrackMapProps) {
  const { departure, arrival, track, style, aircraftCategory, playbackIdx, following, onUserDrag, sizeToken } = props;
  // A running replay renders this component on every frame, while the plot depends only on the
  // flight. The memo also keeps positions the same array between frames; a new one each time would
  // defeat the memo on Travelled.
  const { positions, from, to, planned, peak, bounds } = useMemo(
    () => plotTrack(track, departure, arrival),
    [track, departure, arrival],
  );
  const labels = useMemo(() => [...labelOf(departure, from), ...labelOf(arrival, to)], [departure, from, arrival, to]);
  // A new object when the bounds or the size token change and the same one otherwise, so the
  // progress of the replay doesn't alter the key.
  const refitKey = useMemo(() => ({ bounds, sizeToken }), [bounds, sizeToken]);
  // Stands below the hooks because React needs them to run on every render. Bounds are empty only
  // without samples and without either airport; airports alone still give a map.
  if (bounds.length === 0) return <CenteredMessage className="h-full">No track recorded</CenteredMessage>;
  // The peak is marked only in a still drawing. indexOf compares by identity, so this relies on
  // highestSample handing back an element of the track itself; its index then fits positions,
  // which run parallel to the track.
  const peakPosition = peak && playbackIdx === null && positions[track.indexOf(peak)];
  return (
    <MapView label="Ground track" className="size-full">
      <BaseMapTiles style={style} labelled={labels.map(({ text }) => text)} />
      <FitBounds bounds={bounds} refitKey={refitKey} />
      {planned && <MapLine positions={planned} ink="text-faint" weight={1.5} opacity={0.6} dashed="4 6" />}
      <MapLine positions={positions} ink="flown" weight={2} opacity={0.7} />
      <Travelled
        track={track}
        positions={positions}
        index={playbackIdx}
        category={aircraftCategory}
        following={following}
      />
      {from && <RoutePoint position={from} />}
      {to && <RoutePoint position={to} />}
      <MapLabels labels={labels} clearOf={positions.length > 1 ? positions : (planned ?? undefined)} withAircraft />
      {peakPosition && (
        <MapDot
          position={peakPosition}
          radius={4}
          ink="flown"
          fill="braid-light"
          fillOpacity={1}
          tooltip={`${flightLevelAt(peak.altFt)} · ${peak.iasKt} kt`}
        />
      )}
      <DragWatcher onUserDrag={onUserDrag} />
    </MapView>
  );
}

/**
 * A null index stands for the still drawing: the whole line is bright, and there is neither an
 * aircraft nor anything to follow.
 */
interface TravelledProps {
  track: readonly TrackPoint[];
  positions: LatLon[];
  index: number | null;
  category: AircraftCategory | null;
  following: boolean;
}

/** The bright part of the track with the aircraft at its head; drawn again only when the replay reaches a new sample. */
const Travelled = memo(function Travelled({ track, positions, index, category, following }: TravelledProps) {
  // Keeps at least two points, so that there is a line to draw from the start: index 0 and index 1
  // both take the first two positions, index 2 takes three.
  const line = index === null ? positions : positions.slice(0, Math.max(2, index + 1));
  const sample = index === null ? undefined : track[index];
  const position = index === null ? undefined : positions[index];
  return (
    <>
      <MapLine positions={line} ink="flown" weight={3.5} opacity={1} />
      {sample && position && <AircraftMarker position={position} headingDeg={sample.hdgDeg} category={category} />}
      {following && position && <FollowController lat={position[0]} lon={position[1]} />}
    </>
  );
});

/**
 * Gives a list of one label or none, so that the caller can spread both airports into one array
 * without filtering out nulls.
 */
function labelOf(airport: Airport | null, position: LatLon | null) {
  return airport && position ? [{ position, text: airport.icao }] : [];
}

function RoutePoint({ position }: { position: LatLon }) {
  return <MapDot position={position} radius={6} ink="beacon-ring" fill="beacon" fillOpacity={1} />;
}
