import type { Page } from '@playwright/test';

import { button, tapAgain, tapThrice } from './support/controls';
import { expect, test } from './support/test';

const dialog = (page: Page, name: string) => page.getByRole('dialog', { name, exact: true });
const tapBackdrop = (page: Page) =>
  page
    .getByTestId('backdrop')
    .last()
    .click({ position: { x: 20, y: 20 } });

async function openGallery(page: Page, section: string) {
  await page.goto('/gallery');
  await page.getByRole('tab', { name: section }).click();
}

test.describe('windows', () => {
  test.beforeEach(({ page }) => openGallery(page, 'Windows'));

  const waysToClose = {
    Escape: (page: Page) => page.keyboard.press('Escape'),
    'the backdrop': tapBackdrop,
    'the back button': (page: Page) => page.evaluate('history.back()'),
  };

  for (const [way, close] of Object.entries(waysToClose)) {
    test(`${way} closes a sheet, but not a locked one, and never the screen`, async ({ page }) => {
      await button(page, 'Sheet').click();
      await dialog(page, 'Sheet').getByText('Opened on Gallery').click();
      await page.getByRole('textbox', { name: 'Note' }).click();
      await close(page);
      await expect(dialog(page, 'Sheet')).toBeHidden();

      await button(page, 'Locked sheet').click();
      await expect(dialog(page, 'Locked sheet')).toBeFocused();
      await expect(button(page, 'Close')).toBeHidden();
      await close(page);
      // A sheet that had begun to close would take no tap.
      await button(page, 'OK').click();
      await expect(dialog(page, 'Locked sheet')).toBeHidden();
      await expect(button(page, 'Two at once')).toBeVisible();
    });
  }

  test('a double tap opens a window and does nothing to it', async ({ page }) => {
    await button(page, 'Question').dblclick();
    await button(page, 'Delete').click();
    await expect(dialog(page, 'Question')).toBeHidden();
    await tapAgain(button(page, 'Question'), 2);
    await expect(dialog(page, 'Question')).toBeVisible();
  });

  test('the further taps of an impatient finger hit nothing behind a closing window', async ({ page }) => {
    // Of this height, the page has a button of its own behind the one of the window.
    await page.setViewportSize({ width: 414, height: 460 });
    await button(page, 'Question').click();
    await tapThrice(button(page, 'Delete'));
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await button(page, 'Question').click();
    await expect(dialog(page, 'Question')).toBeVisible();
  });

  test('a second window waits until the first has gone', async ({ page }) => {
    await button(page, 'Two at once').click();
    await expect(dialog(page, 'Sheet')).toBeVisible();
    await expect(page.getByRole('dialog')).toHaveCount(1);

    await button(page, 'Close').click();
    await expect(dialog(page, 'Question')).toBeVisible();
    await expect(page.getByRole('dialog')).toHaveCount(1);
  });

  test('a question and an alert lie above their sheet, and close alone', async ({ page }) => {
    await button(page, 'Sheet').click();
    await button(page, 'Ask').click();
    await button(page, 'Yes').dblclick();
    await expect(dialog(page, 'Inner question')).toBeHidden();
    await expect(page.getByText('Answers: 1')).toBeVisible();

    await button(page, 'Alert').click();
    await expect(dialog(page, 'Face ID')).toBeFocused();
    await page.keyboard.press('Escape');
    await expect(dialog(page, 'Face ID')).toBeHidden();
    await expect(button(page, 'Alert')).toBeFocused();
  });

  test('a sheet hides under another screen, holds up nothing, and comes back as it was', async ({ page }) => {
    await button(page, 'Sheet').click();
    await button(page, 'Ask').click();
    await button(page, 'Yes').click();
    await button(page, 'Another screen').click();
    await expect(dialog(page, 'Sheet')).toBeHidden();

    await page.getByRole('tab', { name: 'Windows' }).click();
    await button(page, 'Question').click();
    await button(page, 'Delete').click();
    await button(page, 'Back').click();
    await expect(dialog(page, 'Sheet').getByText('Answers: 1')).toBeVisible();
  });

  test('an input in a sheet keeps its caret while the screen holds its text', async ({ page }) => {
    await button(page, 'Sheet').click();
    const note = page.getByRole('textbox', { name: 'Note' });
    await note.pressSequentially('15');
    await note.press('ArrowLeft');
    await page.keyboard.type('234');
    await expect(note).toHaveValue('12345');
  });

  test('the keyboard leads into a window, never behind it, and back to its button', async ({ page }) => {
    await button(page, 'Question').press('Enter');
    await expect(dialog(page, 'Question')).toBeFocused();
    for (let presses = 0; presses < 5; presses++) {
      await page.keyboard.press('Tab');
      await expect(page.locator('#root :focus:not([role=dialog] *)')).toHaveCount(0);
    }
    await button(page, 'Delete').press('Space');
    await expect(button(page, 'Question')).toBeFocused();
  });

  test('a notice lies above an open sheet, and outlives the sheet that raised it', async ({ page }) => {
    await button(page, 'Sheet').click();
    await button(page, 'Refuse').click();
    await page.getByTestId('toast').getByText('Refused').click();
    await expect(page.getByTestId('toast')).toBeHidden({ timeout: 1000 });

    await button(page, 'Save').click();
    await expect(dialog(page, 'Sheet')).toBeHidden();
    await expect(page.getByTestId('toast')).toHaveText('Saved');
  });

  test('overlong texts leave the cross and the button on the screen', async ({ page }) => {
    await button(page, 'Long question').click();
    for (const control of await page.getByRole('dialog').getByRole('button').all())
      await expect(control).toBeInViewport({ ratio: 0.99 });
    await expect(page.getByRole('dialog').getByRole('button')).toHaveCount(2);
  });
});

test('a newer notice replaces the one shown and gets its own three seconds', async ({ page }) => {
  await page.clock.install();
  await openGallery(page, 'Toasts');
  await page.clock.pauseAt(Date.now() + 60_000);

  await button(page, 'Top success').press('Enter');
  await page.clock.runFor(1000);
  await button(page, 'Top error').press('Enter');
  await page.clock.runFor(2900);
  await expect(page.getByTestId('toast')).toHaveText('Refused');
  await page.clock.runFor(200);
  // It slides away.
  await page.clock.runFor(200);
  await expect(page.getByTestId('toast')).toBeHidden();
});

test('a small control has 44 points of room, a focus ring and its keys', async ({ page }) => {
  await openGallery(page, 'Buttons');
  const glyph = button(page, 'Copy');
  const box = (await glyph.boundingBox())!;
  expect(box.height).toBeLessThan(24);
  await page.mouse.click(box.x + box.width / 2 - 21, box.y + box.height / 2 + 21);
  await expect(page.getByText('Presses: 1')).toBeVisible();

  await page.keyboard.press('Tab');
  await expect(button(page, 'Coloured')).toHaveCSS('outline-style', 'solid');
  await page.keyboard.press('Enter');
  await expect(page.getByText('Presses: 2')).toBeVisible();

  // The disabled glyph between the two is passed over.
  await page.keyboard.press('Tab');
  await page.keyboard.press('Space');
  await expect(page.getByRole('checkbox', { name: 'Touchable' })).toBeChecked();
});
