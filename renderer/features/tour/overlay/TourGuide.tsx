/*
 * Draws the guide's portrait in a round or rounded frame, or a plane icon when no picture is found
 * for the name.
 */
import { Plane } from 'lucide-react';
import { portraitFor } from '#renderer/ui/art/guidePortrait.ts';
import { cx } from '#renderer/ui/cx.ts';

const SHAPES = { circle: 'rounded-full', rounded: 'rounded-2xl' };

interface TourGuideProps {
  portrait: string;
  /** Pixels. */
  size: number;
  shape: keyof typeof SHAPES;
}

export function TourGuide({ portrait, size, shape }: TourGuideProps) {
  const src = portraitFor(portrait);
  // The green dot sits outside the clipped frame, or `overflow-hidden` would cut it off. The
  // fallback icon scales with the frame: 64 pixels give 26.88.
  return (
    <div aria-hidden className="relative shrink-0" style={{ width: size, height: size }}>
      <div className={cx('grid size-full place-items-center overflow-hidden bg-passport', SHAPES[shape])}>
        {src ? (
          <img src={src} alt="" className="size-full object-cover" />
        ) : (
          <Plane size={size * 0.42} className="text-passport-accent" />
        )}
      </div>
      <span className="absolute -right-0.5 -bottom-0.5 size-3.5 rounded-full border-2 border-surface bg-success" />
    </div>
  );
}
