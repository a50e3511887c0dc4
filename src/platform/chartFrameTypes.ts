import type { Ref } from 'react';

export type ChartFrameHandle = { send: (message: object) => void };

/** A page that ships with the application. It hears through its global `receive`, and speaks in JSON texts. */
export type ChartFrameProps = {
  ref: Ref<ChartFrameHandle>;
  html: string;
  /** The spoken name. */
  title: string;
  onMessage: (text: string) => void;
};
