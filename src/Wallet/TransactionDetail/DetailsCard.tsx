import { Text, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { AppIcon } from '@/components/icons/AppIcon';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { useTranslate } from '@/core/localeService';
import { useIsDarkMode } from '@/store/hooks';

import { copyNamed } from '../Transactions/copyNamed';
import type { DetailRow } from './detailRows';
import { transactionDetailStyles as styles } from './transactionDetailStyles';

export function DetailsCard({ rows }: { rows: DetailRow[] }) {
  const isDark = useIsDarkMode();

  return (
    <View role="list" style={[styles.card, isDark && darkModeStyles.secondaryColor]}>
      {rows.map((row, index) => (
        <Row key={row.title} row={row} isFirst={index === 0} />
      ))}
    </View>
  );
}

function Row({ row: { title, value, copiedAs }, isFirst }: { row: DetailRow; isFirst: boolean }) {
  const t = useTranslate();
  const isDark = useIsDarkMode();

  return (
    <View role="listitem" style={[styles.row, !isFirst && styles.divided, isDark && darkModeStyles.darkBlueLine]}>
      <View style={styles.rowTexts}>
        <Text style={[styles.title, isDark && darkModeStyles.secondaryTextColor]}>{title}</Text>
        {value === true ? (
          <View accessible role="img" aria-label={t('added.confirmed')}>
            <AppIcon name="check" style={styles.check} />
          </View>
        ) : (
          <Text style={[styles.value, isDark && darkModeStyles.textWhiteColor]}>{value}</Text>
        )}
      </View>
      {copiedAs && value !== true && (
        <IconButton
          iconName="copy"
          size={18}
          label={`${t('added.copy')}: ${title}`}
          onPress={() => copyNamed(copiedAs, value)}
        />
      )}
    </View>
  );
}
