import { StyleSheet, Text, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { Colors } from '@/components/theme/Colors';
import { fontFamily, sp, width } from '@/core/config';
import { useTranslate } from '@/core/localeService';

import { sideColors } from '../../components/sideColors';
import type { TradeSide } from '../../state/records';

const ITEMS = [
  { side: 'Sell', title: 'exchangeDetail.sell' },
  { side: 'Buy', title: 'exchangeDetail.buy' },
] as const;

export function SideSwitch({ tabType, onPress }: { tabType: TradeSide; onPress: (side: TradeSide) => void }) {
  const t = useTranslate();

  return (
    <View role="tablist" style={styles.row}>
      {ITEMS.map(({ side, title }) => {
        const isActive = side === tabType;
        const color = sideColors[side];
        return (
          <Touchable
            key={side}
            adjoins
            role="tab"
            testID={`side-${side}`}
            aria-selected={isActive}
            onPress={() => onPress(side)}
            style={styles.item}
          >
            <Text style={[styles.title, isActive && [styles.activeTitle, { color }]]}>{t(title)}</Text>
            {isActive && <View style={[styles.bar, { backgroundColor: color }]} />}
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  item: { flex: 1, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  title: {
    fontFamily: fontFamily.Roboto500,
    fontSize: sp(14),
    textTransform: 'uppercase',
    color: Colors.SECONDARY_TEXT_COLOR,
  },
  activeTitle: { fontFamily: fontFamily.Roboto900 },
  bar: {
    position: 'absolute',
    right: width(12),
    bottom: 0,
    left: width(12),
    height: width(3),
    borderTopLeftRadius: width(3),
    borderTopRightRadius: width(3),
  },
});
