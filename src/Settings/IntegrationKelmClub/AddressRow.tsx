import type { ReactNode } from 'react';
import { View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { Touchable } from '@/components/buttons/Touchable';
import { AppIcon } from '@/components/icons/AppIcon';
import { pickerFieldStyles } from '@/components/inputs/pickerFieldStyles';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { OneLine } from '@/components/typography/OneLine';
import { Caption } from '@/components/typography/texts';
import { useTranslate } from '@/core/localeService';
import { useIsDarkMode } from '@/store/hooks';

import type { KelmAddressEntry } from '../state/records';
import { returnColorLevel } from './clubRules';
import { clubStyles as styles } from './clubStyles';

type Props = {
  name: string;
  isChosen: boolean;
  disabled?: boolean;
  onChoose: () => void;
  onRemove?: () => void;
  children?: ReactNode;
};

export function AddressRow({ name, isChosen, disabled, onChoose, onRemove, children }: Props) {
  const t = useTranslate();
  const isDark = useIsDarkMode();
  const isChecked = isChosen && !disabled;

  return (
    <View style={[styles.row, isDark && darkModeStyles.darkBlueLineBottom]}>
      <Touchable
        adjoins
        role="radio"
        aria-checked={isChecked}
        disabled={disabled}
        onPress={onChoose}
        style={[styles.rowTexts, disabled && styles.greyed]}
      >
        <OneLine text={name} ellipsizeMode="middle" style={[styles.value, isDark && darkModeStyles.textWhiteColor]} />
        {children}
      </Touchable>
      {onRemove && (
        <IconButton iconName="x-small" label={t('added.delete')} size={20} onPress={onRemove} style={styles.cross} />
      )}
      <AppIcon
        name="check"
        style={[
          pickerFieldStyles.check,
          styles.check,
          isDark && darkModeStyles.blueColor,
          !isChecked && pickerFieldStyles.unseen,
        ]}
      />
    </View>
  );
}

/** What the club knows of an address. */
export function ClubStanding({ entry }: { entry: KelmAddressEntry }) {
  const t = useTranslate();
  if (!entry.is_on_kelm) return <Caption>{t('integrationKelmClub.notHaveAccountInKelm')}</Caption>;
  if (entry.is_trusted) return null;
  const level = entry.bonus_level;

  return (
    <>
      <View style={styles.levelLine}>
        <Caption>{`${t('integrationKelmClub.levelInKelmClub')}  -  ${level === 0 ? t('integrationKelmClub.absent') : ''}`}</Caption>
        {level !== 0 && (
          <View
            role="img"
            aria-label={String(level)}
            style={[styles.level, { backgroundColor: returnColorLevel(level) }]}
          />
        )}
      </View>
      <Caption>{t('integrationKelmClub.referrals_amount', { amount: entry.referrals_amount ?? 0 })}</Caption>
    </>
  );
}
