import { PlainScreen } from '@/components/PlainScreen';

export const CommissionsScreen = () => <PlainScreen title="settings.fee" />;
