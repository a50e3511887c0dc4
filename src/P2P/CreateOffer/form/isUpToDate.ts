import { shallowEqual } from 'react-redux';

import { translate } from '@/core/localeService';
import { Toast } from '@/core/toast';
import { selectLang } from '@/store/selectors';
import { showRejection } from '@/store/showServiceError';
import type { AppThunk } from '@/store/types';

import { offerToForm } from '../../rules/ownOffer';
import { namedIfGone } from '../../state/namedIfGone';
import { readOneOffer } from '../../state/offerRequests';
import type { Draft } from './draft';
import { draftOfOffer } from './fills';

/**
 * A change sends the whole offer. If any of it was changed elsewhere since the form was filled, or the offer stopped, that
 * would be undone: the user is told so. Undefined if the offer can't be read, which is told too.
 */
export const isUpToDate =
  ({ type, original }: Draft, offerId: number): AppThunk<Promise<boolean | undefined>> =>
  async (_dispatch, getState) => {
    const named = namedIfGone(`№${offerId}`);
    const answer = await readOneOffer(offerId, selectLang(getState()), 'editor.offer');
    if (answer.kind !== 'success') {
      showRejection(answer, undefined, named);
      return undefined;
    }
    const isSame = shallowEqual(draftOfOffer(type, offerToForm(answer.params)).original, original);
    if (!isSame) Toast.show({ message: named(translate('added.offerChangedMeanwhile')), type: 'warning' });
    return isSame;
  };
