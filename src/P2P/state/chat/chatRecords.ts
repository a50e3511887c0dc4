export type ChatMessage = {
  /** An author who is no party to the deal is the arbitrator. */
  chat_user_id: number;
  user?: { name?: string };
  /** 0 and 4 are plain texts; all others may hold a bold span and links. */
  message_type: number;
  /** "DD.MM.YYYY HH:mm" and maybe more, on the service's clock. */
  chat_create_time: string;
  chat_message: string;
  /** The addresses of a picture message's files. */
  chat_list_files?: string[] | null;
};
