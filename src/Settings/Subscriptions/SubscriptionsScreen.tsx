import { PlainScreen } from '@/components/PlainScreen';

export const SubscriptionsScreen = () => <PlainScreen title="settings.subsZiz" />;
