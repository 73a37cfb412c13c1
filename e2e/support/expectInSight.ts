import { expect, type Locator } from '@playwright/test';

/** Without any scrolling, from top to bottom, and under no footer or toast: `toBeInViewport` cannot tell that. */
export async function expectInSight(locator: Locator): Promise<void> {
  const inSight = () =>
    locator.evaluate((element) => {
      const { left, width, top, bottom } = element.getBoundingClientRect();
      return [top + 2, bottom - 2].every((y) => element.contains(document.elementFromPoint(left + width / 2, y)));
    });
  await expect.poll(inSight, { message: `${locator} is in sight` }).toBe(true);
}
