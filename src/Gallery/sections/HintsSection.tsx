/*
 * Shows tooltips, a countdown, address rows and country rows. The same set of tooltips is drawn on
 * the page and again inside a bottom sheet, so the two surroundings can be compared. The section
 * holds the sheet's flag and the chosen country, while the countdown keeps its end time in a
 * component of its own, so that its ticks don't redraw the rest.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { useCountdown } from '@/components/hooks/useCountdown';
import { ListItemCountryPicker } from '@/components/lists/ListItemCountryPicker';
import { Tooltip } from '@/components/tooltips/Tooltip';
import { BottomSheetModal } from '@/components/windows/BottomSheetModal';
import { formatCountdown } from '@/core/dates';
import { useTranslate } from '@/core/localeService';
import { ListItemAddress } from '@/Wallet/Addresses/ListItemAddress';

import { Sample } from '../Sample';
import { SampleText } from '../SampleText';
import { chineseText, longWord } from '../sampleTexts';

/**
 * Has every field filled in, while the second address row below leaves out user_date, so the rows
 * show both cases.
 */
const address = {
  user_name: 'Savings',
  user_address: '0x52908400098527886E0F7030069857D2E4169EE7a1b2c3d4e5f6',
  user_date: '2024-03-05 14:07:00',
};

export function HintsSection() {
  const [isSheetOpen, setSheetOpen] = useState(false);
  // Holds the label of the chosen row and starts on the first one, so a mark is visible at once.
  // Rows are matched and keyed by label, so two equal labels would both be marked and would clash
  // as keys.
  const [country, setCountry] = useState('Gabon');

  return (
    <>
      <Sample title="Tooltip">
        <Tooltips />
        <Button title="In a sheet" onPress={() => setSheetOpen(true)} />
        <BottomSheetModal isOpen={isSheetOpen} closeModal={() => setSheetOpen(false)} title="Tooltips">
          <Tooltips />
        </BottomSheetModal>
      </Sample>
      <Countdown />
      <Sample title="ListItemAddress">
        <ListItemAddress address={address} onPress={() => {}} />
        <ListItemAddress isZOR address={{ user_name: chineseText, user_address: longWord }} />
      </Sample>
      <Sample title="ListItemCountryPicker">
        {['Gabon', longWord].map((label) => (
          <ListItemCountryPicker
            key={label}
            country={{ label }}
            isSelected={label === country}
            onPress={() => setCountry(label)}
          />
        ))}
      </Sample>
    </>
  );
}

/**
 * Takes no props, so the page and the sheet are sure to get the same four tooltips: default
 * settings, another side and icon, disabled, and an overlong word.
 */
function Tooltips() {
  const t = useTranslate();
  return (
    <View style={styles.tooltips}>
      <Tooltip text={t('trustedAddresses.whenWithdrawingToThisAddress')} />
      <Tooltip text={chineseText} placement="bottom" iconName="info" />
      <Tooltip text="Never shown" disabled />
      <Tooltip text={longWord} />
    </View>
  );
}

function Countdown() {
  // Stores the moment of the end in epoch milliseconds, not the time left, so a late redraw can't
  // make the count drift. Undefined means that no count has been started. A press at 1,000,000
  // sets 1,600,000, ten minutes later; the button is disabled while the count runs, so a running
  // count can't be started over.
  const [endsAt, setEndsAt] = useState<number>();
  const { secondsLeft, isRunning } = useCountdown(endsAt);

  return (
    <Sample title="useCountdown">
      <SampleText>{formatCountdown(secondsLeft)}</SampleText>
      <Button title="Count ten minutes" disabled={isRunning} onPress={() => setEndsAt(Date.now() + 600_000)} />
    </Sample>
  );
}

const styles = StyleSheet.create({
  tooltips: { flexDirection: 'row', justifyContent: 'space-between' },
});
