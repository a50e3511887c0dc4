import { Text, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { useTranslate } from '@/core/localeService';
import { useIsDarkMode } from '@/store/hooks';

import { authStyles as styles } from './authStyles';

export const SIGN_IN_TAB = 0;
export const SIGN_UP_TAB = 1;

const titles = ['auth.signIn', 'auth.signUp'] as const;

type Props = { activeIndex: number; setActiveIndex: (index: number) => void };

export function AuthTabs({ activeIndex, setActiveIndex }: Props) {
  const t = useTranslate();
  const isDark = useIsDarkMode();
  const isActive = (index: number) => index === activeIndex;
  const activeTab = [styles.activeTab, isDark && darkModeStyles.buttonWithBorder];
  const activeLabel = isDark ? darkModeStyles.buttonTextColor : styles.activeLabel;

  return (
    <View style={[styles.tabsCard, isDark && darkModeStyles.subCardStyles]}>
      <View role="tablist" style={[styles.pill, isDark && darkModeStyles.inputFillColor]}>
        {titles.map((title, index) => (
          <Touchable
            key={title}
            role="tab"
            aria-selected={isActive(index)}
            onPress={() => setActiveIndex(index)}
            style={[styles.tab, index === SIGN_UP_TAB && styles.signUpTab, isActive(index) && activeTab]}
          >
            <Text
              numberOfLines={1}
              style={[styles.label, isDark && darkModeStyles.secondaryTextColor, isActive(index) && activeLabel]}
            >
              {t(title)}
            </Text>
          </Touchable>
        ))}
      </View>
    </View>
  );
}
