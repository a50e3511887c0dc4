import { isOutcomeUnknown, isRejected } from '@/core/api/answer';
import type { RequestThunk } from '@/store/types';

import type { NewPins } from '../state/pinCodeActions';
import type { NewPinEntry, PinScreen } from './pinMode';

type Errand = {
  title: NewPinEntry['title'];
  save: (pins: NewPins, screen: PinScreen) => RequestThunk;
  /** Has the user type the PIN that the service holds by now. */
  askCurrentPin: (screen: PinScreen) => void;
};

/**
 * The service may have taken a PIN whose answer was lost, and would then refuse every further try.
 * So a refusal after such a try leads to the question for the current PIN.
 */
export const newPinEntry = (errand: Errand, mayBeTaken = false): NewPinEntry => ({
  kind: 'new',
  title: errand.title,
  savePin: (pins, screen) => async (dispatch) => {
    const answer = await dispatch(errand.save(pins, screen));
    // After a success the screen stays only if the device could not store the PIN.
    if (!isRejected(answer) || isOutcomeUnknown(answer)) screen.askNewPin(newPinEntry(errand, true));
    else if (mayBeTaken) errand.askCurrentPin(screen);
  },
});
