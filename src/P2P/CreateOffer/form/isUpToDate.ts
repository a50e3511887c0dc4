import { shallowEqual } from 'react-redux';

import { selectLang } from '@/store/selectors';
import type { AppThunk } from '@/store/types';

import { offerToForm } from '../../rules/ownOffer';
import { isOfferAsShown } from '../../state/isOfferAsShown';
import { readOneOffer } from '../../state/offerRequests';
import type { Draft } from './draft';
import { draftOfOffer } from './fills';

/**
 * A change sends the whole offer. If any of it was changed elsewhere since the form was filled, or the offer stopped, that
 * would be undone. Undefined if the offer can't be read.
 */
export const isUpToDate =
  ({ type, original }: Draft, offerId: number): AppThunk<Promise<boolean | undefined>> =>
  (_dispatch, getState) =>
    isOfferAsShown(offerId, readOneOffer(offerId, selectLang(getState()), 'editor.offer'), (offer) =>
      shallowEqual(draftOfOffer(type, offerToForm(offer)).original, original),
    );
