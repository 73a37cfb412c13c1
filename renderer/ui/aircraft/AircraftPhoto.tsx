import { Plane } from 'lucide-react';
import { findAircraftImage } from '../art/aircraftPictures.ts';
import { cx } from '../cx.ts';

/** A type's picture, cropped to the size that `className` gives; a plane outline where there is none. */
export function AircraftPhoto({ code, className }: { code: string | null; className: string }) {
  const picture = code && findAircraftImage(code);
  return (
    <div className={cx('relative overflow-hidden bg-raised', className)}>
      {picture ? (
        <img src={picture} alt="" className="absolute inset-0 size-full object-cover" />
      ) : (
        <Plane strokeWidth={0.75} className="absolute inset-0 m-auto size-2/5 text-faint" />
      )}
    </div>
  );
}
