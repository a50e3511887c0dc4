import type { RouteName } from '@/core/routes';

export type BurnCoin = 'ZIZ' | 'ZOR';

/** What the user did with each reminder that has been shown. */
export type ReminderResponses = Partial<Record<BurnCoin, 'closed' | 'saved'>>;

export type ReminderSituation = {
  /** For which coins the service is known to have no storage address, and the user has not declined the reminder. */
  isUnprotected: Record<BurnCoin, boolean>;
  responses: ReminderResponses;
  /** The reminder that was due last. Somebody may be filling it in. */
  last?: BurnCoin;
  isReducedMode: boolean;
  isNewsShown: boolean;
  /** The screen that the user sees. */
  screen: string | undefined;
};

/** These ask for a PIN, or for the address by themselves. */
const undisturbed = new Set<string | undefined>([
  'PinCode',
  'AppBlocked',
  'ChangePin',
  'ConfirmDealGenerateCode',
  'ConfirmGenerateActivationKey',
  'ZizAddressBurning',
  'ZorAddressBurning',
] satisfies RouteName[]);

/** Whether no window may come up by itself over this screen. */
export const isUndisturbed = (screen: string | undefined): boolean => undisturbed.has(screen);

/** An address that has not been read is unset; only the empty text means that there is none. */
export const needsReminder = (address: string | undefined, isDeclined: boolean): boolean =>
  address === '' && !isDeclined;

/**
 * The reminder to show now. ZIZ goes first; ZOR follows once that is closed or its address has been stored. One that is
 * open gives way to none, as when the other address is read late.
 */
export function dueReminder({
  isUnprotected,
  responses,
  last,
  isReducedMode,
  isNewsShown,
  screen,
}: ReminderSituation): BurnCoin | undefined {
  if (isReducedMode || isNewsShown || isUndisturbed(screen)) return undefined;
  const coins: BurnCoin[] = last === 'ZOR' ? ['ZOR', 'ZIZ'] : ['ZIZ', 'ZOR'];
  const next = coins.find((coin) => isUnprotected[coin] && responses[coin] !== 'closed');
  return next && responses[next] !== 'saved' ? next : undefined;
}
