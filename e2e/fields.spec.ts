/*
 * Tries the form controls, tooltips and lists of the gallery page with real typing, dragging,
 * scrolling and focus changes. A test opens the section it needs on a freshly loaded page, acts on
 * it, and checks texts, states or measured positions. Where something moves or loads, the check is
 * repeated until it holds, because a single measurement could catch it halfway. Positions are in
 * CSS pixels, counted from the corner of the viewport.
 */
import type { Locator, Page } from '@playwright/test';

import { expect, test } from './support/test';

// The copy test reads the clipboard back, which the browser allows only with these permissions,
// and the labels looked for are English.
test.use({ language: 'en', permissions: ['clipboard-read', 'clipboard-write'] });

async function openSection(page: Page, name: string) {
  await page.goto('/gallery');
  // Without the exact match a name would also find a tab whose label merely contains it.
  await page.getByRole('tab', { name, exact: true }).click();
}

/**
 * The box is null for an element that is not visible. The callers read its properties straight
 * away, so the test then stops with an error.
 */
const boxOf = async (element: Locator) => (await element.boundingBox())!;

test('an amount takes digits and one point, and is cut when editing ends', async ({ page }) => {
  await openSection(page, 'Inputs');
  const amount = page.getByRole('textbox', { name: 'BTC amount' });
  await expect(amount).toHaveAttribute('inputmode', 'decimal');

  // The minus, the point before any digit and the letter are dropped, the first comma becomes the
  // point, and the later separators are dropped: 1, 3, point, 5, 7.
  await amount.pressSequentially('-.1e3,5.,7');
  await expect(amount).toHaveValue('13.57');
  // A text set in one go is refused as a whole if it doesn't fit, so the old value stays and is
  // not replaced by 13.
  await amount.fill('1e3');
  await expect(amount).toHaveValue('13.57');

  // As a pasted text may be.
  await amount.fill(' 0,000000059 ');
  await amount.blur();
  await expect(amount).toHaveValue('0.00000005');
});

test('the rounding hint shows only while its field has the focus', async ({ page }) => {
  await openSection(page, 'Inputs');
  const hint = page.getByText('The amount must be a multiple of 100, rounded down');
  await page.getByRole('textbox', { name: 'ZIZ amount' }).focus();
  await expect(hint).toBeVisible();
  await page.getByRole('textbox', { name: 'BTC amount' }).focus();
  await expect(hint).toBeHidden();
});

test('an input field counts what is left, and copies though it is disabled', async ({ page }) => {
  await openSection(page, 'Inputs');
  await expect(page.getByText('70 characters left')).toBeVisible();
  await page.getByRole('button', { name: 'Focus the comment' }).click();
  await expect(page.getByRole('textbox', { name: 'Comment' })).toBeFocused();
  await page.keyboard.type('abc');
  await expect(page.getByText('67 characters left')).toBeVisible();

  const signature = page.getByRole('textbox', { name: 'Signature' });
  await expect(signature).toBeDisabled();
  await page.getByRole('button', { name: 'Copy' }).first().click();
  await expect(page.getByTestId('toast')).toHaveText('Copied to clipboard successfully');
  expect(await page.evaluate('navigator.clipboard.readText()')).toBe(await signature.inputValue());
});

test('a picker searches by letters, tells 0 from no value, and opens afresh', async ({ page }) => {
  await openSection(page, 'Choices');
  const field = page.getByRole('button', { name: 'Country' });
  const panel = page.getByRole('dialog');
  const search = page.getByRole('textbox', { name: 'Search' });
  await expect(field).toContainText('Gabon');

  await field.click();
  await search.click();
  const top = async () => (await search.boundingBox())?.y;
  const topBefore = (await top())!;
  // Only the letters stay, and "ab" is found anywhere in a name whatever its case: in Gabon and in
  // Arabia.
  await search.pressSequentially('a1b.');
  await expect(search).toHaveValue('ab');
  await expect(panel.getByRole('radio')).toHaveText([/Gabon/, /Saudi Arabia/]);
  // The shorter list must not move the search field under the user's finger; with 0 digits the
  // check allows less than half a pixel.
  expect(await top()).toBeCloseTo(topBefore, 0);
  await page.getByRole('button', { name: 'Close' }).click();

  await field.click();
  await expect(search).toHaveValue('');
  await expect(panel.getByRole('radio')).toHaveCount(6);
  // All is a choice of its own: the field names it, and it is the ticked entry when the panel
  // opens again.
  await page.getByRole('radio', { name: 'All', exact: true }).press('Space');
  await expect(field).toContainText('Any country');
  await field.click();
  await expect(panel.getByRole('radio', { checked: true })).toContainText('All');
});

