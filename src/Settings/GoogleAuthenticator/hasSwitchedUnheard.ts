import { type Answer, isRejected } from '@/core/api/answer';
import { get2FA } from '@/store/settings/actions/secondFactors';
import { showMissingAnswer } from '@/store/showServiceError';
import type { AppThunk } from '@/store/types';

/**
 * Whether the authenticator is as asked although the service did not say so: an answer was lost, this one or one before
 * it. A user who took it for off while it is on might throw its key away, and be locked out.
 */
export const hasSwitchedUnheard =
  (answer: Answer, isOn: boolean): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    if (!isRejected(answer)) return false;
    const factors = await dispatch(get2FA());
    const hasSwitched = factors.kind === 'success' && factors.params.ga === isOn;
    if (!hasSwitched && factors.kind !== 'cancelled') showMissingAnswer(answer);
    return hasSwitched;
  };
