import { useState } from 'react';
import { ScrollView, Text } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Touchable } from '@/components/buttons/Touchable';
import { CheckMark } from '@/components/inputs/CheckBox';
import { Chip, ChipLine } from '@/components/inputs/Chip';
import { MultiPickerBox, type MultiPickerBoxProps } from '@/components/inputs/MultiPickerBox';
import type { PickerEntry } from '@/components/inputs/pickerEntries';
import { pickerFieldStyles } from '@/components/inputs/pickerFieldStyles';
import { PickerFrame, type PickerFrameProps } from '@/components/inputs/PickerFrame';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { useDarkLook } from '@/components/theme/useDarkLook';
import { Modal } from '@/components/windows/Modal';
import { WindowPanel } from '@/components/windows/WindowPanel';
import { darkMode, lightMode } from '@/core/config';
import { useTranslate } from '@/core/localeService';

import { editPersonalDataStyles as styles } from './editPersonalDataStyles';

type Props<Entry> = PickerFrameProps &
  MultiPickerBoxProps & {
    /** In the order of the chips and the rows. */
    list: readonly Entry[];
    selectedData: readonly Entry[];
    onAddItem: (entry: Entry) => void;
    onRemoveItem: (entry: Entry) => void;
  };

/** A field for any number of entries out of a list. The caller owns the selection. */
export function MultiPickerField<Entry extends PickerEntry>(props: Props<Entry>) {
  const { list, selectedData, onAddItem, onRemoveItem, title, placeholder } = props;
  const t = useTranslate();
  const isDark = useDarkLook(props.isDarkMode);
  const [isOpen, setOpen] = useState(false);
  const isChosen = (entry: Entry) => selectedData.some(({ value }) => value === entry.value);

  const close = () => setOpen(false);

  return (
    <PickerFrame {...props}>
      <MultiPickerBox
        {...props}
        name={title || placeholder}
        hasSelection={selectedData.length > 0}
        isOpen={isOpen}
        onOpen={() => setOpen(true)}
      >
        <ChipLine>
          {list.filter(isChosen).map((entry) => (
            <Chip key={entry.value} label={entry.label} onRemove={() => onRemoveItem(entry)} isDarkMode={isDark} />
          ))}
        </ChipLine>
      </MultiPickerBox>
      <Modal visible={isOpen} closeModal={close} label={placeholder} styleBody={styles.sheet}>
        <WindowPanel title={placeholder} closeModal={close} isDarkMode={isDark}>
          <ScrollView
            showsVerticalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={pickerFieldStyles.rows}
          >
            {list.map((entry) => (
              <Touchable
                key={entry.value}
                adjoins
                role="checkbox"
                aria-checked={isChosen(entry)}
                onPress={() => (isChosen(entry) ? onRemoveItem : onAddItem)(entry)}
                style={pickerFieldStyles.row}
                pressedStyle={{ backgroundColor: (isDark ? darkMode : lightMode).ACTIVE_TOUCHABLE_COLOR }}
              >
                <Text style={[pickerFieldStyles.text, isDark && darkModeStyles.textWhiteColor]}>{entry.label}</Text>
                <CheckMark checked={isChosen(entry)} />
              </Touchable>
            ))}
          </ScrollView>
          <Button
            title={t('trustedAddresses.choose')}
            onPress={close}
            darkMode={isDark}
            style={[pickerFieldStyles.footerButton, styles.chooseButton]}
          />
        </WindowPanel>
      </Modal>
    </PickerFrame>
  );
}

export const MultiPickerFieldContainer = MultiPickerField;
