import { PlainScreen } from '@/components/PlainScreen';

export const AuthScreen = () => <PlainScreen title="auth.signIn" isFirst />;
