import { navigate } from '@/core/navigationService';

export const openChangePin = (): void => navigate('ChangePin', { isSettings: true });
