import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { login } from '../state/signIn/signInActions';
import { SignIn } from './SignIn';

export function SignInContainer({ tabTaps }: { tabTaps: number }) {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector((state) => state.signIn.isLoading);

  return <SignIn tabTaps={tabTaps} isLoading={isLoading} login={(...args) => void dispatch(login(...args))} />;
}
