import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { copyWithNotice } from '@/components/copyWithNotice';
import { AppIcon } from '@/components/icons/AppIcon';
import { Colors } from '@/components/theme/Colors';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { useDarkLook } from '@/components/theme/useDarkLook';
import { sp, width } from '@/core/config';
import { useTranslate } from '@/core/localeService';

import { offerLink } from '../rules/ownOffer';

/** Says that an offer is hidden, and copies its link. */
export function HiddenOfferMarks({ offerId }: { offerId: number }) {
  const t = useTranslate();
  const isDark = useDarkLook();

  return (
    <View style={styles.row}>
      <AppIcon name="eye-off" size={sp(20)} style={[styles.eye, isDark && darkModeStyles.iconMainColor]} />
      <IconButton
        iconName="copy"
        size={20}
        label={t('muOfferDetail.linkToHiddenOffer')}
        onPress={() => void copyWithNotice(offerLink(offerId), t('myOffer.offerLinkCopiedToClipboard'))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: width(16) },
  eye: { color: Colors.ICON_COLOR },
});
