import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { login } from '../state/signIn/signInActions';
import { SignIn } from './SignIn';

export function SignInContainer() {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector((state) => state.signIn.isLoading);

  return <SignIn isLoading={isLoading} login={(...args) => void dispatch(login(...args))} />;
}
