import { StyleSheet, Text } from 'react-native';

import { AppIcon } from '@/components/icons/AppIcon';
import { ListItem } from '@/components/lists/ListItem';
import { Colors } from '@/components/theme/Colors';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { Font, Icon } from '@/components/theme/theme';
import { useDarkLook } from '@/components/theme/useDarkLook';
import { OneLine } from '@/components/typography/OneLine';
import { height, sp, width } from '@/core/config';
import { formatDate, type ServiceDate } from '@/core/dates';

type Props = {
  address: { user_name?: string | null; user_address?: string | null; user_date?: ServiceDate };
  onPress?: () => void;
  isZOR?: boolean;
};

/** One of the user's deposit addresses. */
export function ListItemAddress({ address, onPress, isZOR }: Props) {
  const isDark = useDarkLook();
  const date = formatDate(address.user_date, 'DD.MM.YYYY HH:mm');
  const secondary = isDark && darkModeStyles.secondaryTextColor;

  return (
    <ListItem
      testID="address-row"
      onPress={onPress}
      style={[styles.row, isDark && (isZOR ? darkModeStyles.secondaryColor : darkModeStyles.noneColor)]}
      styleBody={styles.lines}
      bodyElement={
        <>
          {address.user_name ? (
            <OneLine ellipsizeMode="middle" text={address.user_name} style={[styles.name, secondary]} />
          ) : null}
          {address.user_address ? (
            <OneLine
              ellipsizeMode="middle"
              text={address.user_address}
              style={[Font.font, isDark && darkModeStyles.textWhiteColor]}
            />
          ) : null}
          {date ? <Text style={[Font.fieldFont, secondary]}>{date}</Text> : null}
        </>
      }
      rightElement={<AppIcon name="arrow-right-fill" style={[styles.arrow, isDark && darkModeStyles.iconMainColor]} />}
    />
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    gap: width(10),
    marginVertical: height(1),
    borderRadius: width(4),
    backgroundColor: Colors.WHITE,
  },
  lines: { gap: height(4) },
  name: { ...Font.font, color: Colors.SECONDARY_TEXT_COLOR },
  arrow: { ...Icon.icon, fontSize: sp(24) },
});
