import { PlainScreen } from '@/components/PlainScreen';

export const OrdersWithUnreadedMessagesScreen = () => <PlainScreen title="deals.newMessages" />;
