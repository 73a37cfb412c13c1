import { ChevronDown } from 'lucide-react';
import { type ComponentProps, type RefCallback, useCallback, useState } from 'react';
import { cx } from './cx.ts';
import { scrollingBoxOf } from './scrollingBoxOf.ts';

/** Room for the sign of more, in pixels. */
const SIGN_HEIGHT = 28;

function useOutOfView(): [boolean, RefCallback<Element>] {
  const [outOfView, setOutOfView] = useState(false);
  const watch = useCallback((element: Element) => {
    const observer = new IntersectionObserver((entries) => setOutOfView(!entries.at(-1)?.isIntersecting));
    observer.observe(element);
    return () => observer.disconnect();
  }, []);
  return [outOfView, watch];
}

/** However tall the foot grows, it covers neither the control that has the focus nor what is scrolled into view. */
const keepContentClear: RefCallback<HTMLElement> = (foot) => {
  if (!foot) return;
  const box = scrollingBoxOf(foot);
  let height = Number.NEGATIVE_INFINITY;
  const sizes = new ResizeObserver(() => {
    if (!box || foot.offsetParent === null) return;
    box.style.scrollPaddingBottom = `${foot.offsetHeight + SIGN_HEIGHT}px`;
    const focused = box.querySelector(':focus');
    // A focused dialog that holds the foot is no control: bringing it into view would cut its top.
    if (foot.offsetHeight > height && !foot.matches(':focus-within') && !focused?.contains(foot)) {
      focused?.scrollIntoView({ block: 'nearest' });
    }
    height = foot.offsetHeight;
  });
  sizes.observe(foot);
  return () => sizes.disconnect();
};

/**
 * Ends the content of a scrolling box. It stays in view, and shows that there is more for as long as content lies
 * beneath it. Without children it is that sign alone.
 */
export function PinnedFoot({ className, children, ...rest }: ComponentProps<'div'>) {
  const [hasMore, watchEnd] = useOutOfView();
  return (
    <>
      <div ref={keepContentClear} className={cx('sticky bottom-0 z-10 shrink-0', className)} {...rest}>
        {hasMore && (
          <div
            aria-hidden
            data-more-below
            style={{ height: SIGN_HEIGHT }}
            className="pointer-events-none absolute inset-x-0 bottom-full flex animate-fade-in items-center justify-center bg-linear-to-t from-black/14 to-transparent dark:from-black/50"
          >
            <ChevronDown className="size-5 rounded-full border border-border-strong bg-surface p-0.5 text-strong shadow-paper" />
          </div>
        )}
        {children}
      </div>
      {/* Raised, so that the last few pixels of padding do not count as more. */}
      <div ref={watchEnd} className="relative -top-2 shrink-0" />
    </>
  );
}
