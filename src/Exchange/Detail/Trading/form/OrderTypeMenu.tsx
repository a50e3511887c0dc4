import { View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { useDarkLook } from '@/components/theme/useDarkLook';
import { Caption } from '@/components/typography/texts';
import { useTranslate } from '@/core/localeService';
import { useAppSelector } from '@/store/hooks';

import { LIMIT, MARKET, type OrderKind } from '../../../rules/orderKinds';
import { selectIsLoadingBook } from '../../../state/selectors';
import { formStyles as styles } from './formStyles';
import type { Change } from './useDraft';

const ITEMS = [
  { orderType: LIMIT, title: 'exchangeDetail.limit' },
  { orderType: MARKET, title: 'exchangeDetail.market' },
] as const;

export function OrderTypeMenu({ type, change }: { type: OrderKind; change: Change }) {
  const t = useTranslate();
  const isDark = useDarkLook();
  const isLoading = useAppSelector(selectIsLoadingBook);
  const activeItem = isDark ? [darkModeStyles.inputFillColor, darkModeStyles.blueBorderColor] : styles.activeMenuItem;
  const activeText = isDark ? darkModeStyles.textWhiteColor : styles.activeMenuText;

  return (
    <View
      role="radiogroup"
      aria-label={t('exchangeDetail.chooseOrderType')}
      style={[styles.menu, isDark && darkModeStyles.backgroundFillColor]}
    >
      {ITEMS.map(({ orderType, title }) => (
        <Touchable
          key={orderType}
          role="radio"
          aria-checked={orderType === type}
          disabled={isLoading}
          onPress={() => change({ type: 'orderTypeChosen', orderType })}
          style={[styles.menuItem, orderType === type && activeItem]}
        >
          <Caption style={[styles.menuText, orderType === type && activeText]}>{t(title)}</Caption>
        </Touchable>
      ))}
    </View>
  );
}
