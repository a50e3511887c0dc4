import type { AccountData } from './types';

export const storeAccountData: AccountData = {};
