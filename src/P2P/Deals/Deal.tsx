import { navigate } from '@/core/navigationService';
import { useAppDispatch } from '@/store/hooks';

import { DealCard } from '../components/DealCard';
import { formatRate } from '../rules/formatRate';
import { cleanDealDetail } from '../state/deals/dealDetailActions';
import type { DealListItem } from '../state/deals/dealRecords';

/** One of the user's own deals. It leads to the deal's screen. */
export function Deal({ deal, userId }: { deal: DealListItem; userId: number }) {
  const dispatch = useAppDispatch();

  const open = () => {
    dispatch(cleanDealDetail());
    navigate('DealDetail', { dealId: deal.id, needChat: 'false' });
  };

  return (
    <DealCard
      deal={deal}
      userId={userId}
      sum={formatRate(deal.sum)}
      openedAt={deal.create_time}
      hasUnread={Number(deal.messages?.unreaded) > 0}
      onPress={open}
    />
  );
}
