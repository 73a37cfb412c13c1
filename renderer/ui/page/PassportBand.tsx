/*
 * Draws a coloured band with two optional decorations, a grid and a large glyph, behind its
 * content. Both ignore the pointer and are hidden from assistive technology.
 */
import type { ComponentProps } from 'react';
import { cx } from '../cx.ts';

const TONE = { passport: 'bg-passport', danger: 'bg-danger-strong' };

/**
 * One pixel of faint white, then transparent for the rest of the tile; the texture uses it once
 * downwards and once across.
 */
const GRID_LINE = 'rgb(255 255 255 / 0.05) 1px, transparent 1px';
const GRID_TEXTURE = `linear-gradient(${GRID_LINE}), linear-gradient(90deg, ${GRID_LINE})`;

/** Pixels. */
const PLANE_SIZE = { sm: 130, md: 150, lg: 170 };

interface PassportBandProps extends ComponentProps<'div'> {
  tone?: keyof typeof TONE;
  grid?: boolean;
  gridSize?: number;
  /**
   * Sets the glyph's size and also switches it on: without it, `glyph` has no effect.
   */
  plane?: keyof typeof PLANE_SIZE;
  glyph?: string;
  contentClassName?: string;
}

/** The navy band. Inside it the colour roles take the band's inks, so widgets and role classes work as anywhere. */
export function PassportBand({
  tone = 'passport',
  grid = true,
  gridSize = 30,
  plane,
  glyph = '✈',
  className,
  contentClassName,
  children,
  ...rest
}: PassportBandProps) {
  // The grid starts at -1px, which hides the first lines beyond the top and left edges; with a
  // `gridSize` of 30 the next show 29px in.
  return (
    <div className={cx('night on-passport relative overflow-hidden text-body', TONE[tone], className)} {...rest}>
      {grid && (
        <div
          aria-hidden
          className="pointer-events-none absolute inset-0"
          style={{
            backgroundImage: GRID_TEXTURE,
            backgroundSize: `${gridSize}px ${gridSize}px`,
            backgroundPosition: '-1px -1px',
          }}
        />
      )}
      {plane && (
        <div
          aria-hidden
          data-glyph={glyph}
          className="pointer-events-none absolute -top-8 right-6 leading-none whitespace-nowrap text-passport-accent/10 select-none [font-variant-emoji:text] before:content-[attr(data-glyph)]"
          style={{ fontSize: PLANE_SIZE[plane] }}
        />
      )}
      <div className={cx('relative', contentClassName)}>{children}</div>
    </div>
  );
}
