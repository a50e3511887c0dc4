import { type ReactNode, useState } from 'react';
import { ScrollView } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Touchable } from '@/components/buttons/Touchable';
import { usePressAfterEditing } from '@/components/buttons/usePressAfterEditing';
import type { IconName } from '@/components/icons/AppIcon';
import { Spinner } from '@/components/Spinner';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { BottomSheetModal } from '@/components/windows/BottomSheetModal';
import { useTranslate } from '@/core/localeService';
import { useIsDarkMode } from '@/store/hooks';

import { FieldButton } from '../fields/fieldParts';
import { pickerStyles as styles } from './pickerStyles';

type ChoiceProps<Entry> = {
  entries: readonly Entry[];
  renderEntry: (entry: Entry) => ReactNode;
  onChoose: (entry: Entry) => void;
};

type Props<Entry> = ChoiceProps<Entry> & {
  iconName: IconName;
  /** The spoken name of the button. */
  label: string;
  title: string;
  /** Runs at every opening. */
  load: () => void;
  isLoading: boolean;
  whenEmpty: ReactNode;
};

/** A button in an address field, and the window in which one of the user's addresses is chosen. */
export function AddressPicker<Entry>({ iconName, label, title, load, isLoading, whenEmpty, ...choice }: Props<Entry>) {
  const [isOpen, setOpen] = useState(false);
  const open = usePressAfterEditing(() => {
    load();
    setOpen(true);
  });
  const choose = (entry: Entry) => {
    choice.onChoose(entry);
    setOpen(false);
  };
  const loaded = choice.entries.length > 0 ? <Choice {...choice} onChoose={choose} /> : whenEmpty;

  return (
    <>
      <FieldButton iconName={iconName} label={label} onPress={open} />
      <BottomSheetModal
        noScrollModalBody
        isOpen={isOpen}
        closeModal={() => setOpen(false)}
        title={title}
        modalBodyStyle={styles.body}
      >
        {isLoading ? <Spinner style={styles.spinner} /> : loaded}
      </BottomSheetModal>
    </>
  );
}

function Choice<Entry>({ entries, renderEntry, onChoose }: ChoiceProps<Entry>) {
  const t = useTranslate();
  const isDark = useIsDarkMode();
  const [chosen, setChosen] = useState<Entry>();

  return (
    <>
      <ScrollView role="radiogroup" style={styles.list} contentContainerStyle={styles.rows}>
        {entries.map((entry, index) => (
          <Touchable
            adjoins
            key={index}
            role="radio"
            aria-checked={entry === chosen}
            onPress={() => setChosen(entry)}
            style={[
              styles.row,
              isDark && darkModeStyles.subCardStyles,
              entry === chosen && (isDark ? styles.chosenRowDark : styles.chosenRow),
            ]}
          >
            {renderEntry(entry)}
          </Touchable>
        ))}
      </ScrollView>
      <Button title={t('trustedAddresses.choose')} disabled={!chosen} onPress={() => chosen && onChoose(chosen)} />
    </>
  );
}
