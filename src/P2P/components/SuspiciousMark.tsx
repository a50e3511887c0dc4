import { StyleSheet } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { Tooltip } from '@/components/tooltips/Tooltip';
import { fontFamily } from '@/core/config';
import { useTranslate } from '@/core/localeService';

/** Follows a rate that lies too far from the market's, and says so at a tap. */
export function SuspiciousMark({ text }: { text?: string }) {
  const t = useTranslate();
  return (
    <Tooltip
      text={text ?? t('tradeOfferDetail.noteOfferRateIsTooDifferentFromTheMarketRate')}
      styleIcon={styles.glyph}
      style={styles.note}
    />
  );
}

const styles = StyleSheet.create({
  glyph: { color: Colors.ERROR },
  note: { fontFamily: fontFamily.Roboto700, color: Colors.ERROR },
});
