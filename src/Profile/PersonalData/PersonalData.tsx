import { View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { IconButton } from '@/components/buttons/IconButton';
import { Card } from '@/components/cards/Card';
import { copyWithNotice } from '@/components/copyWithNotice';
import { Figure } from '@/components/typography/figures';
import { useTranslate } from '@/core/localeService';

import { accountAgeText } from '../rules/profileTexts';
import type { ProfileInfo } from '../state/records';
import { personalDataStyles as styles } from './personalDataStyles';

type Props = { info: ProfileInfo; isOwn: boolean; onEdit?: () => void };

export function PersonalData({ info, isOwn, onEdit }: Props) {
  const t = useTranslate();
  const { id, country, timezone } = info;

  const row = (label: string, value: string | undefined) => (
    <Figure label={`${label}:`} value={value ?? t('pesonalDate.noData')} />
  );

  return (
    <Card isSpaced>
      <View style={styles.idRow}>
        <Figure label="ID" value={`#${id}`} />
        <IconButton
          iconName="copy"
          label={t('added.copy')}
          size={18}
          onPress={() => void copyWithNotice(String(id), t('pesonalDate.idCopied', { id }))}
        />
      </View>
      {row(t('pesonalDate.accountCreated'), accountAgeText(t, info.created))}
      {isOwn && row(t('pesonalDate.email'), info.email)}
      {row(t('pesonalDate.country'), country?.country_name)}
      {row(t('pesonalDate.timezone'), timezone?.time ? `UTC ${timezone.time}` : undefined)}
      {row(t('pesonalDate.languages'), info.language?.map(({ name }) => name).join(', '))}
      {row(t('pesonalDate.additionalLanguages'), info.sub_language?.join(', ') || undefined)}
      {onEdit && (
        <Button
          title={t('pesonalDate.changePersonalDetails')}
          onPress={onEdit}
          style={styles.editButton}
          styleText={styles.editTitle}
        />
      )}
    </Card>
  );
}
