import { PlainScreen } from '@/components/PlainScreen';

export const WelcomeScreen = () => <PlainScreen title="auth.signUp" isFirst />;
