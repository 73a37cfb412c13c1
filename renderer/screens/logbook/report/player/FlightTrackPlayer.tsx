/*
 * Frames the flown track in a map that can be enlarged, and replays it. The clock of usePlayback
 * yields an elapsed time, indexAtElapsed finds the sample for it, and that sample drives both the
 * aircraft on the map and the readout below. A track of fewer than two samples can't be replayed,
 * so the map stays a still drawing without follow button or controls.
 */
import { Crosshair, Maximize2, Minimize2 } from 'lucide-react';
import { type ReactNode, useState } from 'react';
import { cx } from '#renderer/ui/cx.ts';
import { IconButton } from '#renderer/ui/IconButton.tsx';
import { FlightTrackMap, type FlownTrack } from './FlightTrackMap.tsx';
import { PlaybackControls } from './PlaybackControls.tsx';
import { indexAtElapsed } from './replay.ts';
import { usePlayback } from './usePlayback.ts';

export function FlightTrackPlayer({ mapOverlay, ...flown }: FlownTrack & { mapOverlay: ReactNode }) {
  const { track } = flown;
  // Sets the height of the frame and also serves as the map's size token.
  const [expanded, setExpanded] = useState(false);
  // A drag of the map ends the following, which would otherwise pull the view back to the
  // aircraft.
  const [following, setFollowing] = useState(false);
  // The time from first to last sample; an empty track or a single sample gives 0.
  const playback = usePlayback((track.at(-1)?.ts ?? 0) - (track[0]?.ts ?? 0));
  // Null and not 0 for a short track, since an index of 0 would put the map in replay mode.
  const playbackIdx = track.length >= 2 ? indexAtElapsed(track, playback.elapsedMs) : null;
  const sample = playbackIdx === null ? undefined : track[playbackIdx];

  return (
    <>
      <div
        data-map-frame
        className={cx(
          'night relative isolate overflow-hidden rounded-xl bg-canvas transition-[height] duration-200',
          expanded ? 'h-[70vh]' : 'h-72',
        )}
      >
        <FlightTrackMap
          {...flown}
          playbackIdx={playbackIdx}
          following={following}
          onUserDrag={() => setFollowing(false)}
          sizeToken={expanded}
        />
        {mapOverlay}
        <div data-map-cover className="absolute top-2.5 right-2.5 flex flex-col gap-1.5">
          <MapButton
            label={expanded ? 'Shrink map' : 'Expand map'}
            icon={expanded ? <Minimize2 /> : <Maximize2 />}
            onClick={() => setExpanded(!expanded)}
          />
          {sample && (
            <MapButton
              label={following ? 'Stop following' : 'Follow aircraft'}
              icon={<Crosshair />}
              active={following}
              onClick={() => setFollowing(!following)}
            />
          )}
        </div>
      </div>
      {sample && <PlaybackControls playback={playback} sample={sample} />}
    </>
  );
}

/**
 * The expand button leaves active out and so gets the secondary look.
 */
function MapButton({ active, ...button }: { label: string; icon: ReactNode; active?: boolean; onClick: () => void }) {
  return <IconButton size="sm" variant={active ? 'primary' : 'secondary'} {...button} />;
}
