import { PlainScreen } from '@/components/PlainScreen';

export const SubscriptionsZorScreen = () => <PlainScreen title="settings.subZor" />;
