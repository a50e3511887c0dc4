import { View } from 'react-native';

import { FieldError } from '@/components/inputs/FieldError';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { BodyText } from '@/components/typography/texts';
import { useTranslate } from '@/core/localeService';
import { useIsDarkMode } from '@/store/hooks';

import { formatAmount } from '../../rules/formatAmount';
import { totalsStyles as styles } from './totalsStyles';

type Props = { finalSum: string; walletName: string; isNotEnoughMoney: boolean };

export function TotalConclusionItem({ finalSum, walletName, isNotEnoughMoney }: Props) {
  const t = useTranslate();
  const isDark = useIsDarkMode();

  return (
    <View>
      <View style={[styles.row, styles.totalRow, isDark && darkModeStyles.darkBlueLineBottom]}>
        <BodyText style={styles.label}>{t('sendTransacrion.totalConclusion')}</BodyText>
        <BodyText style={[styles.value, styles.total, isNotEnoughMoney && styles.tooMuch]}>
          {formatAmount(finalSum, walletName)}
        </BodyText>
      </View>
      {isNotEnoughMoney && (
        <FieldError error={t('sendTransacrion.valueGreaterThanAvailableBalance')} style={styles.error} />
      )}
    </View>
  );
}
