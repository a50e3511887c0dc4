import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { HeaderContainer } from '@/components/Header/HeaderContainer';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { closeOwnRoute } from '@/components/stack/closeOwnRoute';
import { width } from '@/core/config';
import { useTranslate } from '@/core/localeService';
import type { ScreenProps } from '@/core/routes';

import { oppositeSide, SALE_FORM } from '../rules/offerSides';
import { CreateOfferContainer } from './CreateOfferContainer';

const TITLES = {
  create: { sale: 'createOffer.createOfferSale', purchase: 'createOffer.createOfferBuy' },
  change: { sale: 'createOffer.changeOfferSale', purchase: 'createOffer.changePurchaseOffer' },
} as const;

/** The draft is held below what scrolls, which no key draws anew. */
export function CreateOfferScreen({ navigation, route }: ScreenProps<'CreateOffer' | 'ChangeOffer'>) {
  const { params } = route;
  const { type, offerId, data, filters } = params;
  const t = useTranslate();
  const [restarts, setRestarts] = useState(0);
  const formType = params.offerId === undefined ? params.type : oppositeSide(params.type);
  const title = TITLES[offerId ? 'change' : 'create'][formType === SALE_FORM ? 'sale' : 'purchase'];

  return (
    <View testID="offer-editor" style={styles.fill}>
      <HeaderContainer title={t(title)} isBack />
      {/* "Edit" can hand an open editor another offer, or the same with newer figures, and nothing may carry over. */}
      <ScrollArea key={JSON.stringify([type, offerId, data, restarts])} contentContainerStyle={styles.column}>
        <CreateOfferContainer
          type={formType}
          offerId={offerId}
          data={data}
          filters={filters}
          leave={() => closeOwnRoute(navigation, route)}
          restart={() => setRestarts((count) => count + 1)}
        />
      </ScrollArea>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  column: { gap: width(12), padding: width(16), paddingBottom: width(24) },
});
