/*
 * Connects the language list to the store and the device. A choice is written to device storage
 * first, then put in the store, then sent to the server for an authorized user, and last the
 * screen closes.
 */
import { useNavigation, useRoute } from '@react-navigation/native';

import { closeOwnRoute } from '@/components/stack/closeOwnRoute';
import { deviceStorage } from '@/core/deviceStorage';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getUnreadedNotifications } from '@/store/notificationsUnreaded/unreadNotificationsActions';
import { selectIsAuthorized, selectLang } from '@/store/selectors';
import { changeLanguage, setLanguageOnServer } from '@/store/settings/actions/preferences';

import { ChangeLanguage } from './ChangeLanguage';

export const ChangeLanguageScreen = () => <ChangeLanguageContainer />;

function ChangeLanguageContainer() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const route = useRoute();
  const language = useAppSelector(selectLang);
  const isAuthorized = useAppSelector(selectIsAuthorized);

  const choose = async (chosen: string) => {
    // A failed write ends the choice here: the store keeps the old language and the screen stays
    // open.
    if (!(await deviceStorage.trySetItem('language', chosen))) return;
    dispatch(changeLanguage(chosen));
    if (isAuthorized) {
      // Neither request is awaited, so closing does not wait for the network.
      void dispatch(getUnreadedNotifications(1, false));
      void dispatch(setLanguageOnServer(chosen));
    }
    closeOwnRoute(navigation, route);
  };

  return <ChangeLanguage language={language} onChoose={(chosen) => void choose(chosen)} />;
}
