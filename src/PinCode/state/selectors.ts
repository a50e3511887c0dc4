import type { RootState } from '@/store/types';

export const selectAttemptsCountText = (state: RootState) => String(state.pincode.attemptsCountText);
export const selectIsSecurityCode = (state: RootState) => state.pincode.isSecurityCode;
export const selectIsBan = (state: RootState) => state.pincode.isBan;

export const selectIsSupportFaceId = (state: RootState) => state.settings.isSupportFaceId;
export const selectIsSupportTouchId = (state: RootState) => state.settings.isSupportTouchId;
