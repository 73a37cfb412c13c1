/*
 * Draws a rank as a shoulder board made of styled spans and one small SVG. The parts stack
 * downwards as stars, wing, thin stripe and bars, pushed to the bottom of the board. To assistive
 * technology the whole is a single image with one label.
 */
import type { Insignia } from '#shared/pilot/ranks.ts';
import { cx } from '../cx.ts';
import { insigniaLabel } from './insigniaLabel.ts';

/**
 * More bars than this are not drawn: 5 gives 4. At size `sm` four bars and their three gaps take 4
 * × 2.5 + 3 × 2.5 = 17.5 of the board's 35 pixels.
 */
const MAX_BARS = 4;

const SIZES = {
  sm: {
    board: 'h-[35px] w-5 rounded-[3px] px-[2.5px] pt-[1.5px] pb-1',
    bars: 'gap-[2.5px]',
    bar: 'h-[2.5px]',
    thin: 'h-px',
    emblem: 'mb-0.5 gap-[1.5px]',
    wing: 'h-[4.5px]',
    stars: 'gap-0.5',
    star: 'size-[2.5px]',
  },
  md: {
    board: 'h-[47px] w-[30px] rounded-[5px] px-1 pt-0.5 pb-1.5',
    bars: 'gap-[3.5px]',
    bar: 'h-[3.5px]',
    thin: 'h-[1.5px]',
    emblem: 'mb-[2.5px] gap-0.5',
    wing: 'h-1.5',
    stars: 'gap-[3px]',
    star: 'size-[3.5px]',
  },
};

/**
 * Shared by stars, thin stripe and bars, so all of them shine alike.
 */
const BRAID = {
  background:
    'linear-gradient(var(--braid-dark), var(--braid-light) 34%, var(--passport-braid) 64%, var(--braid-dark))',
};

const BOARD = {
  background:
    'linear-gradient(158deg, color-mix(in srgb, var(--passport), white 18%), var(--passport) 52%, color-mix(in srgb, var(--passport), black 14%))',
  boxShadow:
    'inset 0 1px rgb(255 255 255 / 0.18), inset 0 0 0 1px rgb(255 255 255 / 0.08), 0 1px 2px rgb(4 10 20 / 0.3)',
};

/**
 * Turns a count into list items that serve as React keys: 3 gives 1, 2, 3, and 0 gives none.
 */
const ordinals = (count: number) => Array.from({ length: count }, (_, index) => index + 1);

interface RankInsigniaProps {
  insignia: Insignia;
  size?: keyof typeof SIZES;
  className?: string;
}

/** A shoulder board, its braid stacked from the bottom edge upwards. */
export function RankInsignia({ insignia, size = 'sm', className }: RankInsigniaProps) {
  const { bars, thin, wing, stars } = insignia;
  const measures = SIZES[size];
  // Made from the insignia as given, before the bars are capped.
  const label = insigniaLabel(insignia);
  return (
    <span
      role="img"
      aria-label={label}
      title={label}
      className={cx('inline-flex shrink-0 flex-col justify-end', measures.board, className)}
      style={BOARD}
    >
      {(wing || stars > 0) && (
        <span className={cx('flex flex-col', measures.emblem)}>
          <span className={cx('flex justify-center', measures.stars)}>
            {ordinals(stars).map((star) => (
              <span key={star} className={cx('rotate-45', measures.star)} style={BRAID} />
            ))}
          </span>
          {wing && <CommandWing className={measures.wing} />}
        </span>
      )}
      <span className={cx('flex flex-col', measures.bars)}>
        {thin && <span className={cx('mx-auto w-3/4', measures.thin)} style={BRAID} />}
        {ordinals(Math.min(bars, MAX_BARS)).map((bar) => (
          <span key={bar} className={measures.bar} style={BRAID} />
        ))}
      </span>
    </span>
  );
}

/**
 * The drawing stretches to the board's width and the given height, without keeping its
 * proportions. Both paths share the outer arc; the second is thinner and lies on top as a light
 * rim.
 */
function CommandWing({ className }: { className: string }) {
  return (
    <svg aria-hidden="true" viewBox="0 0 24 9" preserveAspectRatio="none" className={cx('w-full', className)}>
      <path d="M0.6 8.6Q12 -2.2 23.4 8.6H20.4Q12 1.6 3.6 8.6Z" className="fill-passport-braid" />
      <path d="M0.6 8.6Q12 -2.2 23.4 8.6H22.4Q12 0 1.6 8.6Z" className="fill-braid-light" />
    </svg>
  );
}
