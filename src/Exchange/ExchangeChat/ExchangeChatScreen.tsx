import { PlainScreen } from '@/components/PlainScreen';

export const ExchangeChatScreen = () => <PlainScreen title="exchangeDetail.exchangeChat" />;
