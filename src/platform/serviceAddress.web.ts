/** The sandbox serves the application; in development it runs beside the development server. */
export const serviceAddress = (): string => (__DEV__ ? `http://${location.hostname}:8080` : location.origin);