test('a payment method is ticked whole, partly, and not at all', async ({ page }) => {
  await openSection(page, 'Choices');
  await page.getByRole('button', { name: 'Payment methods' }).click();
  const sheet = page.getByRole('dialog');
  const box = (name: string) => sheet.getByRole('checkbox', { name });
  // An empty name matches any chip. As the name checks below accept a single element only, they
  // also prove that just one chip is left.
  const chip = (name: string) => sheet.getByRole('button', { name: `Delete ${name}` });

  await sheet.getByRole('button', { name: 'Bank transfer (2)' }).click();
  await box('Domestic').click();
  await expect(box('Bank transfer')).toHaveAttribute('aria-checked', 'mixed');
  // With both parts ticked, one chip for the whole method replaces those of its parts; unticking
  // Domestic brings back the chip of the part that remains.
  await box('International').click();
  await expect(chip('')).toHaveAccessibleName('Delete Bank transfer');
  await box('Domestic').click();
  await expect(chip('')).toHaveAccessibleName('Delete International');

  await box('Cash').press('Space');
  // Bank transfer is only partly ticked here, through International. The click clears it instead
  // of completing it, so Cash alone remains.
  await box('Bank transfer').click();
  await expect(chip('')).toHaveAccessibleName('Delete Cash');
  await chip('Cash').click();
  await expect(box('Cash')).not.toBeChecked();
});

test('the keyboard comes back to the payment field after the first choice', async ({ page }) => {
  await openSection(page, 'Choices');
  const field = page.getByRole('button', { name: 'Payment methods' });
  await field.press('Enter');
  await page.getByRole('checkbox', { name: 'Cash' }).press('Space');
  await page.keyboard.press('Escape');
  await expect(field).toHaveText('...');
  // The sheet had taken the focus for its checkbox, so the field must get it back once Escape has
  // closed the sheet.
  await expect(field).toBeFocused();
});

test('a low field is hit on 44 points, also on a small phone', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await openSection(page, 'Inputs');
  expect((await boxOf(page.getByRole('textbox', { name: 'BTC amount' }))).height).toBeGreaterThanOrEqual(44);
});

test('no text of 300 letters without a blank leaves the screen', async ({ page }) => {
  await page.goto('/gallery');
  for (const name of ['Buttons', 'Inputs', 'Choices', 'Hints and rows', 'Notices', 'Coins']) {
    await page.getByRole('tab', { name }).click();
    // The pattern is 6 letters times 50, so 300 without a blank. Collecting the matches does not
    // wait for them, and with none the loop would pass without measuring anything, hence the check
    // for an empty list.
    const texts = await page.getByText(/^(Wallet){50}$/).all();
    expect(texts, name).not.toHaveLength(0);
    for (const text of texts) expect((await boxOf(text)).width, name).toBeLessThan(414);
  }
});

test('a tooltip stays in the frame of a wide window, and closes without the sheet under it', async ({ page }) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await openSection(page, 'Hints and rows');
  await page.getByRole('button', { name: 'In a sheet' }).click();
  const sheet = page.getByRole('dialog', { name: 'Tooltips' });
  await sheet.getByRole('button', { name: 'More information' }).last().click();

  const bubble = page.getByRole('tooltip');
  // The bubble is measured only once it has fully faded in.
  await expect(bubble).toHaveCSS('opacity', '1');
  const [frame, { x, width }] = [await boxOf(page.locator('#root')), await boxOf(bubble)];
  // The right edge stops 8 pixels inside the app's frame, which need not reach the edge of the
  // 1,280 pixel window.
  expect(x + width).toBeCloseTo(frame.x + frame.width - 8, 0);

  // The last backdrop is the tooltip's; pressing it must leave the sheet below open.
  await page.getByTestId('backdrop').last().click();
  await expect(bubble).toBeHidden();
  await expect(sheet).toBeVisible();
});

test('a list loads the next page near its end, and reloads by its button', async ({ page }) => {
  await openSection(page, 'Lists');
  await page.getByText('Row 1', { exact: true }).click();
  await page.getByRole('button', { name: 'Reload' }).click();
  await expect(page.getByText('Taps: 1')).toBeHidden();

  // The wheel acts on what lies under the pointer, so the pointer has to be over the list first.
  await page.getByTestId('list').hover();
  // Each round scrolls a little further and looks only briefly, so that the next scroll follows
  // soon if the row has not come yet.
  await expect(async () => {
    await page.mouse.wheel(0, 400);
    await expect(page.getByText('Row 21')).toBeVisible({ timeout: 200 });
  }).toPass();
});

