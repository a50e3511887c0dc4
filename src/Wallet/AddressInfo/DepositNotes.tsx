import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import { AppIcon } from '@/components/icons/AppIcon';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { getNoExponentValue } from '@/core/appHelpers';
import { isNumeric, type Numeric } from '@/core/decimal';
import { useTranslate } from '@/core/localeService';
import { useAppSelector, useIsDarkMode } from '@/store/hooks';

import { selectWalletDetails } from '../state/selectors';
import { addressInfoStyles as styles } from './addressInfoStyles';
import { countConfirmations, hasMinimumInput, networkWarning, waitsForConfirmations } from './depositRules';

// A limit that has not been loaded must not read as 0.
const figure = (value: Numeric) => (isNumeric(value) ? getNoExponentValue(value) : '…');

export function DepositNotes({ currency }: { currency: string }) {
  const t = useTranslate();
  const minInput = useAppSelector((state) => selectWalletDetails(state)?.min_input);
  const minConfirmation = useAppSelector((state) => selectWalletDetails(state)?.min_confirmation);
  const warning = networkWarning(currency, t);

  return (
    <View style={styles.notes}>
      {hasMinimumInput(currency) && (
        <Note>
          {t('addressInfo.minimumAmountInput')}{' '}
          <Text style={styles.noteFigure}>{`${figure(minInput)} ${currency}`}</Text>{' '}
          {t('addressInfo.smallerAmountNotBeCreditedBalanceSheet')}
        </Note>
      )}
      {waitsForConfirmations(currency) && (
        <Note>
          {t('addressInfo.creditingBalanceOccursAfter')}{' '}
          <Text style={styles.noteFigure}>{figure(countConfirmations(currency, minConfirmation))}</Text>{' '}
          {t('addressInfo.blockchainConfirmations')}
        </Note>
      )}
      {warning ? <Note isWarning>{warning}</Note> : null}
    </View>
  );
}

function Note({ isWarning, children }: { isWarning?: boolean; children: ReactNode }) {
  const isDark = useIsDarkMode();
  const color = isWarning ? styles.warning : isDark && darkModeStyles.secondaryTextColor;

  return (
    <View style={styles.note}>
      <AppIcon name="info_app" style={[styles.noteIcon, color]} />
      <Text style={[styles.noteText, color]}>{children}</Text>
    </View>
  );
}
