/** The page's address counts as a link of the application's own, whatever host serves the page. */
export const ownPrefixes = ['vorda://', `${location.origin}/`];

let launch: string | undefined = location.origin + location.pathname + location.search;

/** Tells the page's address, once. It then leaves the address bar, so that a reload does not open it again. */
export const watchLinks = (listener: (url: string) => void): (() => void) => {
  if (launch) listener(launch);
  launch = undefined;
  history.replaceState(history.state, '', '/');
  return () => undefined;
};
