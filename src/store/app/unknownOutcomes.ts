import {
  outcomeLookUps,
  type OutcomePlace,
  outcomeReports,
  outcomeText,
  type UnknownOutcome,
} from '@/core/api/unknownOutcome';
import { translate } from '@/core/localeService';
import { RootToast } from '@/core/toast';

import type { AppThunk } from '../types';
import { appActionTypes as types } from './appActionTypes';

/** For what the user is being told already: the thing's own screen says it too, until the user has seen it there. */
export const keepUnknownOutcome = (outcome: UnknownOutcome) => ({ type: types.UNKNOWN_OUTCOME, outcome });

/**
 * Tells the user that a request which moves money got no answer, and disarms all that could send it again. The thing's
 * own screen says it until the user has seen it there; a toast says it now if that screen is not in front.
 */
export const reportUnknownOutcome =
  (place: OutcomePlace, thing: string | number): AppThunk =>
  (dispatch) => {
    const outcome = { place, thing: String(thing).toUpperCase() };
    let isShown = false;
    outcomeReports.broadcast({ ...outcome, markShown: () => (isShown = true) });
    dispatch(keepUnknownOutcome(outcome));
    if (isShown) return;
    const onPress = () => outcomeLookUps.broadcast(outcome);
    RootToast.show({ message: outcomeText(translate, outcome), type: 'error', onPress });
  };

/** The user knows by now what came of it. */
export const settleOutcome = (outcome: UnknownOutcome) => ({ type: types.OUTCOME_SETTLED, outcome });
