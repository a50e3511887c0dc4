import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { OnlineMark } from '@/components/OnlineMark';
import { Colors } from '@/components/theme/Colors';
import { useDarkLook } from '@/components/theme/useDarkLook';
import { textStyles } from '@/components/typography/texts';
import { addSeparator } from '@/core/appHelpers';
import { fontFamily, sp, width } from '@/core/config';

import type { Trader } from '../state/offerRecords';

type Props = {
  trader: Pick<Trader, 'name' | 'amount_operations' | 'rating'>;
  /** Left out, no mark is drawn. */
  isOnline?: boolean;
  /** Draws the name red: the trader has cancelled deals at the checkout. */
  isUnreliable?: boolean;
  /** The reputation follows the name in brackets, instead of standing under it. */
  isInline?: boolean;
  onPress?: () => void;
  /** Another control stands right above or below it. */
  adjoins?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A trader's online mark, name and reputation, set to the right. */
export function TraderLine({ trader, isOnline, isUnreliable, isInline, onPress, adjoins, style }: Props) {
  const { body, caption } = textStyles(useDarkLook());
  const deals = addSeparator(trader.amount_operations);
  const percent = trader.rating?.percent ?? 0;
  const nameStyle = [body, styles.name, isUnreliable && styles.unreliable];
  const lineStyle = [styles.line, style];
  const mark = isOnline !== undefined && <OnlineMark isOnline={isOnline} />;

  const content = isInline ? (
    // The mark is one of the words, so that it stays beside a name of several lines.
    <Text style={nameStyle}>
      {mark}
      {`\u00A0${trader.name} (${deals}\u00A0/\u00A0${percent}%)`}
    </Text>
  ) : (
    <>
      <View style={styles.nameRow}>
        {mark}
        <Text numberOfLines={1} style={nameStyle}>
          {trader.name}
        </Text>
      </View>
      <Text style={caption}>{`${deals}/${percent}%`}</Text>
    </>
  );

  return onPress ? (
    <Touchable role="link" adjoins={adjoins} onPress={() => onPress()} style={lineStyle}>
      {content}
    </Touchable>
  ) : (
    <View style={lineStyle}>{content}</View>
  );
}

const styles = StyleSheet.create({
  line: { alignItems: 'flex-end', gap: sp(3), flexShrink: 1, maxWidth: '100%' },
  nameRow: { flexDirection: 'row', alignItems: 'center', gap: width(6), maxWidth: '100%' },
  name: { flexShrink: 1, textAlign: 'right', fontFamily: fontFamily.Roboto500 },
  unreliable: { color: Colors.ERROR },
});
