import { View } from 'react-native';

import { Card } from '@/components/cards/Card';
import { Tooltip } from '@/components/tooltips/Tooltip';
import { BodyText, Caption } from '@/components/typography/texts';
import { useTranslate } from '@/core/localeService';

import { presenceText } from '../rules/profileTexts';
import type { ProfileInfo } from '../state/records';
import { ListToggles } from './ListToggles';
import { personalDataStyles as styles } from './personalDataStyles';

type Props = {
  info: ProfileInfo;
  isOwn: boolean;
  /** The user has cancelled deals. */
  isWarned: boolean;
};

export function NameCard({ info, isOwn, isWarned }: Props) {
  const t = useTranslate();

  return (
    <Card style={styles.nameCard}>
      <View style={styles.nameBox}>
        <View style={styles.line}>
          {isWarned && (
            <Tooltip
              placement="bottom"
              text={t('pesonalDate.beCareful')}
              styleIcon={styles.warned}
              style={styles.warning}
            />
          )}
          <BodyText role="heading" style={[styles.name, isWarned && styles.warned]}>
            {info.name || t('favorites.noName')}
          </BodyText>
        </View>
        {!isOwn && <Caption>{presenceText(t, info)}</Caption>}
      </View>
      <ListToggles user={info} isOwn={isOwn} />
    </Card>
  );
}
