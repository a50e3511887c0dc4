import { Image, Text, View } from 'react-native';

import background from '@/assets/img/paramining_background.png';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { trimSeparator } from '@/core/appHelpers';
import type { Numeric } from '@/core/decimal';
import { useTranslate } from '@/core/localeService';
import { useIsDarkMode } from '@/store/hooks';

import { walletDetailStyles as styles } from './walletDetailStyles';

/** It grows in steps far finer than the coin's two decimals. */
const PARAMINING_DECIMALS = 8;

export function ParaminingBalance({ paramining }: { paramining: Numeric }) {
  const t = useTranslate();
  const isDark = useIsDarkMode();

  return (
    <View style={[styles.paraminingCard, isDark && darkModeStyles.secondaryColor]}>
      <Image source={background} resizeMode="cover" style={styles.pattern} />
      <Text style={[styles.paraminingAmount, isDark && darkModeStyles.textWhiteColor]}>
        {`${trimSeparator(paramining, PARAMINING_DECIMALS)} PZM`}
      </Text>
      <Text style={[styles.paraminingLabel, isDark && darkModeStyles.secondaryTextColor]}>
        {t('walletDetail.paraminingBalance')}
      </Text>
    </View>
  );
}
