import { useEffect } from 'react';

import { useBackKey } from '@/components/stack/useBackKey';
import type { ScreenProps } from '@/core/routes';
import { useAppSelector } from '@/store/hooks';

import { routeModeOf } from './modes/routeModes';
import { PinCodeContainer } from './PinCodeContainer';
import { selectIsPinStepRunning } from './state/selectors';

type Props = ScreenProps<
  'PinCode' | 'ChangePin' | 'ConfirmGenerateActivationKey' | 'ConfirmDealGenerateCode' | 'ConfirmTransactionWithPin'
>;

export function PinCodeScreen({ navigation, route }: Props) {
  const mode = routeModeOf(route.params);
  // Who leaves while the PIN is on its way would not learn what came of it.
  const isHeld = useAppSelector(selectIsPinStepRunning) || Boolean(mode.isSignIn);

  useBackKey(isHeld);
  useEffect(() => navigation.setOptions({ gestureEnabled: !isHeld }), [navigation, isHeld]);

  // New parameters are a new errand: nothing typed or accepted for the old one carries over.
  return <PinCodeContainer key={JSON.stringify(route.params)} mode={mode} />;
}
