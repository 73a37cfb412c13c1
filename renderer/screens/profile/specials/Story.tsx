/*
 * Tells the story of a special charter in pictures and text: the client's request, and next to it
 * the thanks that followed, if there are any. The route id selects both the images and the thanks
 * letter. Without a letter the second picture and second text are dropped and the grid falls back
 * to one column.
 */
import { useFormat } from '#renderer/format/useFormat.ts';
import { findSpecialImage } from '#renderer/ui/art/specialScenes.ts';
import { cx } from '#renderer/ui/cx.ts';
import { DialogBody } from '#renderer/ui/dialog/DialogBody.tsx';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import type { Tone } from '#renderer/ui/tone.ts';
import type { SpecialRoute } from '#shared/flights/specials/specialRoute.ts';
import { specialThanksFor } from '#shared/flights/specials/specialThanksFor.ts';

/** What the client asked for, beside what came back afterwards. */
export function Story({ route, firstFlownAt }: { route: SpecialRoute; firstFlownAt: number }) {
  const { date } = useFormat();
  // This one value decides the column count, the second plate and the second chapter, so the three
  // have to keep testing it together.
  const letter = specialThanksFor(route.id);
  const leg = `${route.depIcao} to ${route.arrIcao}`;

  // The grid fills row by row, so the order of the children matters: both plates come first and
  // the two chapters land beneath them, each under its own picture. With a single column the
  // request is simply followed by its text.
  return (
    <DialogBody className={cx('grid', letter && 'grid-cols-2')}>
      <Plate
        src={findSpecialImage(route.id, 'request')}
        label="What they sent"
        stamp="The request"
        alt={`${leg}, before the flight`}
      />
      {letter && (
        <Plate
          src={findSpecialImage(route.id, 'thanks')}
          label="What came back"
          stamp={date(firstFlownAt)}
          alt={`${leg}, after the flight`}
        />
      )}
      <Chapter heading={route.client} body={route.body} tone="neutral" />
      {letter && <Chapter heading={letter.subject} body={letter.body} tone="accent" />}
    </DialogBody>
  );
}

/**
 * The placeholder has the same aspect ratio as a real image, so a plate without a picture keeps
 * its height and the texts below stay level. The label and stamp are shown in either case.
 */
function Plate({ src, label, stamp, alt }: { src: string | null; label: string; stamp: string; alt: string }) {
  return (
    <figure className="overflow-hidden rounded-xl border bg-raised/60">
      <figcaption className="flex justify-between gap-2 border-b px-3 py-2 *:tracking-wider">
        <Eyebrow as="span" tone="neutral">
          {label}
        </Eyebrow>
        <Eyebrow as="span">{stamp}</Eyebrow>
      </figcaption>
      {src ? (
        <img src={src} alt={alt} className="aspect-video w-full object-cover" />
      ) : (
        <div className="grid aspect-video place-items-center text-xs text-subtle">No photograph</div>
      )}
    </figure>
  );
}

/**
 * The heading is an h3 in the given tone: neutral for the request, accent for the thanks.
 */
function Chapter({ heading, body, tone }: { heading: string; body: string; tone: Tone }) {
  return (
    <div>
      <Eyebrow as="h3" tone={tone}>
        {heading}
      </Eyebrow>
      <p className="mt-1.5 text-note leading-relaxed">{body}</p>
    </div>
  );
}
