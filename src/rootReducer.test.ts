import { createStore } from '@/createStore';
import { rootReducer } from '@/rootReducer';
import { setHasCodeWord } from '@/store/app/appActions';
import { getNewUnreadNotificationFromSocket } from '@/store/notificationsUnreaded/unreadNotificationsActions';
import { changeThemeApp } from '@/store/persisted/persistedActions';
import { changeLanguage, changeUserId, setEnablePush } from '@/store/settings/actions/preferences';
import { checkMoratoriumFromSocket } from '@/store/settings/actions/restrictions';
import type { RootAction } from '@/store/types';

const initial = createStore().getState();

const preferences: RootAction[] = [
  changeLanguage('ru'),
  changeThemeApp(true),
  { type: 'settings/GET_CURRENCIES_SUCCESS', currencies: [{ identify: 'EUR', name: 'Euro' }] },
];
const accountData: RootAction[] = [
  checkMoratoriumFromSocket({ data: { moratorium: true, date_moratorium: '2030-01-01', moratoriumReasons: [9] } }),
  getNewUnreadNotificationFromSocket({ id: 1, body: 'Paid', date: '', type: 1 }),
  { type: 'settings/GET_LIST_CHECK_SUBSCRIPRIONS_SUCCESS', listCheckSubscribe: { seller_ziz_btc: { status: true } } },
  { type: 'settings/SET_PAYMENT_DOUBT', subject: 'zor', doubt: { before: '9' } },
  { type: 'GET_ZIZ_ADDRESS_SUCCESS', zizAddress: 'ziz-1' },
  { type: 'CHECK_CODE_WORD_ENABLED_SUCCESS', codeWordCheckEnabled: true },
  {
    type: 'CONFIRM_GENERATE_ACTIVATION_KEY_SUCCESS',
    activationKey: { secret: 'S', qr: 'q' },
    qrCode: 'q',
    numberPaperCode: 4,
  },
  { type: 'GET_COUNT_ORDERS_WITH_UNREADED_MESSAGES_FROM_SOCKET', countUnreadedMessagesInOrders: 3 },
];

const after = (...actions: RootAction[]) => actions.reduce(rootReducer, initial);

test('an action that nobody knows leaves the state the same record', () => {
  expect(rootReducer(initial, { type: 'UNKNOWN' } as never)).toBe(initial);
});

test('one load of the subscriptions reaches the slice of the market too', () => {
  const { settings, p2p } = after(...accountData);
  for (const slice of [settings, p2p]) expect(slice.listCheckSubscribe).toEqual({ seller_ziz_btc: { status: true } });
});

test.each<RootAction>([{ type: 'LOGOUT_SUCCESS' }, { type: 'LOGOUT_FAIL' }, changeUserId(8)])(
  '%j leaves nothing of the account, and keeps the rest',
  (leaving) => {
    const state = after(...preferences, changeUserId(7), ...accountData, leaving);
    expect(state).toEqual(after(changeUserId(7), leaving, ...preferences));
  },
);

test('the first id of a run, and the same id again, empty nothing', () => {
  const state = after(...accountData, changeUserId(7), changeUserId(7));
  expect(state.settings.zizAddress).toBe('ziz-1');
});

test("what a sign-in sets before the new user's id stays", () => {
  const { app, settings } = after(changeUserId(7), setHasCodeWord(true), setEnablePush(), changeUserId(8));
  expect([app.hasCodeWord, settings.isSupportPush]).toEqual([true, true]);
});
