import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { type Answer, isDenied, type Rejection } from '@/core/api/answer';

export const RETRY_DELAY = 3000;

export type Verdict = { status: 'waiting' | 'accepted' | 'unanswered' } | { status: 'refused'; rejection: Rejection };

const waiting: Verdict = { status: 'waiting' };

function verdictOf(answer: Answer): Verdict {
  if (answer.kind === 'success') return { status: 'accepted' };
  return isDenied(answer) ? { status: 'refused', rejection: answer } : { status: 'unanswered' };
}

/** For an `ask` whose answer is of no use: the question stays open, and is asked again. */
export const noAnswer: Answer = { kind: 'failure' };

/**
 * The service's verdict on one question. `subject` lists all that the answer depends on: a verdict is given out only
 * for the subject that it was asked for. `ask` runs while `isDue` holds and the screen is in front, and runs again
 * for as long as no answer comes.
 */
export function useServiceCheck(subject: (string | number)[], isDue: boolean, ask: () => Promise<Answer>): Verdict {
  const question = JSON.stringify(subject);
  const [held, setHeld] = useState({ question, verdict: waiting });
  if (held.question !== question) setHeld({ question, verdict: waiting });

  const verdict = held.question === question ? held.verdict : waiting;
  const isOpen = verdict.status === 'waiting' || verdict.status === 'unanswered';
  const mustAsk = useIsFocused() && isDue && isOpen;
  const askNow = useEffectEvent(ask);

  useEffect(() => {
    if (!mustAsk) return;
    let isCurrent = true;
    let retry: ReturnType<typeof setTimeout>;
    const run = async () => {
      const answered = verdictOf(await askNow());
      if (!isCurrent) return;
      setHeld({ question, verdict: answered });
      if (answered.status === 'unanswered') retry = setTimeout(() => void run(), RETRY_DELAY);
    };
    void run();
    return () => {
      isCurrent = false;
      clearTimeout(retry);
    };
  }, [question, mustAsk]);

  return verdict;
}
