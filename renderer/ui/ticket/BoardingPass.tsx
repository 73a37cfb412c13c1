/*
 * Lays out a ticket card in two parts around a tear line. The upper part holds the heading,
 * status, route and optional figures, and the lower part holds the barcode and an optional footer.
 * It keeps no state: the props alone decide what is drawn, and optional blocks leave no empty
 * wrapper behind. The card clips its overflow, which cuts the tear line's round notches to half
 * circles at the edges.
 */
import type { ReactNode } from 'react';
import { cx } from '../cx.ts';
import { Eyebrow } from '../Eyebrow.tsx';
import { BarcodeStrip } from './BarcodeStrip.tsx';
import { type NotchColor, TearLine } from './Perforation.tsx';
import { type PassEndpoint, RoutingBand } from './RoutingBand.tsx';
import { StatusBadge, type TicketStatus } from './StatusBadge.tsx';

export interface BoardingPassField {
  /**
   * Doubles as the React key, so labels must be unique within one pass.
   */
  label: string;
  value: ReactNode;
}

interface BoardingPassProps {
  origin: PassEndpoint;
  destination: PassEndpoint;
  status?: TicketStatus;
  eyebrow?: string;
  /**
   * The whole grid is left out when this is empty, as it is by default.
   */
  dataGrid?: readonly BoardingPassField[];
  bodyExtra?: ReactNode;
  /**
   * Seeds the bars and is printed beneath them. Without it the strip shows its fixed stripes and
   * no caption.
   */
  barcodeId?: string;
  /**
   * Sits outside the block that a cramped panel hides, so its content stays on show there. Without
   * a footer the barcode block takes over the bottom padding.
   */
  footer?: ReactNode;
  /**
   * Should name the ground behind the pass. Left undefined, it falls to the tear line's own
   * default, canvas.
   */
  notchColor?: NotchColor;
  className?: string;
}

/** Needs about 340 px of width for its two codes. In a cramped panel it gives up its barcode and never a figure. */
export function BoardingPass({
  origin,
  destination,
  status = 'available',
  eyebrow = 'BOARDING PASS',
  dataGrid = [],
  bodyExtra,
  barcodeId,
  footer,
  notchColor,
  className,
}: BoardingPassProps) {
  return (
    // Toasts rise above the whole pass or, where there is no room for that, above its foot.
    <div
      data-clear-of-toasts
      className={cx(
        '@container shrink-0 overflow-clip rounded-2xl bg-surface shadow-lifted inset-ring inset-ring-border',
        className,
      )}
    >
      <div className="px-6 pt-6 pb-5 cramped:px-4 cramped:py-3">
        <div className="mb-5 flex items-center justify-between gap-3 cramped:mb-1.5">
          <Eyebrow className="truncate tracking-[0.22em] text-accent">{eyebrow}</Eyebrow>
          <StatusBadge status={status} />
        </div>
        <RoutingBand origin={origin} destination={destination} size="xl" />
        {dataGrid.length > 0 && (
          <dl className="mt-6 grid grid-cols-2 gap-x-5 gap-y-4 @md:grid-cols-3 cramped:mt-2.5 cramped:gap-x-3 cramped:gap-y-1.5">
            {dataGrid.map(({ label, value }) => (
              <div key={label} className="min-w-0">
                <Eyebrow as="dt" className="text-3xs">
                  {label}
                </Eyebrow>
                <dd className="figure mt-0.5 text-lead font-bold text-strong cramped:mt-0">{value}</dd>
              </div>
            ))}
          </dl>
        )}
        {bodyExtra && <div className="mt-5 cramped:mt-2">{bodyExtra}</div>}
      </div>
      <TearLine notchColor={notchColor} />
      <div className={cx('flex flex-col gap-3 px-6 pt-4 cramped:hidden', !footer && 'pb-6')}>
        <BarcodeStrip seed={barcodeId} />
        {barcodeId && <div className="figure text-center text-2xs tracking-[0.25em] text-faint">{barcodeId}</div>}
      </div>
      {footer && (
        <div data-clear-of-toasts className="px-6 pt-3 pb-5 cramped:px-4 cramped:pb-3">
          {footer}
        </div>
      )}
    </div>
  );
}
