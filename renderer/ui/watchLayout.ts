/** Calls back, at most once a frame, after anything that can move an element. Returns the way to stop. */
export function watchLayout(onFrame: () => void): () => void {
  let frame = 0;
  const schedule = () => {
    cancelAnimationFrame(frame);
    frame = requestAnimationFrame(onFrame);
  };
  const listening = new AbortController();
  // A page slides into place as it opens, so its elements settle only when that animation ends.
  for (const event of ['resize', 'scroll', 'animationend']) {
    window.addEventListener(event, schedule, { capture: true, passive: true, signal: listening.signal });
  }
  const sizes = new ResizeObserver(schedule);
  sizes.observe(document.body);
  const elements = new MutationObserver(schedule);
  elements.observe(document.body, { childList: true, subtree: true });

  return () => {
    cancelAnimationFrame(frame);
    listening.abort();
    sizes.disconnect();
    elements.disconnect();
  };
}
