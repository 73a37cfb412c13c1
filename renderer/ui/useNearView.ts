import { type RefCallback, useCallback, useState } from 'react';

/** Turns true, for good, once the element given the ref has been scrolled into or near the window. */
export function useNearView(startsNear = false): [isNear: boolean, watch: RefCallback<Element>] {
  const [isNear, setIsNear] = useState(startsNear);
  const watch = useCallback((element: Element) => {
    const observer = new IntersectionObserver(
      (entries) => {
        if (entries.some(({ isIntersecting }) => isIntersecting)) setIsNear(true);
      },
      { scrollMargin: '200px' },
    );
    observer.observe(element);
    return () => observer.disconnect();
  }, []);
  return [isNear, watch];
}
