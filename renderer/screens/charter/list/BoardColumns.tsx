import { ArrowDown } from 'lucide-react';
import { type ReactNode, useRef } from 'react';
import { Button } from '#renderer/ui/Button.tsx';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import type { JobTerms } from '#shared/flights/flightContract.ts';

interface BoardColumnsProps {
  selected: JobTerms | null;
  detail: ReactNode;
  dataTour?: string;
  /** The list. */
  children: ReactNode;
}

/**
 * A list beside the detail of its selected job. Where the page is too narrow for both, the detail lies under the list,
 * and a bar that stays in view leads there.
 */
export function BoardColumns({ selected, detail, dataTour, children }: BoardColumnsProps) {
  const detailRef = useRef<HTMLDivElement>(null);

  function goToDetail() {
    detailRef.current?.scrollIntoView({ block: 'start' });
    detailRef.current?.focus({ preventScroll: true });
  }

  return (
    <div
      data-tour={dataTour}
      className="flex flex-col gap-4 short:gap-3 @board/charter:min-h-0 @board/charter:flex-1 @board/charter:flex-row"
    >
      {/* The margin keeps a row that takes the focus out from under the bar. */}
      <div className="flex min-w-0 flex-col gap-2 @max-board/charter:h-[calc(100vh-7rem)] @max-board/charter:**:scroll-mb-15 @board/charter:flex-1">
        {children}
        {selected && (
          // On a strip of the page's ground, or slivers of the list would show beneath it.
          <div data-clear-of-toasts className="sticky bottom-0 z-2 bg-canvas pb-2 @board/charter:hidden">
            <div className="night on-passport flex items-center gap-3 rounded-xl bg-passport py-1.5 pr-1.5 pl-4 shadow-lifted">
              <Eyebrow tone="accent">Selected</Eyebrow>
              <span className="figure mr-auto font-bold text-strong">
                {selected.departureIcao} → {selected.arrivalIcao}
              </span>
              <Button size="sm" variant="primary" iconAfter={<ArrowDown />} onClick={goToDetail}>
                Review job
              </Button>
            </div>
          </div>
        )}
      </div>
      <div
        ref={detailRef}
        tabIndex={-1}
        className="shrink-0 scroll-mt-4 outline-none @max-board/charter:h-92 @board/charter:min-h-0 @board/charter:w-[clamp(340px,100cqw-820px,560px)]"
      >
        {detail}
      </div>
    </div>
  );
}
