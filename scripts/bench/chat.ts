/*
 * Times two things in a deal chat of 500 messages: how soon a typed letter is painted, and how
 * soon a message from the other side is. The chat is filled before the page starts, and both
 * timings then run in one open chat under a slowed processor. Medians go into the figures.
 */
import type { Page } from '@playwright/test';

import { field } from '../../e2e/support/controls';
import { openUnreadChat } from '../../e2e/support/dealChat';
import { atMost, type Figure, median, repeat } from './figures';
import { deviceWithPin, onPage, type Rig, settle, slowDown, unlock } from './rig';

const orderId = 1;
const LETTERS = 27;
const MESSAGES = 7;
const PATIENCE_MS = 5000;

async function timeLetter(page: Page, count: number): Promise<number> {
  await page.waitForTimeout(300);
  // The probe must listen before the key goes down. `count` is the number of letters typed so far,
  // so the first letter, with 0, waits for a length above 0.
  await page.evaluate(`probes.watchTap(() => document.activeElement.value.length > ${count}, 'keydown')`);
  await page.keyboard.press('a');
  return (await page.evaluate<{ ms: number }>('probes.tap')).ms;
}

async function timeMessage({ sandbox }: Rig, page: Page, round: number): Promise<number> {
  const text = `News ${round}`;
  const column = `document.querySelector('[data-testid=deal-chat]').firstChild`;
  // Not awaited yet: the probe has to be checking frames before the message is sent. If it runs
  // out of patience it gives Infinity, which counts as a very slow round.
  const painted = page.evaluate<number>(
    `probes.paintedAt(() => ${column}.lastChild.textContent.endsWith('${text}'), ${PATIENCE_MS})`,
  );
  await page.waitForTimeout(500);
  const sentAt = Date.now();
  await sandbox.act('counterpart', { orderId, text });
  return (await painted) - sentAt;
}

export async function measureChat(rig: Rig): Promise<Figure[]> {
  await rig.sandbox.act('longChat', { orderId, count: 500 });

  return onPage(rig, await deviceWithPin(rig), async (page) => {
    await unlock(page);
    await rig.sandbox.act('counterpart', { orderId });
    await openUnreadChat(page, orderId);
    await field(page, 'Message').click();
    await settle(page);
    await slowDown(page);
    const letterMs = median(await repeat(LETTERS, (count) => timeLetter(page, count)));
    const messageMs = median(await repeat(MESSAGES, (round) => timeMessage(rig, page, round)));
    return [
      atMost('A chat of 500 messages: a typed letter shows', letterMs, 50, 'ms'),
      atMost('A chat of 500 messages: a new message shows', messageMs, 250, 'ms'),
    ];
  });
}
