import { countDigitsForCcy, trimSeparator } from '@/core/appHelpers';
import { navigate } from '@/core/navigationService';

import { DealCard } from '../components/DealCard';
import { rolesInListItem } from '../rules/dealRoles';
import type { DealListItem } from '../state/deals/dealRecords';
import { chatChannelOf } from './chatChannelOf';

/** A deal with unread messages. It leads straight to the chat. */
export function OrderWithUnreadedMessage({ deal, userId }: { deal: DealListItem; userId: number }) {
  const { counterpartId, sellerUserId } = rolesInListItem(deal, userId);
  // The chat takes every other author for the arbitrator.
  const parties = counterpartId === undefined ? {} : { [counterpartId]: {} };

  const openChat = async () =>
    navigate('OrderDetailWithUnreadedMessages', {
      dealId: deal.id,
      // Without a channel the chat can still be read.
      private_chat_channel: await chatChannelOf(deal, userId).catch(() => ''),
      users: { ...parties, ...deal.users },
      status: deal.status,
      sellerId: sellerUserId,
    });

  return (
    <DealCard
      hasUnread
      deal={deal}
      userId={userId}
      sum={trimSeparator(deal.sum, countDigitsForCcy(deal.currency))}
      openedAt={deal.history?.at(-1)?.create_time}
      onPress={() => void openChat()}
    />
  );
}
