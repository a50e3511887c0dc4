import { Colors } from '@/components/theme/Colors';
import { useDarkLook } from '@/components/theme/useDarkLook';
import { darkMode } from '@/core/config';
import { useTranslate } from '@/core/localeService';
import { navigate } from '@/core/navigationService';

import type { DealView } from '../rules/dealView';
import { EntryCard } from './EntryCard';

export function ChatCard({ deal: { dealId, order, buyer, seller } }: { deal: DealView }) {
  const t = useTranslate();
  const blue = useDarkLook() ? darkMode.BLUE_COLOR : Colors.BLUE;
  const { messages, private_chat_channel, status } = order;
  const unread = Number(messages?.unreaded) || 0;
  const all = String(messages?.all ?? 0);
  // The chat takes every other author for the arbitrator, so it is told of both, whatever the record leaves out.
  const users = { [buyer.id]: buyer, [seller.id]: seller };

  return (
    <EntryCard
      title={t('dealDetail.chatOrders')}
      counter={messages && (unread ? `${unread}/${all}` : all)}
      iconName="notification"
      color={unread ? blue : Colors.ICON_COLOR}
      onPress={() => navigate('Chat', { dealId, private_chat_channel, users, status, sellerId: seller.id })}
    />
  );
}
