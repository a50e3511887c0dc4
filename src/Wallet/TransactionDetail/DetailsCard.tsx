import { View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { Card } from '@/components/cards/Card';
import { AppIcon } from '@/components/icons/AppIcon';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { BodyText, Caption } from '@/components/typography/texts';
import { useTranslate } from '@/core/localeService';
import { useIsDarkMode } from '@/store/hooks';

import { copyNamed } from '../components/copyNamed';
import type { DetailRow } from './detailRows';
import { transactionDetailStyles as styles } from './transactionDetailStyles';

export function DetailsCard({ rows }: { rows: DetailRow[] }) {
  return (
    <Card role="list" style={styles.details}>
      {rows.map((row, index) => (
        <Row key={row.title} row={row} isFirst={index === 0} />
      ))}
    </Card>
  );
}

function Row({ row: { title, value, copiedAs }, isFirst }: { row: DetailRow; isFirst: boolean }) {
  const t = useTranslate();
  const isDark = useIsDarkMode();

  return (
    <View role="listitem" style={[styles.row, !isFirst && styles.divided, isDark && darkModeStyles.darkBlueLine]}>
      <View style={styles.rowTexts}>
        <Caption>{title}</Caption>
        {value === true ? (
          <View accessible role="img" aria-label={t('added.confirmed')}>
            <AppIcon name="check" style={styles.check} />
          </View>
        ) : (
          <BodyText style={styles.value}>{value}</BodyText>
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
