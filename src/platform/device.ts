import * as Application from 'expo-application';
import Constants from 'expo-constants';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

export const device = {
  brand: Device.brand ?? '',
  // Not the name that the device reports, which an update may change ("iOS" to "iPadOS"): ciphers depend on it.
  systemName: Platform.OS === 'ios' ? 'iOS' : 'Android',
  systemVersion: Device.osVersion ?? '',
  appVersion: Constants.expoConfig?.version ?? Application.nativeApplicationVersion ?? '',
};

/** The same on every call on one installation. Rejects on an iPhone that has not been unlocked since it started. */
export const uniqueDeviceId = async (): Promise<string> => {
  const id = Platform.OS === 'ios' ? await Application.getIosIdForVendorAsync() : Application.getAndroidId();
  if (!id) throw new Error('The device does not tell its identifier yet.');
  return id;
};
