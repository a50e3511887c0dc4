import { type ComponentType, createElement, useEffect, useState } from 'react';

import { pause } from '@/core/helpers/pause';

const RETRY_MS = 2000;
const preloads: (() => Promise<unknown>)[] = [];

/** In a browser the code comes over the network, which may be gone for a while. */
const keepTrying = <T,>(load: () => Promise<T>): Promise<T> =>
  load().catch(() => pause(RETRY_MS).then(() => keepTrying(load)));

/** A hook for code that is loaded at its first use, or by `preloadScreens`. It gives undefined until then. */
export const lazyCode = <Code,>(load: () => Promise<Code>): (() => Code | undefined) => {
  let loaded: Code | undefined;
  let loading: Promise<Code> | undefined;
  const preload = () => (loading ??= keepTrying(load).then((code) => (loaded = code)));
  preloads.push(preload);

  return function useLazyCode() {
    const [code, setCode] = useState(() => loaded);
    useEffect(() => {
      void preload().then((arrived) => setCode(() => arrived));
    }, []);
    return code;
  };
};

/**
 * A component whose code is loaded when it is first drawn, or by `preloadScreens`. React's own `lazy` would keep a
 * failed load for ever, and holds back what has arrived for a third of a second.
 */
export const lazyScreen = <Props extends object>(load: () => Promise<ComponentType<Props>>): ComponentType<Props> => {
  const useScreen = lazyCode(load);

  return function LazyScreen(props: Props) {
    const Screen = useScreen();
    return Screen ? createElement(Screen, props) : null;
  };
};

/** Fetches all the code that is still missing, one piece after another. */
export const preloadScreens = async (): Promise<void> => {
  // A piece that arrives may add its own to the list.
  for (const preload of preloads) await preload();
};
