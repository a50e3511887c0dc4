import { apiClient } from '@/core/api/apiClient';
import { createStore } from '@/createStore';
import { changeUserId } from '@/store/settings/actions/preferences';

import { selectOwnName } from '../selectors';
import { getPersonalData, turnToProfile } from './personalDataActions';
import { personalDataActionTypes as types } from './personalDataActionTypes';

const [ANNA, BORIS] = [101, 102];
const get = jest.spyOn(apiClient, 'get');
const savedAsAnya = { type: types.SAVE_PERSONAL_DATA_SUCCESS, changedUserData: { id: ANNA, name: 'Anya' } };

async function annasStore() {
  get.mockReset().mockImplementation(async (_, query) => {
    const info = { id: query?.id, name: query?.id === ANNA ? 'Anna' : 'Boris' };
    return { kind: 'success', params: { user: { info } }, data: undefined };
  });
  const store = createStore();
  store.dispatch(changeUserId(ANNA));
  await store.dispatch(getPersonalData(ANNA));
  return store;
}

test.each([
  [null, undefined],
  ['', undefined],
  [[null], undefined],
  [[], []],
])('details that come as %j count as not filled in', async (nothing, languages) => {
  const store = await annasStore();
  const info = { id: ANNA, country: nothing, timezone: nothing, language: nothing, sub_language: nothing };
  get.mockResolvedValue({ kind: 'success', params: { user: { info } }, data: undefined });
  await store.dispatch(getPersonalData(ANNA));
  const held = store.getState().personalData.user!.info;
  expect([held.country, held.timezone, held.sub_language ?? []]).toEqual([undefined, undefined, []]);
  expect(held.language).toEqual(languages);
});

test('the own name is known only while the own profile is held', async () => {
  const store = await annasStore();
  expect(selectOwnName(store.getState())).toBe('Anna');
  await store.dispatch(getPersonalData(BORIS));
  expect(selectOwnName(store.getState())).toBeUndefined();
});

test.each([
  ['the same user keeps', ANNA, 'Anna'],
  ['another user drops', BORIS, undefined],
])('a failed load of %s the profile that was held', async (_, id, name) => {
  const store = await annasStore();
  get.mockResolvedValueOnce({ kind: 'failure' });
  await store.dispatch(getPersonalData(id));
  expect(store.getState().personalData.user?.info.name).toBe(name);
  expect(store.getState().personalData.isLoading).toBe(false);
});

test('a late answer about the user before is dropped', async () => {
  const store = await annasStore();
  const late = store.dispatch(getPersonalData(ANNA));
  store.dispatch(turnToProfile(BORIS));
  await late;
  expect(store.getState().personalData.user).toBeUndefined();
});

test('after a save one load is left out, and the next is sent', async () => {
  const store = await annasStore();
  store.dispatch(savedAsAnya);
  await store.dispatch(getPersonalData(ANNA));
  expect(selectOwnName(store.getState())).toBe('Anya');
  await store.dispatch(getPersonalData(ANNA));
  expect(selectOwnName(store.getState())).toBe('Anna');
});

test("a save neither holds up another user's profile nor gets into it", async () => {
  const store = await annasStore();
  store.dispatch(savedAsAnya);
  await store.dispatch(getPersonalData(BORIS));
  store.dispatch(savedAsAnya);
  expect(store.getState().personalData).toMatchObject({
    user: { info: { name: 'Boris' } },
    noReloadPersonalData: false,
  });
});
