import { StyleSheet, View } from 'react-native';

import { FloatingButton, floatingButtonRoom } from '@/components/buttons/FloatingButton';
import { Touchable } from '@/components/buttons/Touchable';
import { useLatest } from '@/components/hooks/useLatest';
import { OnlineMark } from '@/components/OnlineMark';
import { Colors } from '@/components/theme/Colors';
import { BodyText } from '@/components/typography/texts';
import { width } from '@/core/config';
import { useTranslate } from '@/core/localeService';

import { FilteredList, type Pages } from '../components/FilteredList';
import { SALE_OFFER } from '../rules/offerSides';
import type { OfferType, P2POffer } from '../state/offerRecords';
import { TradeOffer } from './TradeOffer';

type Props = {
  type: OfferType;
  /** Null for a guest. */
  userId: number | null;
  pages: Pages<P2POffer>;
  isOnlineOnly: boolean;
  isNarrowed: boolean;
  /** Without it there is no switch. */
  onToggleOnline?: () => void;
  onOpenFilter: () => void;
  onOpenOffer: (offer: P2POffer) => void;
  onOpenAuthor: (offer: P2POffer) => void;
  /** Without it there is no plus. */
  onCreateOffer?: () => void;
};

export function TradingOffers(props: Props) {
  const { type, userId, pages, isOnlineOnly, onToggleOnline, onCreateOffer } = props;
  const t = useTranslate();
  // The cards keep their handlers, so that a further page or an opening window redraws none of them.
  const latestRef = useLatest(props);
  const openOffer = (offer: P2POffer) => latestRef.current.onOpenOffer(offer);
  const openAuthor = (offer: P2POffer) => latestRef.current.onOpenAuthor(offer);

  return (
    <View style={styles.screen}>
      <FilteredList
        testID={`offers-${type === SALE_OFFER ? 'buy' : 'sale'}`}
        pages={pages}
        switches={
          onToggleOnline && (
            <Touchable adjoins role="switch" aria-checked={isOnlineOnly} onPress={onToggleOnline} style={styles.online}>
              <OnlineMark isSilent isOnline={isOnlineOnly} />
              <BodyText>{t('tradingOffers.online')}</BodyText>
            </Touchable>
          )
        }
        isNarrowed={props.isNarrowed}
        onOpenFilter={props.onOpenFilter}
        renderListItem={({ item }) => (
          <TradeOffer offer={item} userId={userId} onOpen={openOffer} onOpenAuthor={openAuthor} />
        )}
        maxToRenderPerBatch={1}
        outdatedText={t('added.listNotRefreshed')}
        emptyText={t('tradingOffers.noOffers')}
        contentContainerStyle={onCreateOffer && styles.listAbovePlus}
      />
      {onCreateOffer && (
        <FloatingButton
          label={t(type === SALE_OFFER ? 'createOffer.createOfferSale' : 'createOffer.createOfferBuy')}
          color={type === SALE_OFFER ? Colors.ERROR : Colors.GREEN}
          onPress={onCreateOffer}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  online: { flexDirection: 'row', alignItems: 'center', gap: width(8), minHeight: 44, paddingHorizontal: width(16) },
  listAbovePlus: { paddingBottom: floatingButtonRoom },
});
