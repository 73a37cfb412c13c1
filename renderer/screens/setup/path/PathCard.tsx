/*
 * Draws one career offer as a selectable card, in a full or a compact form. Both forms share the
 * band with icon, tagline, title and check mark; only the full one adds the details below. The
 * full card has no rows of its own but borrows those of the parent grid, so it depends on the
 * caller laying out five. Spacing hangs on the --pad variable, which the card sets and the parts
 * inside it inherit.
 */
import { useFormat } from '#renderer/format/useFormat.ts';
import { CheckMark } from '#renderer/ui/CheckMark.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { ChoiceCard } from '#renderer/ui/form/ChoiceCard.tsx';
import { IconTile } from '#renderer/ui/IconTile.tsx';
import { PassportBand } from '#renderer/ui/page/PassportBand.tsx';
import { TONE_TEXT } from '#renderer/ui/tone.ts';
import type { PathOffer } from './careerPaths.ts';

/**
 * Only null turns into words. A cash of 0 is still formatted as a sum, which a plain truthiness
 * test would get wrong.
 */
function Cash({ offer, className }: { offer: PathOffer; className: string }) {
  const { currency } = useFormat();
  return (
    <span className={cx('figure font-bold whitespace-nowrap', TONE_TEXT[offer.cashTone], className)}>
      {offer.cash === null ? 'Per career' : currency(offer.cash)}
    </span>
  );
}

/**
 * Used twice on a full card, in the band and at the foot, with the short: classes showing one or
 * the other by window height.
 */
function CashLine({
  offer,
  className,
  figureClassName,
}: {
  offer: PathOffer;
  className: string;
  /**
   * Styles the amount alone, as className goes to the row around it.
   */
  figureClassName: string;
}) {
  return (
    <div className={cx('flex flex-wrap items-baseline gap-x-3', className)}>
      <Eyebrow className="tracking-wider">{offer.cashLabel}</Eyebrow>
      <Cash offer={offer} className={figureClassName} />
    </div>
  );
}

/** Four rows of the cards' common grid, so that like lines up with like across the cards. */
function PathDetails({ offer }: { offer: PathOffer }) {
  // A fragment, not a wrapper, because each of the four children must be a direct grid item to
  // land in a row of its own. With the band that makes five, the number the card spans. An extra
  // element here would need another row in both PathCard and CareerPathStep.
  return (
    <>
      <p className="px-(--pad) pt-(--pad) leading-relaxed text-body">{offer.description}</p>
      <div className="m-(--pad) divide-y border-t">
        {Object.entries(offer.points).map(([label, value]) => (
          <div key={label} className="grid grid-cols-[4.75rem_1fr] items-baseline gap-2 py-2.5">
            <Eyebrow className="tracking-wider">{label}</Eyebrow>
            <span className="font-medium text-strong">{value}</span>
          </div>
        ))}
      </div>
      <div className="px-(--pad) pb-(--pad)">
        <Eyebrow tone="accent">Pick this for</Eyebrow>
        <p className="mt-1.5 leading-relaxed text-muted">{offer.bestFor}</p>
      </div>
      <CashLine
        offer={offer}
        className="justify-between border-t border-dashed border-tear px-(--pad) py-4 short:hidden"
        figureClassName="text-sm xl:text-xl"
      />
    </>
  );
}

interface PathCardProps {
  offer: PathOffer;
  /**
   * True drops the details and moves the cash up beside the title.
   */
  compact: boolean;
  selected: boolean;
  onClick: () => void;
}

/**
 * A full card spans five parent rows through a subgrid, so the tallest description among the cards
 * sets the height of that row for all of them. A compact card leaves that out and is only as tall
 * as its band. The band is a size container: when it is narrow, whatever the window's width, the
 * icon goes and the tagline shrinks.
 */
export function PathCard({ offer, compact, selected, onClick }: PathCardProps) {
  return (
    <ChoiceCard
      selected={selected}
      onClick={onClick}
      className={cx(
        'grid overflow-hidden rounded-2xl bg-surface p-0 text-note shadow-paper [--pad:--spacing(4)] xl:text-sm xl:[--pad:--spacing(6)]',
        !compact && 'row-span-5 grid-rows-subgrid',
        selected && 'ring-2 ring-accent inset-ring-0',
      )}
    >
      <PassportBand
        className={cx('@container px-(--pad)', compact ? 'py-4' : 'grid items-end py-(--pad)')}
        plane={compact ? undefined : 'md'}
        contentClassName="flex items-center gap-3"
      >
        <IconTile icon={<offer.Icon />} className="@max-2xs:hidden" />
        <div className="min-w-0 flex-1">
          <Eyebrow
            tone="accent"
            className="tracking-wider whitespace-nowrap @max-2xs:text-3xs @max-2xs:tracking-normal"
          >
            {offer.tagline}
          </Eyebrow>
          <div className="mt-0.5 flex flex-wrap items-baseline justify-between gap-x-3">
            <span className={cx('font-bold tracking-tight text-strong', compact ? 'text-lg' : 'text-xl xl:text-2xl')}>
              {offer.title}
            </span>
            {compact && <Cash offer={offer} className="text-note @max-2xs:w-full" />}
          </div>
          {/* In a low window the foot of a full card is out of sight while it is chosen. */}
          {!compact && (
            <CashLine offer={offer} className="mt-1 hidden @max-2xs:flex-col short:flex" figureClassName="text-note" />
          )}
        </div>
        <CheckMark on={selected} />
      </PassportBand>
      {!compact && <PathDetails offer={offer} />}
    </ChoiceCard>
  );
}
