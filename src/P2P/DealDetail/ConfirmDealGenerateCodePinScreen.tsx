import { useLostAnswer } from '@/components/hooks/useLostAnswer';
import { closeOwnRoute } from '@/components/stack/closeOwnRoute';
import type { ScreenProps } from '@/core/routes';
import { PinModeScreen } from '@/PinCode';

import { releaseMode } from './releaseMode';

/** Asks for the PIN that releases a deal's coins. */
export function ConfirmDealGenerateCodePinScreen({ navigation, route }: ScreenProps<'ConfirmDealGenerateCode'>) {
  // An earlier release may have gone through.
  useLostAnswer('dealStatus', (dealId) => {
    if (dealId === String(route.params.dealId)) closeOwnRoute(navigation, route);
  });

  return <PinModeScreen mode={releaseMode(route.params)} />;
}
