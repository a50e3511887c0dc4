import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';

import { useBackKey } from '@/components/stack/useBackKey';
import type { ScreenProps } from '@/core/routes';
import { useAppSelector } from '@/store/hooks';
import { selectIsPinStepRunning } from '@/store/selectors';

import type { PinMode } from './modes/pinMode';
import { routeModeOf } from './modes/routeModes';
import { PinCodeContainer } from './PinCodeContainer';

/** The PIN screen as a route of another room, whose `mode` says what the PIN confirms. */
export function PinModeScreen({ mode }: { mode: PinMode }) {
  const navigation = useNavigation();
  const { params } = useRoute();
  // Who leaves while the PIN is on its way would not learn what came of it.
  const isHeld = useAppSelector(selectIsPinStepRunning) || Boolean(mode.isSignIn);

  useBackKey(isHeld);
  useEffect(() => navigation.setOptions({ gestureEnabled: !isHeld }), [navigation, isHeld]);

  // New parameters are a new errand: nothing typed or accepted for the old one carries over.
  return <PinCodeContainer key={JSON.stringify(params)} mode={mode} />;
}

/** The way in, and the PIN's own change. */
export const PinCodeScreen = ({ route }: ScreenProps<'PinCode' | 'ChangePin' | 'ConfirmTransactionWithPin'>) => (
  <PinModeScreen mode={routeModeOf(route.params)} />
);
