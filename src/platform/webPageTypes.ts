import type { Ref } from 'react';

export type WebPageHandle = { goBack: () => void; goForward: () => void; reload: () => void };

export type WebPageProps = {
  ref?: Ref<WebPageHandle>;
  url: string;
  /** The spoken name of the page's area. */
  title: string;
  onLoadStart: () => void;
  /** From 0 to 1. */
  onProgress: (progress: number) => void;
  onError: () => void;
};
