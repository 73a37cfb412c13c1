import { expect, type Page } from '@playwright/test';

/** Opens the filter dropdown whose button now reads `shown`, and picks an option from it. */
export async function pickFilter(page: Page, shown: string, option: string): Promise<void> {
  const main = page.getByRole('main');
  await main.getByRole('button', { name: shown, exact: true, expanded: false }).click();
  await main.getByRole('listbox').getByRole('option', { name: option, exact: true }).click();
  await expect(main.getByRole('listbox')).toBeHidden();
}
