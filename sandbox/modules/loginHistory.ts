/*
 * Keeps a list of sign-ins for each account, newest first, and serves it in pages. Recording puts
 * an entry at the front, and paging relies on that order, since nothing sorts the list later.
 */
import type { Account } from '../frame/accounts';
import type { Call } from '../frame/call';
import { day, timeText } from '../frame/clock';
import { accountState, type SandboxModule } from '../frame/module';
import { pageOf, success } from '../frame/replies';

const pageSize = 10;

type SignIn = { id: number; date: string; browser: string; user_country: string; device_id: string | null; ip: string };

/** Newest first. */
const signInsOf = accountState((): SignIn[] => []);

export const recordSignIn = ({ sandbox, fields, ip }: Call, account: Account): void => {
  // The entry goes to the front; adding it at the end would show the latest sign-in on the last
  // page.
  signInsOf(account).unshift({
    id: sandbox.nextId(),
    date: timeText(sandbox.clock.now()),
    browser: fields.text('deviceInfo'),
    user_country: '',
    device_id: fields.text('deviceId'),
    ip,
  });
};

const onPhone = {
  browser: 'Google, Android 15',
  user_country: 'Portugal',
  device_id: '7f3a9c51d2e8',
  ip: '192.0.2.17',
};
const atDesk = { browser: 'Firefox, Linux', user_country: 'Georgia', device_id: null, ip: '198.51.100.204' };

export const loginHistory = {
  seed({ accounts, clock }) {
    // Counting back from the newest lets push keep the order: day 1 gets id 24 and day 24 gets id
    // 1, lying 26.4 days back. Every third entry is at the desk.
    for (let days = 1; days <= 24; days++) {
      const place = days % 3 ? onPhone : atDesk;
      signInsOf(accounts.seeded('anna')).push({ ...place, id: 25 - days, date: timeText(clock.in(-days * 1.1 * day)) });
    }
  },

  endpoints: {
    'GET /v2/mobile/profilehistory/auth-login-history': ({ fields, user }) => {
      const { list, lastPage } = pageOf(signInsOf(user()), fields.integer('page'), pageSize);
      return success({ list, max_page: lastPage });
    },
  },
} satisfies SandboxModule;
