import { useState } from 'react';
import { View } from 'react-native';

import { MoratoriumContainer } from '@/components/banners/MoratoriumContainer';
import { TechnicalWorkBannerContainer } from '@/components/banners/TechnicalWorkBannerContainer';
import { HeaderContainer } from '@/components/Header/HeaderContainer';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { darkModeStyles } from '@/components/theme/darkModeStyles';
import { useTranslate } from '@/core/localeService';
import { useIsDarkMode } from '@/store/hooks';

import type { Invoice } from '../rules/coinQrText';
import { BillForm, type BillFormProps } from './BillForm';
import { billStyles as styles } from './billStyles';
import { IssuedBill } from './IssuedBill';

/** An invoice lives only while this screen is open: nothing is stored or sent. */
export function Bill(form: Omit<BillFormProps, 'onBilled'>) {
  const t = useTranslate();
  const isDark = useIsDarkMode();
  const [invoice, setInvoice] = useState<Invoice>();

  return (
    <View style={[styles.screen, isDark && darkModeStyles.backgroundFillColor]}>
      <HeaderContainer isBack oneLine title={t('addressInfo.bill')} />
      <ScrollArea contentContainerStyle={styles.column}>
        <TechnicalWorkBannerContainer noHorizontalMargins />
        <MoratoriumContainer noHorizontalMargins />
        {invoice ? (
          <IssuedBill currency={form.currency} invoice={invoice} />
        ) : (
          <BillForm {...form} onBilled={setInvoice} />
        )}
      </ScrollArea>
    </View>
  );
}
