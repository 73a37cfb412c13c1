import { type ComponentProps, type KeyboardEvent, useLayoutEffect, useRef } from 'react';

const STEPS: Record<string, number> = {
  ArrowUp: -1,
  ArrowDown: 1,
  PageUp: -10,
  PageDown: 10,
  Home: Number.NEGATIVE_INFINITY,
  End: Number.POSITIVE_INFINITY,
};

const controlsOf = (list: HTMLElement) => [...list.querySelectorAll<HTMLElement>(':is(button, input):enabled')];

function chooseTabStop(list: HTMLElement): void {
  const controls = controlsOf(list);
  const stop =
    list.querySelector(':focus') ?? list.querySelector('[aria-pressed="true"], [aria-current="true"]') ?? controls[0];
  for (const control of controls) control.tabIndex = control === stop ? 0 : -1;
}

function moveFocus(event: KeyboardEvent<HTMLElement>): void {
  const step = STEPS[event.key];
  if (step === undefined) return;
  event.preventDefault();
  const controls = controlsOf(event.currentTarget);
  const from = controls.findIndex((control) => control.matches(':focus'));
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
