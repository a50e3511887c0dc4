import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View } from 'react-native';

import { useTranslate } from '@/core/localeService';

import { IconButton } from '../buttons/IconButton';
import { darkModeStyles } from '../theme/darkModeStyles';
import { useDarkLook } from '../theme/useDarkLook';
import { useInsets } from './useInsets';
import { windowStyles } from './windowStyles';

type Props = {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** Without it the title bar has no cross. */
  closeModal?: () => void;
  noHeader?: boolean;
  isDarkMode?: boolean;
  children?: ReactNode;
};

// "Offer no. 12" must not break before its number.
const BEFORE_LAST_NUMBER = / (?=\d+$)/;

/** The box of a dialog at the bottom edge, with its title bar. */
export function WindowPanel({ title, titleStyle, closeModal, noHeader, isDarkMode, children }: Props) {
  const t = useTranslate();
  const isDark = useDarkLook(isDarkMode);
  const { bottom } = useInsets();

  return (
    <View style={[windowStyles.panel, isDark && darkModeStyles.backgroundFillColor, { paddingBottom: bottom }]}>
      {!noHeader && (
        <View style={[windowStyles.header, isDark && darkModeStyles.modalHeader]}>
          <Text
            role="heading"
            numberOfLines={3}
            style={[windowStyles.title, isDark && darkModeStyles.textWhiteColor, titleStyle]}
          >
            {title?.replace(BEFORE_LAST_NUMBER, '\u00A0')}
          </Text>
          {closeModal && (
            <IconButton
              adjoins
              iconName="x-small"
              label={t('added.close')}
              size={24}
              darkMode={isDark}
              onPress={() => closeModal()}
              style={windowStyles.close}
            />
          )}
        </View>
      )}
      {children}
    </View>
  );
}
