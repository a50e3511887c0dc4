import { PlainScreen } from '@/components/PlainScreen';

export const GalleryScreen = () => <PlainScreen title="settings.aboutApp" />;
