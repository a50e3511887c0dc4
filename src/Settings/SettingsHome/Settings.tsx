import { Image, StyleSheet, View } from 'react-native';

import { TechnicalWorkBannerContainer } from '@/components/banners/TechnicalWorkBannerContainer';
import { HeaderContainer } from '@/components/Header/HeaderContainer';
import { Colors } from '@/components/theme/Colors';
import { UnknownOutcomeLinks } from '@/components/warnings/UnknownOutcomeNotice';
import { width } from '@/core/config';
import { useTranslate } from '@/core/localeService';
import { navigate } from '@/core/navigationService';
import { selectableLanguages } from '@/i18n/selectableLanguages';

import { Menu, menuStyles } from '../components/Menu';
import { MenuRow } from '../components/MenuRow';
import { openSitePage } from './openSitePage';
import { SignOutRows } from './SignOutRows';
import { ZizBanner, ZorBanner } from './SubscriptionBanners';

type Props = {
  isAuthorized: boolean;
  hasBurnAddresses: boolean;
  language: string;
  isDarkMode: boolean;
  onToggleTheme: () => void;
  onSignOut: () => void;
};

const burning = { iconName: 'local_fire_department', iconColor: Colors.ERROR } as const;

export function Settings({ isAuthorized, hasBurnAddresses, language, isDarkMode, onToggleTheme, onSignOut }: Props) {
  const t = useTranslate();
  const flag = Object.values(selectableLanguages).find(({ langTag }) => langTag === language)?.img;

  return (
    <View style={menuStyles.screen}>
      <HeaderContainer title={t('components.settings')} />
      <UnknownOutcomeLinks places={['subscriptions']} />
      <TechnicalWorkBannerContainer />
      <Menu testID="settings-menu">
        <ZizBanner />
        <ZorBanner />
        <MenuRow
          iconName={isDarkMode ? 'light' : 'dark'}
          title={t('settings.darkTheme')}
          isOn={isDarkMode}
          onPress={onToggleTheme}
        />
        {isAuthorized && (
          <>
            <MenuRow iconName="lock" title={t('settings.securitySettings')} onPress={() => navigate('Security')} />
            {hasBurnAddresses && (
              <>
                <MenuRow
                  {...burning}
                  title={t('settings.zizAddressForBurning')}
                  onPress={() => navigate('ZizAddressBurning')}
                />
                <MenuRow
                  {...burning}
                  title={t('settings.zorAddressForBurning')}
                  onPress={() => navigate('ZorAddressBurning')}
                />
              </>
            )}
            <MenuRow
              iconName="user"
              title={t('settings.accountSettings')}
              onPress={() => navigate('AccountSettings')}
            />
          </>
        )}
        <MenuRow iconName="info_page" title={t('settings.informationPages')} onPress={() => navigate('Information')} />
        <MenuRow iconName="commission" title={t('settings.fee')} onPress={() => navigate('Commissions')} />
        {isAuthorized && (
          <MenuRow iconName="bell" title={t('settings.notifications')} onPress={() => navigate('Notifications')} />
        )}
        <MenuRow iconName="FAQ" title="FAQ" rightIconName="link" onPress={() => openSitePage('faq')} />
        <MenuRow
          iconName="support"
          title={t('settings.technicalSupport')}
          rightIconName="link"
          onPress={() => openSitePage('support')}
        />
        <MenuRow
          iconName="language"
          title={t('settings.language')}
          rightPicture={flag && <Image aria-hidden testID="language-flag" source={flag} style={styles.flag} />}
          onPress={() => navigate('ChangeLanguage')}
        />
        <MenuRow iconName="info" title={t('settings.aboutApp')} onPress={() => navigate('AboutApp')} />
        <MenuRow
          iconName="vorda"
          title={t('settings.goVorda')}
          rightIconName="link"
          onPress={() => openSitePage('home')}
        />
        {isAuthorized && <SignOutRows onSignOut={onSignOut} />}
      </Menu>
    </View>
  );
}

const styles = StyleSheet.create({
  flag: { width: width(22), height: width(16) },
});
