import { AxeBuilder } from '@axe-core/playwright';
import { expect, type Page } from '@playwright/test';

/** Contrast is measured as drawn, so use it with reduced motion or once the page has come to rest. */
export async function expectAccessible(page: Page): Promise<void> {
  // Most of an audit's time would go into describing the nodes that pass, and carrying that to a second tab.
  const audit = new AxeBuilder({ page }).setLegacyMode().options({ resultTypes: ['violations'] });
  expect((await audit.analyze()).violations).toEqual([]);
}
