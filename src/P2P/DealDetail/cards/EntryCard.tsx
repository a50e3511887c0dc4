import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { Card } from '@/components/cards/Card';
import { AppIcon, type IconName } from '@/components/icons/AppIcon';
import { BodyText, Caption } from '@/components/typography/texts';
import { fontFamily, sp, width } from '@/core/config';

type Props = {
  title: string;
  counter?: string;
  iconName: IconName;
  color: string;
  disabled?: boolean;
  onPress: () => void;
};

/** A card of one row that leads somewhere, lined up with the cards that fold. */
export const EntryCard = ({ title, counter, iconName, color, disabled, onPress }: Props) => (
  <Touchable adjoins disabled={disabled} onPress={() => onPress()} style={disabled && styles.disabled}>
    <Card style={styles.row}>
      <BodyText style={styles.title}>{title}</BodyText>
      {counter ? <Caption style={styles.counter}>{counter}</Caption> : null}
      <AppIcon name={iconName} size={sp(20)} style={{ color }} />
    </Card>
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: width(8), minHeight: 44 },
  disabled: { opacity: 0.5 },
  title: { flex: 1, minWidth: 0, fontFamily: fontFamily.Roboto500, fontSize: sp(16) },
  counter: { fontSize: sp(14) },
});
