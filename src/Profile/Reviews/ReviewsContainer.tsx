import { View } from 'react-native';

import { List } from '@/components/lists/List';
import type { RowInfo } from '@/components/lists/ListCell';
import { useTranslate } from '@/core/localeService';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { ProfileBanners } from '../components/ProfileBanners';
import { profileStyles } from '../profileStyles';
import { setFilterReview } from '../state/profile/profileActions';
import type { ProfileReview, ReviewFilter } from '../state/records';
import { getReviews } from '../state/reviews/reviewsActions';
import { initialReviewsState } from '../state/reviews/reviewsReducers';
import { selectProfileFailureReason, selectReviews } from '../state/selectors';
import { ReviewCard } from './ReviewCard';
import { ReviewFilters } from './ReviewFilters';

const renderReviews = ({ item }: RowInfo<ProfileReview>) => <ReviewCard review={item} />;

export function ReviewsContainer({ userId }: { userId: number }) {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const filter = useAppSelector((state) => state.profile.filterReview);
  const reason = useAppSelector((state) => selectProfileFailureReason(state, userId));
  const reviews = useAppSelector((state) => selectReviews(state, userId)) ?? initialReviewsState;
  const { list, page, lastPage, hasFailed } = reviews;
  const isLoading = reviews.isLoading || (lastPage === null && !hasFailed);

  const load = (wantedPage: number, wanted = filter) => {
    if (!isLoading) void dispatch(getReviews(userId, wantedPage, wanted));
  };
  const choose = (chosen: ReviewFilter) => {
    dispatch(setFilterReview(chosen));
    load(1, chosen);
  };

  return (
    <View style={profileStyles.screen}>
      <ProfileBanners userId={userId} />
      <ReviewFilters active={filter} disabled={isLoading} onChoose={choose} />
      <List
        data={list}
        renderListItem={renderReviews}
        initialNumToRender={5}
        isLoading={isLoading}
        isLoadingMore={isLoading}
        hasFailed={hasFailed}
        failureReason={reason}
        emptyText={t('profile.noReviews')}
        onRefresh={() => load(1)}
        onLoadMore={() => page < (lastPage ?? 0) && load(page + 1)}
        contentContainerStyle={profileStyles.page}
      />
    </View>
  );
}
