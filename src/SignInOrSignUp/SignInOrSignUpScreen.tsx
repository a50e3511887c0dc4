import { PlainScreen } from '@/components/PlainScreen';

export const SignInOrSignUpScreen = () => <PlainScreen title="auth.signIn" isFirst />;
