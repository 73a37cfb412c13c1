/*
 * Shows a small picture of an aircraft type, falling back to the maker's logo and then to a plane
 * icon.
 */
import { Plane } from 'lucide-react';
import { findAircraftThumb } from '../art/aircraftPictures.ts';
import { findManufacturerLogo } from '../art/logos.ts';
import { cx } from '../cx.ts';
import { useNearView } from '../useNearView.ts';

const SIZES = { sm: 'h-9 w-14', md: 'h-10 w-16', lg: 'h-14 w-20' };

interface AircraftThumbnailProps {
  /** Empty for the maker's logo alone. */
  code: string;
  manufacturer: string;
  size?: keyof typeof SIZES;
  className?: string;
}

export function AircraftThumbnail({ code, manufacturer, size = 'md', className }: AircraftThumbnailProps) {
  // All four outcomes share this tile, so the row keeps its size when the placeholder gives way.
  const tile = cx('shrink-0 rounded-md border border-border/60 bg-raised/60', SIZES[size]);
  // A list holds up to 164 of these, and each picture is drawn when it is first asked for.
  const [isNear, watch] = useNearView();
  // The placeholder carries the ref that reports when it nears view. Without a code there is no
  // picture to put off, so the wait is skipped. The hook runs above this return, as hooks must on
  // each render.
  if (code && !isNear) return <span ref={watch} className={cx(tile, 'block', className)} />;

  const picture = findAircraftThumb(code);
  if (picture) return <img src={picture} alt="" className={cx(tile, 'object-cover', className)} />;

  const logo = findManufacturerLogo(manufacturer);
  if (logo) return <img src={logo} alt="" className={cx(tile, 'bg-white object-contain p-1', className)} />;

  return (
    <span className={cx(tile, 'inline-grid place-items-center bg-accent/8 text-accent', className)}>
      <Plane size={20} strokeWidth={1.5} />
    </span>
  );
}
