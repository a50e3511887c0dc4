import { PlainScreen } from '@/components/PlainScreen';

export const FavoritesScreen = () => <PlainScreen title="settings.featuredUsers" />;
