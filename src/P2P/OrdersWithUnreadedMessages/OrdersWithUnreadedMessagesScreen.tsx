import { useLoadOnFocus } from '@/components/hooks/useLoadOnFocus';
import { useChannel } from '@/core/feed/useChannel';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectAccountId, selectIsMoratorium, selectLang, selectUnreadDealsCount } from '@/store/selectors';
import { showRejection } from '@/store/showServiceError';

import { getOrdersWithUnreadedMessages, readDealMessages } from '../state/deals/dealListActions';
import {
  selectHasUnreadDealsFailed,
  selectIsDealsDisabled,
  selectIsUnreadDealsLoading,
  selectNextUnreadDealsPage,
  selectUnreadDeals,
} from '../state/deals/dealSelectors';
import { UnreadDealsList } from './UnreadDealsList';

export function OrdersWithUnreadedMessagesScreen() {
  const userId = useAppSelector(selectAccountId);
  return userId === null ? null : <OrdersWithUnreadedMessagesContainer key={userId} userId={userId} />;
}

function OrdersWithUnreadedMessagesContainer({ userId }: { userId: number }) {
  const dispatch = useAppDispatch();
  const lang = useAppSelector(selectLang);
  const isMoratorium = useAppSelector(selectIsMoratorium);
  const count = useAppSelector(selectUnreadDealsCount);
  const deals = useAppSelector(selectUnreadDeals);
  const isLoading = useAppSelector(selectIsUnreadDealsLoading);
  const hasFailed = useAppSelector(selectHasUnreadDealsFailed);
  const nextPage = useAppSelector(selectNextUnreadDealsPage);
  const isMarking = useAppSelector(selectIsDealsDisabled);

  const load = (page: number) => void dispatch(getOrdersWithUnreadedMessages(page));
  useChannel(`Update_order_${userId}`, () => load(1));
  // The list follows the count on the header's badge.
  useLoadOnFocus(() => load(1), `${lang}-${isMoratorium}-${count}`);

  const markRead = async () => {
    const answer = await dispatch(readDealMessages());
    showRejection(answer);
  };

  return (
    <UnreadDealsList
      deals={deals}
      userId={userId}
      isLoading={isLoading}
      hasFailed={hasFailed}
      isMarking={isMarking}
      onRefresh={() => !isLoading && load(1)}
      onLoadMore={() => nextPage && load(nextPage)}
      onMarkRead={() => void markRead()}
    />
  );
}
