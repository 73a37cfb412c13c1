import type { ComponentProps } from 'react';
import { cx } from '../cx.ts';

interface PageProps extends ComponentProps<'div'> {
  /** The page takes exactly the view's height and its own lists scroll; otherwise the whole page scrolls. */
  fill?: boolean;
}

/** The outermost element of a screen: its margins, its greatest width and the space between its blocks. */
export function Page({ fill = false, className, children, ...rest }: PageProps) {
  return (
    <div className="relative h-full min-h-0 flex-1 overflow-y-auto" {...rest}>
      <div
        className={cx(
          'mx-auto flex w-full max-w-[1600px] flex-col gap-5 p-5 xl:p-7 short:gap-3 short:p-4 low:gap-2.5 low:py-3',
          fill ? 'h-full min-h-130' : '*:shrink-0',
          className,
        )}
      >
        {children}
      </div>
    </div>
  );
}
