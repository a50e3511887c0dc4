import { useLostAnswer } from '@/components/hooks/useLostAnswer';
import { closeOwnRoute } from '@/components/stack/closeOwnRoute';
import type { ScreenProps } from '@/core/routes';
import { PinModeScreen, useCloseWhenLeft } from '@/PinCode';

import { releaseMode } from './releaseMode';

/** Asks for the PIN that releases a deal's coins. */
export function ConfirmDealGenerateCodePinScreen({ navigation, route }: ScreenProps<'ConfirmDealGenerateCode'>) {
  const close = () => closeOwnRoute(navigation, route);

  useCloseWhenLeft(close);
  // An earlier release may have gone through.
  useLostAnswer('dealStatus', (dealId) => {
    if (dealId === String(route.params.dealId)) close();
  });

  return <PinModeScreen mode={releaseMode(route.params)} />;
}
