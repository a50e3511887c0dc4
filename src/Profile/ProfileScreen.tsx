import { PlainScreen } from '@/components/PlainScreen';

export const ProfileScreen = () => <PlainScreen title="profile.profile" />;
