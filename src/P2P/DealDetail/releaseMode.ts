import type { RouteParams } from '@/core/routes';
import { type PinMode, showLockOut } from '@/PinCode';

import { confirmDeal } from '../state/deals/dealActions';

/** The PIN releases the deal's coins to the buyer, and the user returns to the deal. */
export const releaseMode = ({ dealId, method }: RouteParams['ConfirmDealGenerateCode']): PinMode => ({
  header: (t) => ({ isBack: true, title: `${t('chat.order')} ${dealId}` }),
  allowsBiometrics: false,
  sendsCoins: true,
  entry: {
    kind: 'known',
    title: 'pinCode.enterPin',
    submitPin: ({ pinCode }, screen) =>
      confirmDeal({ dealId, method, pinCode }, screen.closeRoute, (countSeconds) =>
        showLockOut({ countSeconds, isGenerateCodePin: true }, screen),
      ),
  },
});
