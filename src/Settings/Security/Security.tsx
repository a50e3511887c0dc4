import { Image, StyleSheet, View } from 'react-native';

import logoGA from '@/assets/img/logoGA.png';
import { MoratoriumContainer } from '@/components/banners/MoratoriumContainer';
import { TechnicalWorkBannerContainer } from '@/components/banners/TechnicalWorkBannerContainer';
import { Button } from '@/components/buttons/Button';
import { HeaderContainer } from '@/components/Header/HeaderContainer';
import { width } from '@/core/config';
import { useTranslate } from '@/core/localeService';
import { navigate } from '@/core/navigationService';
import { openChangePin } from '@/PinCode';

import { Menu, menuStyles } from '../components/Menu';
import { MENU_ICON_SIZE, MenuRow } from '../components/MenuRow';
import { AUTHENTICATOR_NAME } from '../GoogleAuthenticator/authenticatorRules';
import { BiometricRow } from './BiometricRow';

type Props = {
  hasCodeWord: boolean;
  canCheckCodeWord: boolean;
  isMoratorium: boolean;
  /** Unset until it has been read. */
  userGA: boolean | undefined;
  onCreateCodeWord: () => void;
  onCheckCodeWord: () => void;
  onToggleAuthenticator: () => Promise<void>;
};

export function Security(props: Props) {
  const { hasCodeWord, canCheckCodeWord, isMoratorium, userGA } = props;
  const { onCreateCodeWord, onCheckCodeWord, onToggleAuthenticator } = props;
  const t = useTranslate();

  return (
    <View style={menuStyles.screen}>
      <HeaderContainer isBack title={t('settings.securitySettings')} />
      <TechnicalWorkBannerContainer />
      <MoratoriumContainer />
      <Menu>
        <MenuRow iconName="edit" title={t('settings.changePin')} onPress={openChangePin} />
        <MenuRow
          iconName="language"
          title={t(hasCodeWord ? 'settings.codeWordConnected' : 'settings.connectCodeWord')}
          disabled={hasCodeWord}
          onPress={onCreateCodeWord}
        />
        <BiometricRow />
        {!isMoratorium && (
          <MenuRow
            picture={<Image aria-hidden source={logoGA} style={styles.logo} />}
            title={AUTHENTICATOR_NAME}
            isOn={userGA}
            onPress={onToggleAuthenticator}
            style={menuStyles.apart}
          />
        )}
        <MenuRow
          iconName="p2p-1"
          title={t('settings.loginHistory')}
          onPress={() => navigate('LoginHistory')}
          style={menuStyles.apart}
        />
      </Menu>
      {canCheckCodeWord && (
        <Button title={t('settings.checkCodeWord')} onPress={onCheckCodeWord} style={styles.check} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  logo: { width: MENU_ICON_SIZE, height: MENU_ICON_SIZE },
  check: { margin: width(16) },
});
