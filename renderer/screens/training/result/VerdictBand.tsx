/*
 * Opens the result dialog with a band that states the verdict in large type. The frame is shared
 * by both outcomes; `passed` switches the glow, the colour of the wings and the wording, and the
 * text for a fail comes from failHeadline.
 */
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { PassportBand } from '#renderer/ui/page/PassportBand.tsx';
import type { CheckrideVerdict } from '#shared/ratings/checkrideVerdict.ts';
import { failHeadline } from './verdictWording.ts';
import { Wings } from './Wings.tsx';

export function VerdictBand({ outcome }: { outcome: CheckrideVerdict }) {
  // The glow behind the text has a negative z-index. The `isolate` class on the content keeps it
  // within that layer, as it could otherwise slip behind the band's own background and vanish. The
  // wings and their lines draw in the current text colour, so a single class recolours them
  // together.
  const { passed } = outcome;
  return (
    <PassportBand
      plane="sm"
      className="px-8 py-6"
      contentClassName="isolate flex flex-col items-center gap-2 text-center"
    >
      {passed && (
        <span aria-hidden className="absolute -top-40 -z-1 size-80 rounded-full bg-passport-braid/20 blur-3xl" />
      )}
      <Eyebrow tone="accent" className="flex items-center gap-3">
        <span aria-hidden className="h-px w-5 bg-current" />
        Check ride complete
        <span aria-hidden className="h-px w-5 bg-current" />
      </Eyebrow>
      <div aria-hidden className={cx('flex items-center gap-4', passed ? 'text-passport-braid' : 'text-faint')}>
        <span className="h-px w-28 bg-linear-to-l from-current" />
        <Wings />
        <span className="h-px w-28 bg-linear-to-r from-current" />
      </div>
      <h2 className="text-4xl font-bold tracking-tight">{passed ? 'You passed.' : 'Not this time.'}</h2>
      <p className="max-w-xl text-muted">
        {passed
          ? 'The examiner has signed you off. Your type rating is entered in your licence and takes effect immediately.'
          : failHeadline(outcome)}
      </p>
    </PassportBand>
  );
}
