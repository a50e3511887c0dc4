/*
 * Measures how fast the application starts, as a ratio to an empty one served beside it, and how
 * much script it asks for before the sign-in and the PIN screen. Eleven rounds each start all
 * three on a slowed page. The empty one is removed when the rounds end, even if one fails.
 */
import { compressedKb, firstScreens, START_SCRIPT_LIMIT_KB, watchStart } from '../../e2e/support/start';
import { atMost, type Figure, median, repeat } from './figures';
import { offerEmptyApp } from './offerEmptyApp';
import { type Device, deviceWithPin, onPage, type Rig, slowDown } from './rig';

const ROUNDS = 11;

export async function measureStart(rig: Rig): Promise<Figure[]> {
  // Without a device the start happens on a fresh one, which is how the sign-in appears. The PIN
  // screen needs the device that has signed in.
  const start = (url: string, selector: string, device?: Device) =>
    onPage(rig, device, async (page) => {
      await slowDown(page);
      return watchStart(page, url, selector);
    });

  const device = await deviceWithPin(rig);
  const emptyApp = offerEmptyApp();
  // In turns, so that whatever else the machine does weighs on all three alike.
  const rounds = await repeat(ROUNDS, async () => ({
    empty: await start(emptyApp.url, '[data-testid=words]'),
    signIn: await start('/', firstScreens.signIn),
    pin: await start('/', firstScreens.pin, device),
  })).finally(emptyApp.remove);

  const againstEmpty = (name: string, screen: 'signIn' | 'pin', moment: 'wordsAt' | 'usableAt', limit: number) => {
    const own = median(rounds.map((round) => round[screen][moment]));
    const empty = median(rounds.map((round) => round.empty[moment]));
    // The ratio of two medians: 1000 ms against 400 ms gives 2.5, just within that limit.
    return atMost(
      `Start: ${name} (${Math.round(own)} ms, empty application ${Math.round(empty)})`,
      own / empty,
      limit,
      '×',
    );
  };
  const scriptBefore = async (name: string, screen: 'signIn' | 'pin') => {
    // Scripts asked for in any round count, once each, so one that is requested only now and then
    // is included.
    const everAsked = new Set(rounds.flatMap((round) => round[screen].scripts));
    return atMost(`Start: script before ${name}`, await compressedKb([...everAsked]), START_SCRIPT_LIMIT_KB, 'KB');
  };

  return [
    againstEmpty('first words', 'signIn', 'wordsAt', 0.5),
    againstEmpty('sign-in', 'signIn', 'usableAt', 2.5),
    againstEmpty('PIN screen', 'pin', 'usableAt', 2.5),
    await scriptBefore('the sign-in', 'signIn'),
    await scriptBefore('the PIN screen', 'pin'),
  ];
}