test('a page that failed is asked for again only when the user comes back to the end', async ({ page }) => {
  await openSection(page, 'Lists');
  await page.getByRole('tab', { name: 'Failing pages' }).click();
  const scrollUntil = (distance: number, target: Locator) =>
    expect(async () => {
      await page.mouse.wheel(0, distance);
      await expect(target).toBeInViewport({ timeout: 200 });
    }).toPass();
  await page.getByTestId('list').hover();

  await scrollUntil(400, page.getByText('Failures: 1'));
  // Longer than a further load would take.
  await page.waitForTimeout(2000);
  await expect(page.getByText('Failures: 1')).toBeVisible();

  // Going back to the first row leaves the end of the list; only the return to it may cause the
  // second attempt.
  await scrollUntil(-400, page.getByText('Row 1', { exact: true }));
  await scrollUntil(400, page.getByText('Failures: 2'));
});

test('of a thousand rows only the one whose record changed is drawn again', async ({ page }) => {
  await openSection(page, '1,000 rows');
  await expect(page.getByText('Row 30')).toBeAttached();
  await page.getByText('Row 3', { exact: true }).click();
  await expect(page.getByText('Taps: 1')).toBeVisible();

  const drawn = await page.evaluate<number[]>('drawnRows');
  // The filter keeps each drawing of a row after its first: drawings 1, 2, 3, 3 would leave 3. The
  // result thus says that row 3 was drawn exactly twice and the others no more than once.
  expect(drawn.filter((id, index) => drawn.indexOf(id) !== index)).toEqual([3]);
});

test.describe('a swipe row', () => {
  // The index is resolved at each use, so after a deletion the same locator points to the row that
  // has moved up.
  const rowAt = (page: Page, index: number) => page.getByTestId('swipe-row').nth(index);
  const shiftOf = async (row: Locator) =>
    Math.round((await boxOf(row)).x - (await boxOf(row.getByRole('button', { name: 'Row' }))).x);

  async function drag(row: Locator, by: number) {
    const { mouse } = row.page();
    const { x, y } = await boxOf(row);
    await mouse.move(x + 200, y + 30);
    await mouse.down();
    // Several small moves give the gesture a path to follow, where a single jump might not count
    // as a drag.
    await mouse.move(x + 200 + by, y + 30, { steps: 8 });
    await mouse.up();
  }

  test('opens by a drag that is no tap, one at a time, and shuts when the list scrolls', async ({ page }) => {
    await openSection(page, 'Swipe list');
    const [first, second] = [rowAt(page, 0), rowAt(page, 1)];

    await drag(first, -150);
    // The drag goes 150 pixels, but the row comes to rest at 128.
    await expect.poll(() => shiftOf(first)).toBe(128);
    await drag(second, -150);
    await expect.poll(() => shiftOf(first)).toBe(0);
    await expect(page.getByText('Taps: 1')).toHaveCount(0);
    await second.getByRole('button', { name: 'Delete' }).click();
    // Row 3 has moved up into the place of the deleted row and must not take over its open state.
    await expect(second).toContainText('Row 3');
    expect(await shiftOf(second)).toBe(0);

    await second.getByText('Row 3').click();
    await expect(second).toContainText('Taps: 1');
    await drag(second, -150);
    await expect.poll(() => shiftOf(second)).toBe(128);
    await page.mouse.wheel(0, 20);
    await expect.poll(() => shiftOf(second)).toBe(0);
  });

  test('opens for the keyboard and at its edge for the mouse, also after the gestures failed to load once', async ({
    page,
  }) => {
    // Only the first request for the gestures fails. The route must be set before the section
    // opens, or that request could slip past it.
    await page.route('**/gestureKit*', (route) => route.abort(), { times: 1 });
    await openSection(page, 'Swipe list');
    const row = rowAt(page, 0);

    // Tab moves the focus from the row to the first button behind it, which opens the row. The
    // next Tab reaches the button that deletes, so Row 2 becomes the first row.
    await row.getByRole('button', { name: 'Row' }).press('Tab');
    await expect.poll(() => shiftOf(row)).toBe(128);
    await page.keyboard.press('Tab');
    await page.keyboard.press('Enter');
    await expect(row).toContainText('Row 2');

    await row.hover();
    // Force skips the check that nothing covers the grip. Moving the pointer away to the corner
    // afterwards must shut the row.
    await row.getByTestId('swipe-grip').hover({ force: true });
    await expect.poll(() => shiftOf(row)).toBe(128);
    await page.mouse.move(0, 0);
    await expect.poll(() => shiftOf(row)).toBe(0);
  });
});
