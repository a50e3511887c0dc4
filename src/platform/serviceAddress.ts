import Constants from 'expo-constants';

/** On a phone in development the sandbox runs beside the development server. */
export const serviceAddress = (): string => {
  const host = Constants.expoConfig?.hostUri?.split(':')[0] ?? 'localhost';
  return `http://${host}:${process.env.EXPO_PUBLIC_SANDBOX_PORT || 8080}`;
};
