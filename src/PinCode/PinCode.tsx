import { ScrollView, Text, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import type { HeaderProps } from '@/components/Header/Header';
import { HeaderContainer } from '@/components/Header/HeaderContainer';
import { Spinner } from '@/components/Spinner';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { useInsets } from '@/components/windows/useInsets';
import { useTranslate } from '@/core/localeService';
import { useAppSelector, useIsDarkMode } from '@/store/hooks';

import { ErrorBox } from './ErrorBox';
import { type BiometricKey, Keyboard } from './Keyboard';
import { pinCodeStyles as styles } from './pinCodeStyles';
import { PinDots } from './PinDots';
import { selectAttemptsCountText, selectIsBan } from './state/selectors';
import { usePinEntry } from './usePinEntry';

type Props = {
  header: HeaderProps;
  title: string;
  /** An existing PIN is asked for; else a new one is typed twice. */
  havingPIN: boolean;
  showsServiceError: boolean;
  hearsKeyboard: boolean;
  biometricKey?: BiometricKey;
  onPin: (pin: string) => void;
  /** Absent while there is no PIN to forget. */
  onForgotPin?: () => void;
};

export function PinCode(props: Props) {
  const { header, title, havingPIN, showsServiceError, hearsKeyboard, biometricKey, onPin, onForgotPin } = props;
  const t = useTranslate();
  const isDark = useIsDarkMode();
  const { bottom } = useInsets();
  const refusal = useAppSelector(selectAttemptsCountText);
  const isBan = useAppSelector(selectIsBan);
  const entry = usePinEntry(havingPIN, onPin);

  const invalidPin = t('pinCode.invalidPinCode');
  const serviceError = havingPIN && showsServiceError && refusal && (isBan ? refusal : `${invalidPin}\n${refusal}`);

  return (
    <View style={[styles.screen, isDark && darkModeStyles.backgroundFillColor]}>
      <HeaderContainer {...header} />
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={[styles.body, { paddingBottom: bottom }]}>
        <View style={styles.entry}>
          <View style={styles.titleBox}>
            <Text aria-live="polite" style={[styles.title, isDark && darkModeStyles.textWhiteColor]}>
              {entry.isRepeat ? t('pinCode.repeatPin') : title}
            </Text>
          </View>
          <PinDots count={entry.length} isWrong={entry.isMismatch} />
          <ErrorBox text={entry.isMismatch ? invalidPin : serviceError || undefined} />
          <Keyboard
            hearsKeyboard={hearsKeyboard}
            biometricGlyph={biometricKey?.glyph}
            onDigit={entry.typeDigit}
            onDelete={entry.deletePinCode}
            onBiometricAuth={() => {
              entry.cleanState();
              biometricKey?.onPress();
            }}
          />
        </View>
        <View style={styles.foot}>
          {onForgotPin && (
            <Touchable onPress={onForgotPin}>
              <Text style={[styles.forgot, isDark && darkModeStyles.blueColor]}>{t('pinCode.forgotYourPinCode')}</Text>
            </Touchable>
          )}
        </View>
      </ScrollView>
    </View>
  );
}

export function PinCodeWaiting() {
  const isDark = useIsDarkMode();
  return (
    <View style={[styles.screen, styles.waiting, isDark && darkModeStyles.secondaryColor]}>
      <Spinner />
    </View>
  );
}
