/*
 * Times typing in the offer editor, from the key going down to the paint of the greatest deal,
 * which is computed from what was typed. Amount and rate are measured one after the other in the
 * same open form, on a slowed processor. Each gives the median of 27 times: three rounds of nine
 * digits.
 */
import type { Page } from '@playwright/test';

import { amount, chooseSaleTerms, openSaleForm } from '../../e2e/support/offerEditor';
import { atMost, type Figure, median, repeat } from './figures';
import { deviceWithPin, onPage, type Rig, settle, slowDown, unlock } from './rig';

const LIMIT_MS = 50;
const DIGITS = '123456789';
const ROUNDS = 3;
const GREATEST_DEAL = 'document.querySelector("[data-testid=offer-maxLimit]").value';

/** Types digit after digit, and times each until the greatest deal, the last field to follow, has been painted. */
async function typeDigits(page: Page, field: 'course' | 'count'): Promise<number[]> {
  const times: number[] = [];
  await amount(page, field).clear();
  for (const digit of DIGITS) {
    await page.waitForTimeout(300);
    // The value before the key is kept in the page, and any other value ends the wait. The braces
    // keep `former` local to this one script, which runs again for the next digit.
    await page.evaluate(
      `{ const former = ${GREATEST_DEAL}; probes.watchTap(() => ${GREATEST_DEAL} !== former, 'keydown') }`,
    );
    await page.keyboard.press(digit);
    times.push(await page.evaluate<number>('probes.tap.then(({ ms }) => ms)'));
  }
  // Leaves a number in the field, so that the greatest deal can still be computed while the other
  // field is being typed in.
  await amount(page, field).fill('2');
  return times;
}

const timeDigits = async (page: Page, field: 'course' | 'count') =>
  median((await repeat(ROUNDS, () => typeDigits(page, field))).flat());

export async function measureEditor(rig: Rig): Promise<Figure[]> {
  return onPage(rig, await deviceWithPin(rig), async (page) => {
    await unlock(page);
    await openSaleForm(page, 'LTC');
    await chooseSaleTerms(page);
    await settle(page);
    await slowDown(page);
    return [
      atMost(
        'Offer editor: a digit of the amount, with all that follows',
        await timeDigits(page, 'count'),
        LIMIT_MS,
        'ms',
      ),
      atMost(
        'Offer editor: a digit of the rate, with all that follows',
        await timeDigits(page, 'course'),
        LIMIT_MS,
        'ms',
      ),
    ];
  });
}
