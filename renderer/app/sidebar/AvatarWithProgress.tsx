/*
 * Draws the pilot's picture, or an initial when there is none, inside a ring that fills with
 * progress, with the level as a small badge.
 */
import { clamp } from '#shared/math/rounding.ts';

interface AvatarWithProgressProps {
  avatarSrc: string | null;
  initial: string;
  level: number;
  /** The way to the next level, from 0 to 100. */
  percent: number;
}

/**
 * Shared by the track and the progress arc so that they coincide. The wider stroke of 2.5 reaches
 * 23.25 from the centre, just inside the 48-unit box.
 */
const RING = { cx: 24, cy: 24, r: 22, fill: 'none' };

/**
 * A pathLength of 100 makes dash units equal percent: at 25 the offset is 75 and a quarter shows.
 * Clamping keeps 120 at a full ring.
 */
export function AvatarWithProgress({ avatarSrc, initial, level, percent }: AvatarWithProgressProps) {
  return (
    <span className="relative size-11 shrink-0">
      <svg aria-hidden="true" viewBox="0 0 48 48" className="size-full -rotate-90">
        <circle {...RING} strokeWidth={2} className="stroke-border" />
        <circle
          {...RING}
          pathLength={100}
          strokeWidth={2.5}
          strokeLinecap="round"
          strokeDasharray={100}
          strokeDashoffset={100 - clamp(percent, 0, 100)}
          className="stroke-accent transition-[stroke-dashoffset] duration-700 ease-out"
        />
      </svg>
      <span className="absolute inset-1 grid place-items-center overflow-hidden rounded-full bg-raised font-bold text-accent">
        {avatarSrc ? <img src={avatarSrc} alt="" className="size-full object-cover" /> : initial}
      </span>
      <span className="figure absolute -right-1 -bottom-0.5 min-w-4.5 rounded-full bg-accent px-1 text-center text-2xs leading-4.5 font-bold text-on-accent">
        {level}
      </span>
    </span>
  );
}
