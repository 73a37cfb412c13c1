import { type ComponentProps, type KeyboardEvent, useLayoutEffect, useRef } from 'react';

const STEPS: Record<string, number> = {
  ArrowUp: -1,
  ArrowDown: 1,
  PageUp: -10,
  PageDown: 10,
  Home: Number.NEGATIVE_INFINITY,
  End: Number.POSITIVE_INFINITY,
};

/** A row's further buttons: Tab leads from the row to them, and the arrow keys pass them by. */
const EXTRAS = '[data-row-extras] button';

const controlsOf = (list: HTMLElement) => [
  ...list.querySelectorAll<HTMLElement>(`:is(button, input):enabled:not(${EXTRAS})`),
];

/** The control that has the focus, or whose row has it. */
function currentOf(list: HTMLElement, controls: readonly HTMLElement[]): HTMLElement | undefined {
  const focused = list.querySelector<HTMLElement>(':focus');
  if (!focused || controls.includes(focused)) return focused ?? undefined;
  return controls.find((control) => control.closest('li') === focused.closest('li'));
}

function chooseTabStop(list: HTMLElement): void {
  const controls = controlsOf(list);
  const stop =
    currentOf(list, controls) ??
    controls.find((control) => control.matches('[aria-pressed="true"], [aria-current="true"]')) ??
    controls[0];
  for (const control of controls) control.tabIndex = control === stop ? 0 : -1;
  const row = stop?.closest('li');
  for (const extra of list.querySelectorAll<HTMLElement>(EXTRAS)) extra.tabIndex = row?.contains(extra) ? 0 : -1;
}

function moveFocus(event: KeyboardEvent<HTMLElement>): void {
  const step = STEPS[event.key];
  if (step === undefined) return;
  event.preventDefault();
  const controls = controlsOf(event.currentTarget);
  const current = currentOf(event.currentTarget, controls);
  const from = current ? controls.indexOf(current) : -1;
  controls[Math.min(Math.max(from + step, 0), controls.length - 1)]?.focus();
}

/** A long list of buttons or checkboxes that is one stop of the Tab key; the arrow keys move within it. */
export function PickList(props: ComponentProps<'ul'>) {
  const listRef = useRef<HTMLUListElement>(null);
  useLayoutEffect(() => {
    if (listRef.current) chooseTabStop(listRef.current);
  });
  return <ul ref={listRef} onFocus={(event) => chooseTabStop(event.currentTarget)} onKeyDown={moveFocus} {...props} />;
}
