import { View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { useDarkLook } from '@/components/theme/useDarkLook';
import { Caption } from '@/components/typography/texts';
import { isPositive } from '@/core/decimal';
import { useTranslate } from '@/core/localeService';
import { useAppSelector } from '@/store/hooks';

import { selectMarket } from '../form/selectors';
import { rateOf } from '../form/units';
import { bookStyles as styles } from './bookStyles';

type Props = { secondCcy: string; activeSecondCurrency: string; setActiveSecondCurrency: (unit: string) => void };

export function ConverterMenu({ secondCcy, activeSecondCurrency, setActiveSecondCurrency }: Props) {
  const t = useTranslate();
  const activeText = [styles.activeUnitText, useDarkLook() && darkModeStyles.whiteColor];
  const market = useAppSelector(selectMarket);
  const label = t('exchangeDetail.viewBTCIn', { ccy: secondCcy });

  return (
    <View role="radiogroup" aria-label={label} style={styles.units}>
      <Caption style={styles.unitsLabel}>{label}</Caption>
      {[secondCcy, 'USD', 'RUB'].map((unit) => {
        const isActive = unit === activeSecondCurrency;
        // In a currency without a price, all would read 0.
        const isKnown = isPositive(rateOf(market, unit));
        return (
          <Touchable
            key={unit}
            adjoins
            role="radio"
            aria-checked={isActive}
            disabled={isActive || !isKnown}
            onPress={() => setActiveSecondCurrency(unit)}
            style={styles.unit}
          >
            <Caption style={[styles.unitText, isActive && activeText, !isKnown && styles.unknownUnit]}>{unit}</Caption>
          </Touchable>
        );
      })}
    </View>
  );
}
