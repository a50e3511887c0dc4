import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { fontFamily, height, sp, width } from '@/core/config';

import { BodyText, Caption } from './texts';

type Props = { label: string; value?: string; valueStyle?: StyleProp<TextStyle>; style?: StyleProp<ViewStyle> };

type FigureProps = Props & {
  /** Shares a row evenly with its neighbours. */
  isColumn?: boolean;
};

/** A value in full, under its name. */
export const Figure = ({ label, value, isColumn, valueStyle, style }: FigureProps) => (
  <View style={[styles.figure, isColumn && styles.column, style]}>
    <Caption>{label}</Caption>
    <BodyText selectable style={[styles.value, valueStyle]}>
      {value}
    </BodyText>
  </View>
);

type FigureRowProps = Props & {
  /** Follows the name. */
  tooltip?: ReactNode;
  /** Stands at the right end, in place of a `value` that is more than a text. */
  children?: ReactNode;
};

/** A name at the left and its value at the right. */
export const FigureRow = ({ label, tooltip, value, valueStyle, style, children }: FigureRowProps) => (
  <View style={[styles.row, style]}>
    <Caption style={styles.label}>{label}</Caption>
    {tooltip}
    <View style={styles.end}>{children ?? <BodyText style={[styles.rowValue, valueStyle]}>{value}</BodyText>}</View>
  </View>
);

const styles = StyleSheet.create({
  figure: { gap: height(4) },
  column: { flex: 1 },
  value: { fontFamily: fontFamily.Roboto500, lineHeight: sp(20) },
  row: { flexDirection: 'row', alignItems: 'center', gap: width(8) },
  label: { flexShrink: 1 },
  // The name gives way first, but a long value leaves it a part of the row.
  end: { flexGrow: 1, maxWidth: '70%', marginLeft: 'auto', alignItems: 'flex-end' },
  rowValue: { maxWidth: '100%', textAlign: 'right' },
});
