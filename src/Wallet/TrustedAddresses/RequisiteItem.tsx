import { View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { Card } from '@/components/cards/Card';
import { copyWithNotice } from '@/components/copyWithNotice';
import { Tooltip } from '@/components/tooltips/Tooltip';
import { BodyText, Caption } from '@/components/typography/texts';
import { useTranslate } from '@/core/localeService';

import type { TrustedAddress } from '../state/trustedAddresses/trustedAddressRecords';
import { trustedAddressesStyles as styles } from './trustedAddressesStyles';

export function RequisiteItem({ item }: { item: TrustedAddress }) {
  const t = useTranslate();

  return (
    <Card style={styles.row}>
      {item.is_secure ? (
        <Tooltip
          iconName="message_no"
          placement="top"
          text={t('trustedAddresses.whenWithdrawingToThisAddress')}
          styleIcon={styles.rowGlyph}
        />
      ) : null}
      <View style={styles.rowTexts}>
        <BodyText numberOfLines={2} style={styles.name}>
          {item.name}
        </BodyText>
        <Caption numberOfLines={2} style={styles.address}>
          {item.address}
        </Caption>
      </View>
      <IconButton
        iconName="copy"
        label={t('added.copy')}
        onPress={() => void copyWithNotice(item.address)}
        iconStyle={styles.rowGlyph}
      />
    </Card>
  );
}
