/*
 * Shows a maker on a bordered tile in one of three sizes.
 */
import { findManufacturerLogo } from '../art/logos.ts';
import { cx } from '../cx.ts';

/**
 * The text size matters to the initial alone; a logo is fitted inside the tile by object-contain.
 */
const SIZES = { sm: 'size-7 rounded-lg text-xs', md: 'size-11 rounded-xl text-lg', lg: 'size-14 rounded-xl text-2xl' };

/** A maker's logo, or else its initial. Decorative: the name stands beside it. */
export function ManufacturerBadge({ name, size = 'md' }: { name: string; size?: keyof typeof SIZES }) {
  const tile = cx('inline-grid shrink-0 place-items-center border', SIZES[size]);
  const logo = findManufacturerLogo(name);
  if (logo) return <img src={logo} alt="" className={cx(tile, 'bg-white object-contain p-1')} />;
  // An empty name gives an empty tile, since charAt returns an empty string there.
  return (
    <span aria-hidden className={cx(tile, 'bg-raised font-bold text-muted')}>
      {name.charAt(0).toUpperCase()}
    </span>
  );
}
