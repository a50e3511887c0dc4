import { showTabs } from '@/core/navigationService';
import type { AppThunk } from '@/store/types';

import { runDeeplinkCallback } from './deepLinkActions';

/** The end of a first PIN: the tabs, and then the link or push that has waited for them. */
export const enterApplication = (): AppThunk => (dispatch) => {
  showTabs();
  dispatch(runDeeplinkCallback());
};
