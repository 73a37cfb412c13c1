import { expect, type Page } from '@playwright/test';
import type { ViewId } from '#shared/navigation.ts';

const WORLD_VIEWS: readonly ViewId[] = ['airports', 'airlines', 'aircraft'];

export function sidebarEntry(page: Page, view: ViewId) {
  if (view === 'career') return page.getByRole('button', { name: 'Open pilot profile' });
  return page.locator(`[data-tour="nav-${view}"]`);
}

/** Goes to a view by the sidebar, and waits until it has replaced the one before. */
export async function openView(page: Page, view: ViewId): Promise<void> {
  if (WORLD_VIEWS.includes(view)) await page.getByRole('button', { name: 'World', exact: true }).click();
  await sidebarEntry(page, view).click();
  await expect(page.locator(`[data-view="${view}"]`)).toBeVisible();
}
