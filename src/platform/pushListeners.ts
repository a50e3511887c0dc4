export type PushListeners = {
  /** The user has tapped a notification with this `data`. */
  onTap: (data: unknown) => void;
  /** The push service has renewed the device's token. */
  onToken: (token: string) => void;
  /** A push has arrived in the foreground where the system draws no notifications. */
  onText: (text: string) => void;
};
