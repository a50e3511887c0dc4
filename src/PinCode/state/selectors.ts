import type { RootState } from '@/store/types';

/** A PIN is on its way to the service. */
export const selectIsPinStepRunning = ({ pincode, deals, settings }: RootState) =>
  pincode.loading || deals.isLoadingConfirmPin || settings.isLoadingConfirmPin;

export const selectAttemptsCountText = (state: RootState) => String(state.pincode.attemptsCountText);
export const selectIsSecurityCode = (state: RootState) => state.pincode.isSecurityCode;
export const selectIsBan = (state: RootState) => state.pincode.isBan;

export const selectIsSupportFaceId = (state: RootState) => state.settings.isSupportFaceId;
export const selectIsSupportTouchId = (state: RootState) => state.settings.isSupportTouchId;
