/*
 * Places an aircraft icon on the map, picked by category, turned to its heading and shaded by its
 * altitude. The shadow filter sits on the outer box and the rotation on the inner one, so the
 * shadow falls down the screen whatever the heading.
 */
import { memo } from 'react';
import type { AircraftCategory } from '#shared/aircraft/aircraftType.ts';
import type { LatLon } from '#shared/geo/greatCirclePath.ts';
import { MapMarker } from '../layers/MapMarker.tsx';
import { aircraftIconVariant, altitudeShadow } from './aircraftIcon.ts';
import { NATIVE_VIEWBOX, type Silhouette } from './silhouettes.ts';

/**
 * Silhouettes count x from the centre line, so both halves move by 300 to the middle of the 600
 * wide view box. The second is flipped before it moves: a point at x 40 is drawn at 340 and at
 * 260.
 */
const HALVES = ['translate(300)', 'translate(300) scale(-1 1)'];

interface AircraftMarkerProps {
  position: LatLon;
  /** True. */
  headingDeg: number;
  category: AircraftCategory | null;
  /** Lengthens the shadow; without it the shadow is that of the ground. */
  altitudeFt?: number;
}

/** The player's aircraft on a map. It takes no pointer input. */
export function AircraftMarker({ position, headingDeg, category, altitudeFt = 0 }: AircraftMarkerProps) {
  const variant = aircraftIconVariant(category);
  const { offsetX, offsetY, blur, opacity } = altitudeShadow(altitudeFt);
  return (
    <MapMarker position={position} zIndexOffset={1000}>
      <div
        role="img"
        aria-label="Your aircraft"
        style={{ filter: `drop-shadow(${offsetX}px ${offsetY}px ${blur}px rgb(0 0 0 / ${opacity}))` }}
      >
        <div className="p-0.5" style={{ width: variant.size, height: variant.size, rotate: `${headingDeg}deg` }}>
          <Glyph variant={variant} />
        </div>
      </div>
    </MapMarker>
  );
}

/**
 * A category yields the same `variant` object on each render, so the paths are not drawn again
 * when just position, heading or altitude changes.
 */
const Glyph = memo(function Glyph({ variant }: { variant: Silhouette }) {
  return (
    <svg aria-hidden="true" viewBox={NATIVE_VIEWBOX} className="size-full fill-(--flown)">
      {HALVES.map((transform) => (
        <g key={transform} transform={transform}>
          {variant.halfShapes.map((shape) => (
            <path key={shape} d={shape} />
          ))}
        </g>
      ))}
    </svg>
  );
});
