import { useEffect, useState } from 'react';
import { Text } from 'react-native';

import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { BodyText } from '@/components/typography/texts';
import { useIsDarkMode } from '@/store/hooks';

import { calcBalance, writeStructureBalance } from '../../rules/structureBalance';
import type { StructureAddress } from '../../state/addresses/addressRecords';
import { pickerStyles as styles } from './pickerStyles';

/** A structure address over its balance, which grows while it is shown. */
export function StructureAddressItem({ structureAddressItem }: { structureAddressItem: StructureAddress }) {
  const isDark = useIsDarkMode();
  const { address, balance, percent_mounth: percent } = structureAddressItem;
  const { main, small } = writeStructureBalance(calcBalance(balance, useTimeShown(), percent), percent);

  return (
    <>
      <BodyText>{address}</BodyText>
      <Text numberOfLines={2} style={[styles.accent, styles.balance, isDark && darkModeStyles.secondaryTextColor]}>
        {main}
        {small ? <Text style={styles.smallDigits}> {small}</Text> : null} ZOR
      </Text>
    </>
  );
}

/** The milliseconds since the first drawing, read once a second. */
function useTimeShown(): number {
  const [elapsed, setElapsed] = useState(0);
  useEffect(() => {
    const start = Date.now();
    const timer = setInterval(() => setElapsed(Date.now() - start), 1000);
    return () => clearInterval(timer);
  }, []);
  return elapsed;
}
