import { useLostAnswer } from '@/components/hooks/useLostAnswer';
import { closeOwnRoute } from '@/components/stack/closeOwnRoute';
import type { ScreenProps } from '@/core/routes';
import { PinCodeScreen } from '@/PinCode';

/** Asks for the PIN that releases a deal's coins. */
export function ConfirmDealGenerateCodePinScreen(props: ScreenProps<'ConfirmDealGenerateCode'>) {
  const { navigation, route } = props;
  // An earlier release may have gone through.
  useLostAnswer('dealStatus', (dealId) => {
    if (dealId === String(route.params.dealId)) closeOwnRoute(navigation, route);
  });

  return <PinCodeScreen {...props} />;
}
