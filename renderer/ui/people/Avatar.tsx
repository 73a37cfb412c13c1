import { Plane } from 'lucide-react';
import type { ReactNode } from 'react';
import { type CrewFace, crewPortrait } from '../art/crewPortraits.ts';
import { type PilotFace, pilotAvatarSrc } from '../art/pilotAvatars.ts';
import { cx } from '../cx.ts';
import { crewColor, crewInitials } from './initials.ts';

const SIZES = {
  sm: 'size-9 rounded-[10px] text-mini',
  md: 'size-10 rounded-xl text-note',
  lg: 'size-16 rounded-2xl text-lg',
};

/**
 * The wrappers pass these on untouched, so the defaults are set in one place, the frame.
 */
interface AvatarLook {
  size?: keyof typeof SIZES;
  shape?: 'round' | 'squircle';
  className?: string;
}

/** A face beside a name, hence hidden from assistive technology. `fallback` stands in when there is no picture. */
export function Avatar({
  src,
  fallback,
  size = 'sm',
  shape = 'squircle',
  className,
}: AvatarLook & { src: string | null; fallback?: ReactNode }) {
  return (
    <span
      aria-hidden
      className={cx(
        'inline-grid shrink-0 place-items-center overflow-hidden bg-raised font-bold text-muted',
        SIZES[size],
        shape === 'round' && 'rounded-full',
        className,
      )}
    >
      {src ? (
        <img src={src} alt="" loading="lazy" draggable={false} className="size-full min-h-0 object-cover" />
      ) : (
        fallback
      )}
    </span>
  );
}

/**
 * The initials are painted by CSS from a data attribute, so they are not text in the document.
 * Their background follows `avatarSeed`, not the name.
 */
export function CrewAvatar({ member, ...look }: AvatarLook & { member: CrewFace }) {
  const initials = (
    <span
      data-initials={crewInitials(member.name)}
      className="grid size-full place-items-center text-white before:content-[attr(data-initials)]"
      style={{ backgroundColor: crewColor(member.avatarSeed) }}
    />
  );
  return <Avatar src={crewPortrait(member)} fallback={initials} {...look} />;
}

/**
 * A null pilot gives a null source and so the plane, as does a pilot for whom no picture is found.
 */
export function PilotAvatar({ pilot, ...look }: AvatarLook & { pilot: PilotFace | null }) {
  const plane = (
    <span className="grid size-full place-items-center bg-accent text-on-accent">
      <Plane className="size-[45%]" />
    </span>
  );
  return <Avatar src={pilot && pilotAvatarSrc(pilot)} fallback={plane} {...look} />;
}
