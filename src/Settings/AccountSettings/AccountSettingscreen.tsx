import { useReading } from '@/components/hooks/useReading';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectCurrency, selectLang } from '@/store/selectors';
import { setSupportPush } from '@/store/settings/actions/preferences';
import { getCurrencies } from '@/store/settings/actions/referenceLists';
import { showRejection } from '@/store/showServiceError';

import { AccountSettings } from './AccountSettings';

export const AccountSettingscreen = () => <AccountSettingsContainer />;

function AccountSettingsContainer() {
  const dispatch = useAppDispatch();
  const currency = useAppSelector(selectCurrency);
  const language = useAppSelector(selectLang);
  const isSupportPush = useAppSelector((state) => state.settings.isSupportPush);

  useReading(getCurrencies, [language]);

  // The switch moves only once the service has taken the change.
  const togglePush = async () => {
    const answer = await dispatch(setSupportPush(!isSupportPush));
    showRejection(answer);
  };

  return <AccountSettings currency={currency} isSupportPush={isSupportPush} onTogglePush={togglePush} />;
}
