import { Colors } from '@/components/theme/Colors';
import { useTranslate } from '@/core/localeService';

import { EntryCard } from './EntryCard';

export function ArbitrageCard(props: { disabled: boolean; onPress: () => void }) {
  const t = useTranslate();
  return <EntryCard {...props} title={t('dealDetail.appealArbitration')} iconName="attention" color={Colors.ERROR} />;
}
