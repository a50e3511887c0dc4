import { Text, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { copyWithNotice } from '@/components/copyWithNotice';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { Tooltip } from '@/components/Tooltip';
import { useTranslate } from '@/core/localeService';
import { useIsDarkMode } from '@/store/hooks';

import type { TrustedAddress } from '../state/trustedAddressRecords';
import { trustedAddressesStyles as styles } from './trustedAddressesStyles';

export function RequisiteItem({ item }: { item: TrustedAddress }) {
  const t = useTranslate();
  const isDark = useIsDarkMode();

  return (
    <View style={[styles.row, isDark && darkModeStyles.secondaryColor]}>
      {item.is_secure ? (
        <Tooltip
          iconName="message_no"
          placement="top"
          text={t('trustedAddresses.whenWithdrawingToThisAddress')}
          styleIcon={styles.rowGlyph}
        />
      ) : null}
      <View style={styles.rowTexts}>
        <Text numberOfLines={2} style={[styles.name, isDark && darkModeStyles.textWhiteColor]}>
          {item.name}
        </Text>
        <Text numberOfLines={2} style={[styles.address, isDark && darkModeStyles.secondaryTextColor]}>
          {item.address}
        </Text>
      </View>
      <IconButton
        iconName="copy"
        label={t('added.copy')}
        onPress={() => void copyWithNotice(item.address)}
        iconStyle={styles.rowGlyph}
      />
    </View>
  );
}
