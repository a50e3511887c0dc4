import { PlainScreen } from '@/components/PlainScreen';

export const ChooseLanguageScreen = () => <PlainScreen title="changeLanguage.languageSelection" isFirst />;
