import type { ActionOf } from '@/store/actionOf';

import type { ChangedUserData, CountryEntry, LanguageEntry, PersonalData, TimeZoneEntry } from '../records';

export const personalDataActionTypes = {
  GET_PERSONAL_DATA_REQUEST: 'personalData/GET_PERSONAL_DATA_REQUEST',
  GET_PERSONAL_DATA_SUCCESS: 'personalData/GET_PERSONAL_DATA_SUCCESS',
  GET_PERSONAL_DATA_FAIL: 'personalData/GET_PERSONAL_DATA_FAIL',
  GET_TIME_ZONE_REQUEST: 'personalData/GET_TIME_ZONE_REQUEST',
  GET_TIME_ZONE_SUCCESS: 'personalData/GET_TIME_ZONE_SUCCESS',
  GET_TIME_ZONE_FAIL: 'personalData/GET_TIME_ZONE_FAIL',
  GET_CURRENCIES_REQUEST: 'personalData/GET_CURRENCIES_REQUEST',
  GET_CURRENCIES_SUCCESS: 'personalData/GET_CURRENCIES_SUCCESS',
  GET_CURRENCIES_FAIL: 'personalData/GET_CURRENCIES_FAIL',
  GET_COUNTRIES_REQUEST: 'personalData/GET_COUNTRIES_REQUEST',
  GET_COUNTRIES_SUCCESS: 'personalData/GET_COUNTRIES_SUCCESS',
  GET_COUNTRIES_FAIL: 'personalData/GET_COUNTRIES_FAIL',
  GET_LANGUAGES_REQUEST: 'personalData/GET_LANGUAGES_REQUEST',
  GET_LANGUAGES_SUCCESS: 'personalData/GET_LANGUAGES_SUCCESS',
  GET_LANGUAGES_FAIL: 'personalData/GET_LANGUAGES_FAIL',
  SAVE_PERSONAL_DATA_REQUEST: 'personalData/SAVE_PERSONAL_DATA_REQUEST',
  SAVE_PERSONAL_DATA_SUCCESS: 'personalData/SAVE_PERSONAL_DATA_SUCCESS',
  SAVE_PERSONAL_DATA_FAIL: 'personalData/SAVE_PERSONAL_DATA_FAIL',
  CHANGE_PROFILE_USER: 'personalData/CHANGE_PROFILE_USER',
} as const;

export type PersonalDataAction = ActionOf<
  typeof personalDataActionTypes,
  {
    CHANGE_PROFILE_USER: { profileId: number };
    GET_PERSONAL_DATA_SUCCESS: { personalData: PersonalData };
    GET_PERSONAL_DATA_FAIL: { reason?: string };
    GET_TIME_ZONE_SUCCESS: { timeZones: TimeZoneEntry[] };
    GET_CURRENCIES_SUCCESS: { currencies: unknown[] };
    GET_COUNTRIES_SUCCESS: { countries: CountryEntry[] };
    GET_LANGUAGES_SUCCESS: { languages: LanguageEntry[] };
    SAVE_PERSONAL_DATA_SUCCESS: { changedUserData: ChangedUserData };
  }
>;
