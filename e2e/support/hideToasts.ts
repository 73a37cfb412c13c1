import type { Page } from '@playwright/test';

/**
 * From the next load of the page on. Mail arrives by chance, and its toast would cover the corner where the boards
 * keep their main button, or answer to the name of a control.
 */
export async function hideToasts(page: Page): Promise<void> {
  await page.addInitScript(() => {
    const sheet = new CSSStyleSheet();
    sheet.replaceSync('[aria-label="Notifications"][aria-live] { display: none }');
    document.adoptedStyleSheets = [sheet];
  });
}
