/** The page to ask for after the last one received; none when the list has ended, or has shrunk below it. */
export const nextPage = (received: number, lastPage: number | null): number | undefined =>
  received > 0 && received < (lastPage ?? 0) ? received + 1 : undefined;
