import { useIsFocused } from '@react-navigation/native';

import { ToastsRoot } from '@/components/windows/ToastsRoot';
import type { ScreenProps } from '@/core/routes';

import { Auth } from './Auth';

export function AuthScreen({ route }: ScreenProps<'Auth'>) {
  return (
    <ToastsRoot isFocused={useIsFocused()}>
      <Auth params={route.params} />
    </ToastsRoot>
  );
}
