import { PlainScreen } from '@/components/PlainScreen';

export const ChooseCurrencyScreen = () => <PlainScreen title="settings.currencySelection" />;
