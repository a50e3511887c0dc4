/*
 * Drives `useServiceCheck` with requests that the tests settle by hand and with a fake clock. That
 * gives control over the order of answers and over the retry delay. The cases cover late answers,
 * changed subjects, retries and leaving the form.
 */
import { act, renderHook } from '@testing-library/react-native';

import type { Answer } from '@/core/api/answer';

import { RETRY_DELAY, useServiceCheck } from './useServiceCheck';

// The hook asks while its screen is in front, and there is no navigator here to say so.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useIsFocused: () => true,
}));

const success: Answer = { kind: 'success', params: {}, data: {} };
const refusal: Answer = { kind: 'failure', status: 400 };

/** Starts a check of the subject "A"; `answer` settles the request of that number, from 0. */
function startCheck(isDue = true) {
  // Requests stay pending until a test answers them, and are numbered in the order of asking.
  const requests: ((answer: Answer) => void)[] = [];
  const ask = () => new Promise<Answer>((resolve) => requests.push(resolve));
  const hook = renderHook(({ subject }: { subject: string }) => useServiceCheck([subject], isDue, ask), {
    initialProps: { subject: 'A' },
  });
  return {
    ...hook,
    requests,
    status: () => hook.result.current.status,
    answer: (request: number, answer: Answer) => act(async () => requests[request]?.(answer)),
  };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a late answer says nothing of the next subject', async () => {
  const check = startCheck();
  check.rerender({ subject: 'B' });

  // Request 1 belongs to B and request 0 to A. The refusal of A comes last, when its effect has
  // been cleaned up, and must not replace B's verdict.
  await check.answer(1, success);
  await check.answer(0, refusal);
  expect(check.status()).toBe('accepted');
});

test('a verdict goes with its subject, and does not come back with it', async () => {
  const check = startCheck();
  await check.answer(0, success);

  check.rerender({ subject: 'B' });
  expect(check.status()).toBe('waiting');
  check.rerender({ subject: 'A' });
  expect(check.status()).toBe('waiting');
  // A, B and A again: one verdict is held at a time, so A's first one was dropped when B came.
  expect(check.requests).toHaveLength(3);
});

test('nothing is asked before it is due', () => {
  expect(startCheck(false).requests).toHaveLength(0);
});

test.each<[Answer, string, number]>([
  [success, 'accepted', 1],
  [refusal, 'refused', 1],
  [{ kind: 'refusal' }, 'refused', 1],
  [{ kind: 'failure' }, 'unanswered', 2],
  [{ kind: 'failure', status: 502 }, 'unanswered', 2],
])('after %j the subject is %s, and is asked about %d times', async (answer, status, requests) => {
  const check = startCheck();
  await check.answer(0, answer);
  // Five delays pass, yet an unanswered subject is asked about just twice: the second request is
  // still pending, and the next retry is set after its answer.
  act(() => jest.advanceTimersByTime(5 * RETRY_DELAY));

  expect(check.status()).toBe(status);
  expect(check.requests).toHaveLength(requests);
});

test('a form that has been left asks no more', async () => {
  const check = startCheck();
  await check.answer(0, { kind: 'failure' });
  check.unmount();
  // The retry was already scheduled; unmounting has to clear its timer.
  jest.advanceTimersByTime(RETRY_DELAY);

  expect(check.requests).toHaveLength(1);
});
