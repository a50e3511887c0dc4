import { isRecordList } from '@/core/api/answer';
import type { RequestThunk } from '@/store/types';

import { turnToProfile } from '../personalData/personalDataActions';
import { readAboutUser } from '../readAboutUser';
import type { ProfileReview, ReviewFilter, ReviewRate, ReviewsPage } from '../records';
import { reviewsActionTypes as types } from './reviewsActionTypes';

const toReview = (review: ProfileReview): ProfileReview => ({
  ...review,
  rate: Number(review.rate) as ReviewRate,
  user_id: Number(review.user_id),
});

/** Loads a page of what others have said about a user. */
export const getReviews =
  (userId: number, page: number, filter?: ReviewFilter): RequestThunk<ReviewsPage | null> =>
  async (dispatch) => {
    dispatch(turnToProfile(userId));
    dispatch({ type: types.GET_REVIEWS_REQUEST, page });
    const query = { user_id: userId, page, filter: filter || undefined };
    const answer = await dispatch(
      readAboutUser<ReviewsPage | null>(userId, '/v2/mobile/profile/reviews', query, 'reviews'),
    );
    if (answer.kind === 'cancelled') return answer;
    if (answer.kind === 'success' && answer.params && isRecordList(answer.params.estimates)) {
      const reviews = { ...answer.params, estimates: answer.params.estimates.map(toReview) };
      dispatch({ type: types.GET_REVIEWS_SUCCESS, reviews, page });
    } else {
      dispatch({ type: types.GET_REVIEWS_FAIL });
    }
    return answer;
  };
