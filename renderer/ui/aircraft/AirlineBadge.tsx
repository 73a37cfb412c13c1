/*
 * Shows an airline's logo on a small tile, or its code in tinted letters when there is no logo.
 */
import { findAirlineLogo } from '../art/logos.ts';
import { cx } from '../cx.ts';

const SIZE_CLASSES = { sm: 'size-7', md: 'size-10', lg: 'size-12' };
const FALLBACK_TEXT_CLASSES = { sm: 'text-3xs', md: 'text-xs', lg: 'text-mini' };

interface AirlineBadgeProps {
  icao: string;
  size?: keyof typeof SIZE_CLASSES;
  /** Looked up by the code when not given; null forces the lettered form. */
  logoSrc?: string | null;
  className?: string;
}

/**
 * The default applies to undefined alone, so a null from the caller skips the lookup and leads to
 * the letters.
 */
export function AirlineBadge({ icao, size = 'md', logoSrc = findAirlineLogo(icao), className }: AirlineBadgeProps) {
  const tile = cx('inline-grid shrink-0 place-items-center rounded-md', SIZE_CLASSES[size]);
  if (logoSrc)
    return <img src={logoSrc} alt="" className={cx(tile, 'border bg-white object-contain p-0.5', className)} />;
  // The lettered form needs its own text size for each tile size, to fit the code.
  return (
    <span
      className={cx(
        tile,
        'figure bg-accent/15 font-semibold tracking-wider text-accent dark:text-accent-bright inset-ring inset-ring-accent/30',
        FALLBACK_TEXT_CLASSES[size],
        className,
      )}
    >
      {icao}
    </span>
  );
}
