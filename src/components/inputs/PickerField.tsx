import { useState } from 'react';
import { Text, type StyleProp, type TextProps, type TextStyle, type ViewStyle } from 'react-native';

import { Touchable } from '../buttons/Touchable';
import { usePressAfterEditing } from '../buttons/usePressAfterEditing';
import { AppIcon } from '../icons/AppIcon';
import { Spinner } from '../Spinner';
import { lazyScreen } from '../stack/lazyScreen';
import { darkModeStyles } from '../theme/darkModeStyles';
import { disabledLook } from '../theme/disabledLook';
import { useDarkLook } from '../theme/useDarkLook';
import { OneLine } from '../typography/OneLine';
import { Modal } from '../windows/Modal';
import { WindowPanel } from '../windows/WindowPanel';
import { HeldHeight } from './HeldHeight';
import { isEmptyValue, type PickerEntry, type PickerValue } from './pickerEntries';
import { pickerFieldStyles as styles } from './pickerFieldStyles';
import { PickerFrame, type PickerFrameProps } from './PickerFrame';

// The sign-in has a picker, and its rows would bring the lists into the start.
const PickerRows = lazyScreen(async () => (await import('./PickerRows')).PickerRows);
const PickerSearchBox = lazyScreen(async () => (await import('./PickerRows')).PickerSearchBox);

type PickerFieldProps<Entry extends PickerEntry> = PickerFrameProps & {
  list: readonly Entry[];
  selectedValue?: Entry['value'] | '' | null;
  /** Without it the field keeps the choice itself. */
  onChange?: (value: Entry['value']) => void;
  /** The field opens only with this. */
  editable?: boolean;
  placeholder?: string;
  modalHeaderText?: string;
  /** Shown in place of the chosen label and the placeholder. */
  mandatorySelectedValue?: string;
  isSearch?: boolean;
  /** Shows a spinner under the rows, or in their place while there are none. */
  isRefreshData?: boolean;
  /** Given when the list could not be loaded: an empty one says so, and offers to load it again. */
  onRetry?: () => void;
  leftPrefixText?: string;
  ellipsizeMode?: TextProps['ellipsizeMode'];
  /** Lets the field grow with a label that is a sentence. */
  wrapsLabel?: boolean;
  stylePicker?: StyleProp<ViewStyle>;
  leftPrefixTextStyle?: StyleProp<TextStyle>;
};

/** A field for one choice out of a list, which opens in a panel at the bottom. */
export function PickerField<Entry extends PickerEntry>(props: PickerFieldProps<Entry>) {
  const { list, onChange, title, placeholder, isSearch } = props;
  const isDark = useDarkLook(props.isDarkMode);
  const [value, setOwnValue] = useCurrentValue(props.selectedValue);
  const [isOpen, setOpen] = useState(false);
  const [search, setSearch] = useState('');
  const header = props.modalHeaderText || placeholder || title;

  const close = () => {
    setOpen(false);
    setSearch('');
  };
  const choose = (chosen: Entry['value']) => {
    (onChange ?? setOwnValue)(chosen);
    close();
  };

  return (
    <PickerFrame {...props}>
      <PickerBox {...props} value={value} isOpen={isOpen} onOpen={() => setOpen(true)} isDark={isDark} />
      <Modal visible={isOpen} closeModal={close} label={header} styleBody={styles.panel}>
        <WindowPanel
          title={header}
          titleStyle={isDark && darkModeStyles.secondaryTextColor}
          closeModal={close}
          isDarkMode={isDark}
        >
          {isSearch && <PickerSearchBox search={search} onSearch={setSearch} isDark={isDark} />}
          {(list.length > 0 || !props.isRefreshData) && (
            <HeldHeight isHeld={search !== ''}>
              <PickerRows
                list={list}
                search={search}
                value={value}
                onChoose={choose}
                onRetry={props.onRetry}
                isDark={isDark}
              />
            </HeldHeight>
          )}
          {props.isRefreshData && <Spinner isDarkMode={isDark} style={styles.spinner} />}
        </WindowPanel>
      </Modal>
    </PickerFrame>
  );
}

export const PickerFieldContainer = PickerField;

/** Follows each change of `selectedValue`, and can be set in between. */
function useCurrentValue(selectedValue: PickerValue) {
  const [current, setCurrent] = useState({ followed: selectedValue, value: selectedValue });
  if (!Object.is(current.followed, selectedValue)) setCurrent({ followed: selectedValue, value: selectedValue });
  return [current.value, (value: PickerValue) => setCurrent({ followed: selectedValue, value })] as const;
}

type BoxState = { value: PickerValue; isOpen: boolean; onOpen: () => void; isDark: boolean };

function PickerBox<Entry extends PickerEntry>(props: PickerFieldProps<Entry> & BoxState) {
  const { value, isOpen, isDark, editable, leftPrefixText } = props;
  const open = usePressAfterEditing(props.onOpen);
  const isChosen = !isEmptyValue(value);
  const entry = isChosen ? props.list.find((candidate) => candidate.value === value) : undefined;
  const text = props.mandatorySelectedValue || (isChosen ? entry?.label : props.placeholder);
  const name = props.title || leftPrefixText || props.modalHeaderText || props.placeholder;
  const darkText = isDark && darkModeStyles.textWhiteColor;
  const textStyle = [styles.text, !isChosen && styles.placeholder, darkText, !editable && disabledLook(isDark).text];

  return (
    <Touchable
      label={[...new Set([name, text, entry?.rightLabel])].filter(Boolean).join(', ')}
      aria-expanded={isOpen}
      disabled={!editable}
      onPress={open}
      style={[
        styles.box,
        isOpen && styles.openBox,
        isDark && darkModeStyles.inputStyles,
        isDark && isOpen && darkModeStyles.inputBorderActiveColor,
        !editable && disabledLook(isDark).ground,
        props.wrapsLabel && styles.growingBox,
        props.stylePicker,
      ]}
    >
      {leftPrefixText ? (
        <Text
          numberOfLines={1}
          style={[styles.prefix, isDark && darkModeStyles.secondaryTextColor, props.leftPrefixTextStyle]}
        >
          {leftPrefixText}
        </Text>
      ) : null}
      {props.wrapsLabel ? (
        <Text style={textStyle}>{text}</Text>
      ) : (
        <OneLine ellipsizeMode={props.ellipsizeMode} text={text} style={textStyle} />
      )}
      {entry?.rightLabel ? (
        <Text numberOfLines={1} style={[styles.rightLabel, darkText]}>
          {entry.rightLabel}
        </Text>
      ) : null}
      <AppIcon
        name="arrow-down"
        style={[styles.arrow, isDark && darkModeStyles.iconMainColor, !editable && disabledLook(isDark).text]}
      />
    </Touchable>
  );
}
