import { isRecordList } from '@/core/api/answer';
import { apiClient } from '@/core/api/apiClient';
import { selectLang } from '@/store/selectors';
import type { RequestThunk } from '@/store/types';

import { turnToProfile } from '../personalData/personalDataActions';
import type { ProfileReview, ReviewFilter, ReviewRate, ReviewsPage } from '../records';
import { selectProfileId } from '../selectors';
import { reviewsActionTypes as types } from './reviewsActionTypes';

const toReview = (review: ProfileReview): ProfileReview => ({
  ...review,
  rate: Number(review.rate) as ReviewRate,
  user_id: Number(review.user_id),
});

/** Loads a page of what others have said about a user. */
export const getReviews =
  (userId: number, page: number, filter?: ReviewFilter): RequestThunk<ReviewsPage | null> =>
  async (dispatch, getState) => {
    dispatch(turnToProfile(userId));
    dispatch({ type: types.GET_REVIEWS_REQUEST, page });
    const answer = await apiClient.get<ReviewsPage | null>(
      '/v2/mobile/profile/reviews',
      { user_id: userId, page, filter: filter || undefined, lang: selectLang(getState()) },
      { slot: 'reviews' },
    );
    if (answer.kind === 'cancelled' || userId !== selectProfileId(getState())) return { kind: 'cancelled' };
    if (answer.kind === 'success' && answer.params && isRecordList(answer.params.estimates)) {
      const reviews = { ...answer.params, estimates: answer.params.estimates.map(toReview) };
      dispatch({ type: types.GET_REVIEWS_SUCCESS, reviews, page });
    } else {
      dispatch({ type: types.GET_REVIEWS_FAIL });
    }
    return answer;
  };
