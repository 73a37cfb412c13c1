const STEPS: Partial<Record<string, number>> = { ArrowDown: 1, ArrowUp: -1 };

/** Lets the arrow keys move through the choices of an open menu, and into it from its button or field. */
export function moveByArrows(event: Pick<KeyboardEvent, 'key' | 'preventDefault'>, menu: HTMLElement): void {
  const step = STEPS[event.key];
  const choices = [...menu.querySelectorAll<HTMLElement>('[role=option], [role=menuitem]')];
  if (!step || choices.length === 0) return;
  event.preventDefault();
  const focused = choices.findIndex((choice) => choice.matches(':focus'));
  const entersFromBelow = focused < 0 && step < 0;
  choices.at(entersFromBelow ? -1 : (focused + step) % choices.length)?.focus();
}
