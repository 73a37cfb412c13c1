/*
 * Takes one career through buying, renaming, ferrying and selling aircraft, and compares the
 * change in the pilot's balance with the price shown on the page. The steps build on each other
 * and must keep their order: the first buys PH-VLA, the second adds another aircraft, the third
 * adds PH-OLD, and the later ones rename, move and sell the first. The last step leaves the fleet
 * and checks what the encyclopaedia remembers.
 */
import type { Locator } from '@playwright/test';
import { expectAccessible } from './support/expectAccessible.ts';
import { openView } from './support/openView.ts';
import { startCareer } from './support/startCareer.ts';
import { expect, test } from './support/test.ts';

/**
 * Drops everything but the digits, so "You pay $412,000" becomes 412000 and an empty text becomes
 * 0. Signs are lost and any other digit in the element would be joined on, so the locator must
 * hold one whole amount and no other number.
 */
async function quotedPrice(quote: Locator): Promise<number> {
  return Number((await quote.innerText()).replace(/\D/g, ''));
}

test('a pilot buys new and used, renames, ferries and sells, each at the quoted price', async ({ app, page }) => {
  await app.launch({ development: true });
  await startCareer(app);
  await app.call((api) => api.pilot.adjustMoney(5_000_000));
  const balance = () => app.call(async (api) => (await api.pilot.get())?.money ?? 0);
  const dialog = page.getByRole('dialog');
  // Playwright applies `exact` to strings and ignores it for regular expressions, so
  // `button(/^Confirm/)` still matches a label that goes on with a price.
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true });
  // The step up to the parent takes in the amount that stands beside the label.
  const youPay = dialog.getByText('You pay').locator('..');

  // Clicks and waits until the balance has fallen by the amount. A negative amount stands for
  // income: with 1,000 before and -300 as the amount, 1,300 is expected. Callers read the quote
  // while building the arguments, so the price is the one shown before the click.
  async function expectPayment(amount: number, confirm: Locator): Promise<void> {
    const before = await balance();
    await confirm.click();
    await expect.poll(balance).toBe(before - amount);
  }

  await test.step('the showroom sells only what the pilot is rated for', async () => {
    await openView(page, 'fleet');
    await button('Cessna Citation Mustang').click();
    await expect(button('Need type rating')).toBeDisabled();
    await page.keyboard.press('Escape');
    // The second click of the pair may arrive when the dialog is already open, and the dialog must
    // survive it for "Buy new" to be found.
    await button('Cessna 172 Skyhawk').dblclick();
    await button('Buy new').click();
    await expect(dialog).toContainText(/You take it over at KDFW.*A ferry to you at EHAM costs \$[\d,]+ more\./);
    await dialog.getByLabel('Tail number').fill('ph');
    await expect(dialog.getByRole('alert')).toHaveText('Too short, need at least 3 characters');
    await expect(button('Confirm purchase')).toBeDisabled();
    // Typed in lower case, the registration must come back in capitals on the aircraft's button
    // below.
    await dialog.getByLabel('Tail number').fill('ph-vla');
    await expectPayment(await quotedPrice(youPay), button('Confirm purchase'));
    await expect(button('Cessna 172 Skyhawk, PH-VLA')).toBeVisible();
  });

  await test.step('a purchase that ends later leaves the dialog alone that is open by then', async () => {
    await app.call(async ({ aircraftShop }) => {
      // The original function is kept before it is replaced, otherwise the replacement would call
      // itself. The page's next purchase then hangs until the event is sent; after that the
      // promise stays resolved, and later purchases pass straight through.
      const { buyNew } = aircraftShop;
      const released = new Promise((resolve) => addEventListener('release-purchase', resolve, { once: true }));
      aircraftShop.buyNew = (choice) => released.then(() => buyNew(choice));
    });
    await button(/^Showroom/).click();
    await button('Cessna 172 Skyhawk').click();
    await button('Buy new').click();
    await button('Confirm purchase').click();
    // The dialog is closed while its purchase is still pending, and another aircraft's dialog is
    // opened before the release. BAY 02 proves that the purchase went through, and "Need type
    // rating" that the newer dialog stayed open.
    await page.keyboard.press('Escape');
    await expect(button('Cessna 172 Skyhawk')).toBeFocused();
    await button('Cessna Citation Mustang').click();
    await page.evaluate(() => dispatchEvent(new Event('release-purchase')));
    await expect(page.getByText('BAY 02')).toBeVisible();
    await expect(button('Need type rating')).toBeVisible();
    await page.keyboard.press('Escape');
  });

  await test.step('a refused used purchase keeps its dialog', async () => {
    await button(/^Used market/).click();
    await button('Refresh now').click();
    await expect(button('Refresh now')).toBeEnabled();
    // One of 35 years has lost all the value that it can, so it shows no wear.
    const listings = page.getByRole('region', { name: 'Listings' }).locator('div:has(> button)');
    // The choice matters later: the ferry step opens this same aircraft and looks for its wear
    // row.
    await listings.filter({ hasNotText: '35.0y' }).first().getByRole('button').click();
    await expectAccessible(page);
    // The second half of a double click on "Buy used", wherever the window's size makes it land.
    await button('Buy used').click();
    await button('Confirm purchase').hover();
    // With a click count of 2 the press reaches the page as the second half of a double click, at
    // the place where `hover` left the pointer. It must not confirm the purchase, so the dialog
    // still has to be there afterwards.
    await page.mouse.down({ clickCount: 2 });
    await page.mouse.up({ clickCount: 2 });
    await expect(dialog).toContainText(/It stands at \w{4} · /);
    await dialog.getByLabel('Aircraft name').fill('Old Faithful');
    // The first aircraft already has this registration, so the purchase is refused. Only the tail
    // number is changed for the second attempt, which relies on the dialog having stayed open.
    await dialog.getByLabel('Tail number').fill('PH-VLA');
    await button('Confirm purchase').click();
    await expect(dialog.getByRole('alert')).toHaveText(
      'Another aircraft in your fleet already uses that registration.',
    );
    await expectAccessible(page);
    await dialog.getByLabel('Tail number').fill('PH-OLD');
    await expectPayment(await quotedPrice(youPay), button('Confirm purchase'));
    await expect(page.getByText('BAY 03')).toBeVisible();
    await expectAccessible(page);
  });

  await test.step('a refused rename says why under its own editor', async () => {
    await button('Cessna 172 Skyhawk, PH-VLA').click();
    await button('Edit registration').click();
    const field = dialog.getByRole('textbox', { name: 'Registration' });
    // This registration now belongs to the used aircraft, so the rename must fail and leave the
    // focus in the field for another try.
    await field.fill('ph-old');
    await field.press('Enter');
    await expect(dialog.locator('form').getByRole('alert')).toContainText('already uses that registration');
    await expect(field).toBeFocused();
    await expectAccessible(page);
    await field.fill('ph-new');
    await button('Save').click();
    await expect(dialog.getByText('PH-NEW')).toBeVisible();
    await button('Edit name').click();
    await dialog.getByLabel('Nickname').fill('Blue Heron');
    await page.keyboard.press('Enter');
    await expect(dialog.getByRole('heading', { name: 'Blue Heron' })).toBeVisible();
  });

  await test.step('a ferry moves the aircraft, and a sale closes its dialog', async () => {
    await button('Move').click();
    await dialog.getByRole('searchbox').fill('rotterdam');
    await button(/^EHRD/).click();
    // The price is part of the button's own label, so one locator serves both as quote and as
    // confirmation.
    await expectPayment(await quotedPrice(button(/^Hire crew/)), button(/^Hire crew/));
    await expect(dialog.getByText('Currently parked at').locator('..')).toContainText('EHRD');
    // A double click must not go through to the sale: "Confirm" has to be there afterwards with
    // its price. The minus sign in the next line turns the payment check into one for income.
    await button('Sell aircraft').dblclick();
    await expectPayment(-(await quotedPrice(button(/^Confirm/))), button(/^Confirm/));
    await expect(dialog).toHaveCount(0);
    await expect(page.getByText('BAY 03')).toHaveCount(0);
    await button('Old Faithful, PH-OLD').click();
    await expect(dialog).toContainText('Time-based wear−$0');
    await page.keyboard.press('Escape');
  });

  await test.step('the encyclopaedia keeps its section across variants, and its type across visits', async () => {
    await openView(page, 'aircraft');
    // The blanks and the lower case are deliberate input: the search must still narrow the list to
    // one family.
    await page.getByRole('searchbox', { name: 'Search families' }).fill(' b738 ');
    await expect(page.getByText(/^1 \/ \d+ families$/)).toBeVisible();
    await page.getByRole('region', { name: 'Aircraft families' }).getByRole('button', { name: /737/ }).click();
    await button(/^04 Power/).click();
    await button('B738').click();
    // Section 04 was opened before the variant was changed and is not opened again, so finding its
    // content shows that the section was kept.
    await expect(page.getByText('Powerplant B').locator('..')).toContainText('CFM56-7B');
    await expectAccessible(page);
    await button(/^05 Capacity/).click();
    // The words run together because toContainText reads the text content, which puts nothing
    // between neighbouring elements. The two classes add up: 20 + 142 = 162.
    await expect(page.getByRole('main')).toContainText('two-class layout162 seatsBUSINESS · 20ECONOMY · 142');
    await button(/^06 Manufacturer/).click();
    await expect(page.getByRole('main')).toContainText(/airliner builder.*Founded1916.*Employees170,000/);
    // The reload clears what the page held in memory, so the 737-800 can be showing again only if
    // the choice was stored.
    await app.reload();
    await openView(page, 'aircraft');
    await expect(page.getByRole('heading', { name: 'Boeing 737-800' })).toBeVisible();
    await expect(page.getByText('7,123')).toBeVisible();
  });
});
