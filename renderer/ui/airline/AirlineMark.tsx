import { findAirlineLogo } from '../art/logos.ts';
import { cx } from '../cx.ts';
import { textColorOn } from './brand.ts';

interface AirlineMarkProps {
  icao: string;
  /** Shown when the airline has no logo. */
  letters?: string;
  /** The ground of the letters; the accent when null. */
  color: string | null;
  /** Gives the size. */
  className: string;
}

/** An airline's logo, or its letters on its own colour. Decorative: the name always stands beside it. */
export function AirlineMark({ icao, letters = icao, color, className }: AirlineMarkProps) {
  const logo = findAirlineLogo(icao);
  if (logo) {
    return (
      <img src={logo} alt="" className={cx('shrink-0 border bg-white object-contain p-1', className, 'rounded-xl')} />
    );
  }
  return (
    <span
      aria-hidden
      data-letters={letters}
      style={color ? { background: color, color: textColorOn(color) } : undefined}
      className={cx(
        'figure grid shrink-0 place-items-center rounded-xl bg-accent font-bold tracking-wide text-on-accent inset-ring inset-ring-white/15 before:content-[attr(data-letters)]',
        className,
      )}
    />
  );
}
