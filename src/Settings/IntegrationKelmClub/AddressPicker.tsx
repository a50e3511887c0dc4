import { useState } from 'react';
import { View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { AppIcon } from '@/components/icons/AppIcon';
import { pickerFieldStyles } from '@/components/inputs/pickerFieldStyles';
import { PickerFrame } from '@/components/inputs/PickerFrame';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { OneLine } from '@/components/typography/OneLine';
import { BottomSheetModal } from '@/components/windows/BottomSheetModal';
import { useTranslate } from '@/core/localeService';
import { useIsDarkMode } from '@/store/hooks';

import { valueOfEntry } from '../state/integrationKelmClub/valueOfEntry';
import type { KelmAddressEntry } from '../state/records';
import { AddressRow, ClubStanding } from './AddressRow';
import { clubStyles as styles } from './clubStyles';

export type Choice = { value: string; isTrusted: boolean };

export const noIntegration: Choice = { value: '', isTrusted: false };

/** The same in every language. */
const SHEET_TITLE = 'Выбор адреса';

type Props = {
  entries: readonly KelmAddressEntry[];
  choice: Choice;
  onChoose: (choice: Choice) => void;
  onRemove: (index: number) => void;
};

export function AddressPicker({ entries, choice, onChoose, onRemove }: Props) {
  const t = useTranslate();
  const isDark = useIsDarkMode();
  const [isOpen, setIsOpen] = useState(false);
  const title = t('integrationKelmClub.chooseAnAddress');

  const nameOf = ({ value, isTrusted }: Choice) => {
    if (!value) return t('integrationKelmClub.noIntegration');
    return isTrusted ? t('integrationKelmClub.trusted') : value;
  };

  const rowProps = (offered: Choice) => ({
    name: nameOf(offered),
    isChosen: offered.value === choice.value,
    onChoose: () => {
      onChoose(offered);
      setIsOpen(false);
    },
  });

  return (
    <PickerFrame title={title}>
      <Touchable
        label={`${title}: ${nameOf(choice)}`}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(true)}
        style={[pickerFieldStyles.box, isDark && darkModeStyles.inputStyles]}
      >
        <OneLine
          text={nameOf(choice)}
          ellipsizeMode="middle"
          style={[pickerFieldStyles.text, isDark && darkModeStyles.textWhiteColor]}
        />
        <AppIcon
          name={isOpen ? 'arrow-up' : 'arrow-down'}
          style={[pickerFieldStyles.arrow, isDark && darkModeStyles.iconMainColor]}
        />
      </Touchable>
      <BottomSheetModal
        isOpen={isOpen}
        title={SHEET_TITLE}
        closeModal={() => setIsOpen(false)}
        modalBodyStyle={styles.sheet}
      >
        <View role="radiogroup">
          <AddressRow {...rowProps(noIntegration)} />
          {entries.map((entry, index) => (
            <AddressRow
              key={valueOfEntry(entry)}
              {...rowProps({ value: valueOfEntry(entry), isTrusted: Boolean(entry.is_trusted) })}
              disabled={!entry.is_on_kelm}
              onRemove={entry.is_on_kelm && (entry.is_trusted || entry.kelm_prizm) ? () => onRemove(index) : undefined}
            >
              <ClubStanding entry={entry} />
            </AddressRow>
          ))}
        </View>
      </BottomSheetModal>
    </PickerFrame>
  );
}
