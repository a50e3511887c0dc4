import { useBackKey } from '@/components/stack/useBackKey';

import { SignInOrSignUp } from './SignInOrSignUp';

export function SignInOrSignUpScreen() {
  useBackKey();
  return <SignInOrSignUp />;
}
