import { signIn } from './support/signIn';
import { expect, test } from './support/test';

test.use({ locale: 'pt-BR' });

test('a device in another language gets the language choice, the slides and the landing', async ({ page }) => {
  const button = (name: string) => page.getByRole('button', { name });
  await page.goto('/');
  await button('Confirm').click();

  await expect(page.getByText('0% commission')).toBeInViewport();
  await button('Next').click();
  await expect(page.getByText('Advanced tools')).toBeInViewport({ ratio: 1 });
  await button('Next').click();
  await expect(page.getByRole('button')).toHaveText(['Begin']);

  await page.getByTestId('pager').hover();
  await page.mouse.wheel(-400, 0);
  await expect(page.getByRole('button')).toHaveText(['Next', 'Skip']);
  await page.goBack();
  await button('Next').click();
  await button('Begin').click();

  await button('Sign Up').click();
  await expect(page.getByRole('tab', { name: 'Sign Up' })).toHaveAttribute('aria-selected', 'true');
  await page.goBack();
  await expect(page.getByText('Cryptocurrencies for trading')).toBeVisible();
  await page.goBack();
  await button('Sign In').click();
  await expect(page.getByRole('tab', { name: 'Sign In' })).toHaveAttribute('aria-selected', 'true');
  expect(await page.evaluate(() => localStorage.getItem('isReadingWelcomeScreens'))).toBe('true');
});

test('in Russian, from the first start to the tabs', async ({ page, sandbox }) => {
  await page.goto('/');
  await page.getByRole('radio', { name: 'Русский' }).click();
  await page.getByRole('button').click();
  // The second tap comes while the slides still move.
  await page.getByRole('button', { name: 'Далее' }).dblclick({ delay: 60 });
  await page.getByRole('button', { name: 'Начать' }).click();
  await page.getByRole('button', { name: 'Войти' }).click();
  await signIn(page, sandbox);
  await expect(page.getByText('Криптовалюты для торговли')).toHaveCount(0);
});

test('with a PIN on the device the slides lead to it', async ({ page, sandbox }) => {
  await page.goto('/');
  const skipSlides = async () => {
    await page.getByRole('button', { name: 'Confirm' }).click();
    await page.getByRole('button', { name: 'Skip' }).click();
  };
  await skipSlides();
  await page.getByRole('button', { name: 'Sign In' }).click();
  await signIn(page, sandbox);

  await page.evaluate(() => localStorage.removeItem('isNotFirstLaunch'));
  await page.reload();
  await skipSlides();
  await expect(page.getByText('Enter PIN')).toBeVisible();
});
