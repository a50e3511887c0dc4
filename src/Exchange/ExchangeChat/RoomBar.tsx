import { View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { AppIcon } from '@/components/icons/AppIcon';
import { PickerField } from '@/components/inputs/PickerField';
import { Colors } from '@/components/theme/Colors';
import { useDarkLook } from '@/components/theme/useDarkLook';
import { BodyText } from '@/components/typography/texts';
import { addSeparator } from '@/core/appHelpers';
import { darkMode, width } from '@/core/config';
import { UNKNOWN_FIGURE } from '@/core/helpers/formatWorth';
import { useTranslate } from '@/core/localeService';

import { useFontScale } from '../components/useFontScale';
import { exchangeChatStyles as styles } from './exchangeChatStyles';

export type RoomChoice = {
  room: string;
  chatLanguages: string[];
  countOnline: number | undefined;
  onChangeRoom: (room: string) => void;
};

type Props = RoomChoice & { isLocked: boolean; onToggleLock: () => void };

/** Who is online, whether the list follows new messages, and the room. */
export function RoomBar({ room, chatLanguages, countOnline, isLocked, onChangeRoom, onToggleLock }: Props) {
  const t = useTranslate();
  const lockedColor = useDarkLook() ? darkMode.BLUE_COLOR : Colors.BLUE;
  const count = countOnline === undefined ? UNKNOWN_FIGURE : addSeparator(countOnline);

  return (
    <View style={styles.roomBar}>
      <View accessible role="img" aria-label={`${t('added.online')}: ${count}`} style={styles.online}>
        <AppIcon name="user" style={styles.onlineIcon} />
        <BodyText>{count}</BodyText>
      </View>
      <IconButton
        iconName="lock"
        role="switch"
        aria-checked={isLocked}
        label={t('added.scrollLock')}
        size={20}
        color={isLocked ? lockedColor : Colors.ICON_COLOR}
        onPress={onToggleLock}
      />
      <PickerField
        editable
        noTitle
        modalHeaderText={t('settings.language')}
        list={chatLanguages.map((code) => ({ label: code.toUpperCase(), value: code }))}
        selectedValue={room}
        mandatorySelectedValue={room.toUpperCase()}
        onChange={onChangeRoom}
        style={{ width: width(88) * useFontScale() }}
        stylePicker={styles.pickerBox}
      />
    </View>
  );
}
