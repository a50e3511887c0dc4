import { otherTabs } from './otherTabs';

test.each([true, false])('a page that is shown starts anew only if the browser had kept it (%s)', (persisted) => {
  // The stand-in for a browser can't reload, and says so.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const dropTokens = jest.fn();
  otherTabs.followAccount(dropTokens);
  dispatchEvent(new PageTransitionEvent('pageshow', { persisted }));
  expect(dropTokens).toHaveBeenCalledTimes(persisted ? 1 : 0);
});
