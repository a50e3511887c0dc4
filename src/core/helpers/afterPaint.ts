/** Settles once what has been drawn so far is on the screen: for work that the user should not wait for. */
export const afterPaint = (): Promise<void> =>
  new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
