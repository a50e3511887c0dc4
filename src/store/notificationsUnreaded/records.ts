type Id = number | string;

/** What a notice is about. */
type NotificationSubject = {
  offer?: Id;
  offer_id?: Id;
  /** Present when the offer is another user's. */
  name?: string;
  order?: Id;
  sender?: { id: Id };
};

export type NotificationRecord = {
  id: number;
  body: string;
  date: string;
  type: number;
  /** The service sends an empty list for a notice about nothing. */
  data?: NotificationSubject | [] | null;
};

export type UnreadNotificationsPage = { list?: NotificationRecord[]; count?: number };
