import { serviceText } from '@/core/api/answer';
import { restart } from '@/core/navigationService';
import { createCodeWord } from '@/store/app/appActions';
import type { AppThunk } from '@/store/types';

let lastRefusal: string | undefined;

/**
 * Another device may have created a word meanwhile. The service then refuses every further one in the same words, and only
 * a sign-in tells that there is one.
 */
export const createWord =
  (word: string, onCreated: () => void): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const answer = await dispatch(createCodeWord(word, onCreated));
    const refusal = answer.kind === 'failure' && answer.status === 400 ? serviceText(answer) : undefined;
    if (refusal && refusal === lastRefusal) restart();
    lastRefusal = refusal;
  };
