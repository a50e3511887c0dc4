/** The sandbox serves the application; in development it runs beside the development server. */
export const serviceAddress = (): string =>
  __DEV__ ? `http://${location.hostname}:${process.env.EXPO_PUBLIC_SANDBOX_PORT || 8080}` : location.origin;
