import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { regenerateCode, registration, registrationConfirm } from '../state/signUp/signUpActions';
import { SignUp } from './SignUp';

export function SignUpContainer() {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector((state) => state.signUp.isLoading);

  return (
    <SignUp
      isLoading={isLoading}
      registration={(...args) => void dispatch(registration(...args))}
      registrationConfirm={(...args) => void dispatch(registrationConfirm(...args))}
      regenerateCode={(...args) => void dispatch(regenerateCode(...args))}
    />
  );
}
