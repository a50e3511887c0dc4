import { PlainScreen } from '@/components/PlainScreen';

export const NotificationsScreen = () => <PlainScreen title="notificatins.notificationArchive" />;
