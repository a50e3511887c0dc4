import { type PersonalDataAction, personalDataActionTypes } from '../personalData/personalDataActionTypes';
import type { ProfileReview } from '../records';
import type { ReviewsAction } from './reviewsActionTypes';

export type ReviewsState = {
  isLoading: boolean;
  list: ProfileReview[];
  page: number;
  lastPage: number | null;
  count: number | null;
};

export const initialReviewsState: ReviewsState = {
  isLoading: false,
  list: [],
  page: 1,
  lastPage: null,
  count: null,
};

export function ReviewsReducers(state = initialReviewsState, action: ReviewsAction | PersonalDataAction): ReviewsState {
  switch (action.type) {
    case personalDataActionTypes.CHANGE_PROFILE_USER:
      return initialReviewsState;
    default:
      return state;
  }
}
