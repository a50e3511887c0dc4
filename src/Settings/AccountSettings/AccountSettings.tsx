import { View } from 'react-native';

import { HeaderContainer } from '@/components/Header/HeaderContainer';
import { useTranslate } from '@/core/localeService';
import { navigate } from '@/core/navigationService';

import { Menu, menuStyles } from '../components/Menu';
import { MenuRow } from '../components/MenuRow';

type Props = { currency: string; isSupportPush: boolean; onTogglePush: () => Promise<void> };

export function AccountSettings({ currency, isSupportPush, onTogglePush }: Props) {
  const t = useTranslate();

  return (
    <View style={menuStyles.screen}>
      <HeaderContainer isBack title={t('settings.accountSettings')} />
      <Menu>
        <MenuRow
          iconName="cash"
          title={t('settings.currencySelection')}
          value={currency}
          onPress={() => navigate('ChooseCurrency')}
        />
        <MenuRow
          iconName="wallet"
          title={t('trustedAddresses.trustedAddresses')}
          onPress={() => navigate('TrustedAddresses', { currency: undefined })}
        />
        <MenuRow iconName="card" title={t('settings.requisites')} onPress={() => navigate('Requisites')} />
        <MenuRow iconName="star" title={t('settings.featuredUsers')} onPress={() => navigate('Favorites')} />
        <MenuRow iconName="attention" title={t('settings.blackList')} onPress={() => navigate('Blacklist')} />
        <MenuRow
          iconName="push_notification"
          title={t('settings.pushNotifications')}
          isOn={isSupportPush}
          onPress={onTogglePush}
        />
      </Menu>
    </View>
  );
}
