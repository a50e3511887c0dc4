import { StyleSheet, Text, View } from 'react-native';

import { sp, width } from '@/core/config';
import { useTranslate } from '@/core/localeService';

import { AppIcon } from '../icons/AppIcon';
import { Colors } from '../theme/Colors';
import { darkModeStyles } from '../theme/darkModeStyles';
import { Font } from '../theme/theme';
import { useDarkLook } from '../theme/useDarkLook';

/** Stands in place of a trading button while the service takes no orders for a coin. */
export function TradingNotAvailableWarning({ warningText }: { warningText?: string }) {
  const t = useTranslate();
  const isDark = useDarkLook();

  return (
    <View style={styles.row}>
      <AppIcon name="info_app" style={[styles.icon, isDark && darkModeStyles.iconMainColor]} />
      <Text style={[styles.text, isDark && darkModeStyles.secondaryTextColor]}>
        {warningText || t('exchangeDetail.tradingIsNotAvailableAtTheMoment')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: width(10),
    paddingVertical: sp(10),
  },
  icon: { fontSize: sp(24), color: Colors.ICON_COLOR },
  text: { ...Font.fieldFont, fontSize: sp(16), flexShrink: 1, minWidth: 0 },
});
