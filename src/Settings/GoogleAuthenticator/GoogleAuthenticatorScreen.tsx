import { PlainScreen } from '@/components/PlainScreen';

export const GoogleAuthenticatorScreen = () => <PlainScreen title="signIn.codeGoogleAuthenticator" />;
